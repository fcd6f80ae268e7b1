/*
 * Makes an AppNotification of a Firestore snapshot, passing texts, sender and kinds through the
 * converters of `records`.
 */
import { type DocumentData, type QueryDocumentSnapshot, Timestamp } from 'firebase/firestore';
import { type AppNotification, textOf, toKind, toSender } from './records';

export function toNotification(document: QueryDocumentSnapshot<DocumentData>): AppNotification {
  // A time that the server sets is still missing in what this phone has just written.
  const fields = document.data({ serverTimestamps: 'estimate' });
  const { createdAt, updatedAt } = fields;
  // The raw fields are spread before the converted ones, which therefore replace them. A time that
  // isn't a Timestamp, such as a missing one, stays as it is.
  return {
    id: document.id,
    ...(fields as Omit<AppNotification, 'id'>),
    title: textOf(fields.title),
    message: textOf(fields.message),
    sender: toSender(fields.sender),
    type: toKind(fields.type),
    contentType: toKind(fields.contentType),
    createdAt: createdAt instanceof Timestamp ? createdAt.toDate() : createdAt,
    updatedAt: updatedAt instanceof Timestamp ? updatedAt.toDate() : updatedAt,
  };
}
