import type { AppNotification } from './records';

/** A notification of no kind: each test adds what it is about. */
export const notice = (fields: Partial<AppNotification>): AppNotification => ({
  id: 'n1',
  userId: 'me',
  isActive: true,
  type: '',
  contentType: '',
  message: '',
  ...fields,
});
