import { type AppNotification, toKind } from './records';

/** As a back end tells it, with its names for the kinds. */
export type Told = Partial<Omit<AppNotification, 'type' | 'contentType'>> & {
  type?: string;
  contentType?: string;
};

/** A notification of no kind: each test adds what it is about. */
export const notice = ({ type, contentType, ...fields }: Told): AppNotification => ({
  id: 'n1',
  userId: 'me',
  isActive: true,
  type: toKind(type),
  contentType: toKind(contentType),
  message: '',
  ...fields,
});
