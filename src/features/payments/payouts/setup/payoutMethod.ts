import { useLocalSearchParams } from 'expo-router';
import { getRouteParam } from '#/core/navigation/parameters';

/** What the steps hand on to each other. None of it is stored. */
const NAMES = ['fullName', 'email', 'country', 'address', 'method', 'paymentMethodId', 'mode'] as const;

export type PayoutMethodParams = Partial<Record<(typeof NAMES)[number], string>>;

export function usePayoutMethodParams(): PayoutMethodParams {
  const params = useLocalSearchParams();
  return Object.fromEntries(
    NAMES.flatMap((name) => {
      const value = getRouteParam(params[name]);
      return value ? [[name, value]] : [];
    }),
  );
}
