import { type DocumentData, type QueryDocumentSnapshot, Timestamp } from 'firebase/firestore';
import { type AppNotification, toKind } from './records';

/** One notification whose words are no text must not take the whole list away. */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

export function toNotification(document: QueryDocumentSnapshot<DocumentData>): AppNotification {
  // A time that the server sets is still missing in what this phone has just written.
  const fields = document.data({ serverTimestamps: 'estimate' });
  const { createdAt, updatedAt } = fields;
  return {
    id: document.id,
    ...(fields as Omit<AppNotification, 'id'>),
    title: textOf(fields.title),
    message: textOf(fields.message),
    type: toKind(fields.type),
    contentType: toKind(fields.contentType),
    createdAt: createdAt instanceof Timestamp ? createdAt.toDate() : createdAt,
    updatedAt: updatedAt instanceof Timestamp ? updatedAt.toDate() : updatedAt,
  };
}
