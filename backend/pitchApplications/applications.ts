/*
 * Sorts application states into the sections an artist sees, and gathers the applications to a set
 * of pitches, ordered by when they were sent.
 */
import type { RequestContext } from '../graphql/context';
import type { ApplicationFilter } from '../graphql/resolvers.generated';
import { newestFirst } from '../pitches/pitches';
import type { Pitch } from '../pitches/records';
import type { ApplicationStatus, PitchApplication } from './records';

/** Where an artist finds an application in each state. */
export const SECTIONS: Record<ApplicationStatus, ApplicationFilter> = {
  submitted: 'active',
  shortlisted: 'active',
  confirmed: 'active',
  invited: 'opportunities',
  rejected: 'history',
  declined: 'history',
  completed: 'history',
};

/** Newest first. */
export function applicationsTo({ database }: RequestContext, pitches: readonly Pitch[]): PitchApplication[] {
  // A set, so that each application takes one lookup however many pitches there are; no pitches
  // give no applications.
  const ids = new Set(pitches.map(({ id }) => id));
  const applications = database.pitchApplications.filter(({ pitchId }) => ids.has(pitchId));
  return newestFirst(applications, ({ submittedAt }) => submittedAt);
}
