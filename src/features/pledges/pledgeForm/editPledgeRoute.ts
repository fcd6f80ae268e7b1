import { ROUTES } from '#/core/navigation/routes';
import type { FansPledge, Pledge } from '../records';

/** The form, with what is known already: it loads the rest. */
export function editPledgeRoute(pledge: FansPledge | Pledge) {
  return {
    pathname: ROUTES.CREATE_PLEDGE,
    params: {
      editMode: 'true',
      id: pledge.id,
      title: pledge.title,
      amount: String(pledge.targetAmount),
      endDate: pledge.endDate,
      description: 'description' in pledge ? pledge.description : undefined,
      location: ('location' in pledge && pledge.location) || undefined,
    },
  };
}
