import type { Subscription } from './records';

export function hasAccess({ periodEnd }: Subscription): boolean {
  return Date.parse(periodEnd) > Date.now();
}
