import type { RequestContext } from '../graphql/context';
import type { PitchApplication } from '../pitchApplications/records';
import type { Pitch } from '../pitches/records';
import { notify } from './notify';

/** By the names under which the app has its own words. */
const STEPS = {
  applied: { by: 'artist', does: 'has submitted an application for' },
  shortlisted: { by: 'brand', does: 'has shortlisted you for' },
  rejected: { by: 'brand', does: 'has rejected your application for' },
  invited: { by: 'brand', does: 'has sent you an invite for' },
  accepted: { by: 'artist', does: 'accepted your invite for' },
  declined: { by: 'artist', does: 'declined the invite for' },
} as const;

/** Tells the other side of the step that an application has just taken. */
export function notifyOfApplication(
  context: RequestContext,
  pitchAction: keyof typeof STEPS,
  pitch: Pitch,
  { id: applicationId, profileId: artistId, invitationDeadline }: PitchApplication,
): void {
  const step = STEPS[pitchAction];
  const [byId, toId] = step.by === 'artist' ? [artistId, pitch.profileId] : [pitch.profileId, artistId];
  const by = context.database.profiles.get(byId);
  if (!by) return;
  notify(context, toId, {
    by,
    does: `${step.does} ${pitch.title}`,
    type: 'pitch',
    contentId: pitch.id,
    data: {
      pitchAction,
      pitchId: pitch.id,
      pitchTitle: pitch.title,
      applicationId,
      invitationDeadline: pitchAction === 'invited' ? invitationDeadline : null,
    },
  });
}
