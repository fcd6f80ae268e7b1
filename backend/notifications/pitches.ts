import type { PitchApplication } from '../pitchApplications/records';
import type { Pitch } from '../pitches/records';
import { type Moment, notify, type Sources } from './notify';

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
  sources: Sources,
  pitchAction: keyof typeof STEPS,
  pitch: Pitch,
  { id: applicationId, profileId: artistId, invitationDeadline }: PitchApplication,
  moment?: Moment,
): void {
  const step = STEPS[pitchAction];
  const [byId, toId] = step.by === 'artist' ? [artistId, pitch.profileId] : [pitch.profileId, artistId];
  const by = sources.database.profiles.get(byId);
  if (!by) return;
  const data = {
    pitchAction,
    pitchId: pitch.id,
    pitchTitle: pitch.title,
    applicationId,
    invitationDeadline: pitchAction === 'invited' ? invitationDeadline : null,
  };
  const does = `${step.does} ${pitch.title}`;
  notify(sources, toId, { by, does, type: 'pitch', contentId: pitch.id, data }, moment);
}
