import { type DocumentData, type QueryDocumentSnapshot, Timestamp } from 'firebase/firestore';

/** A notification as the back end has written it. The app changes nothing in it but `isRead`. */
export interface AppNotification {
  id: string;
  /** The addressee. */
  userId: string;
  isActive: boolean;
  isRead?: boolean;
  /** The kind, in lower case. */
  type: string;
  /** The kind of content, in upper case. */
  contentType: string;
  contentId?: string;
  title?: string;
  message: string;
  senderUserId?: string;
  sender?: { id: string; username?: string; fullName?: string; profileUrl?: string };
  /** What else belongs to the kind. */
  data?: Record<string, unknown>;
  /** A text when the record comes from the stored copy. */
  createdAt?: Date | string;
  updatedAt?: Date | string;
}

export function toNotification(document: QueryDocumentSnapshot<DocumentData>): AppNotification {
  // A time that the server sets is still missing in what this phone has just written.
  const fields = document.data({ serverTimestamps: 'estimate' });
  const { createdAt, updatedAt } = fields;
  return {
    id: document.id,
    ...(fields as Omit<AppNotification, 'id'>),
    type: fields.type ?? 'system',
    createdAt: createdAt instanceof Timestamp ? createdAt.toDate() : createdAt,
    updatedAt: updatedAt instanceof Timestamp ? updatedAt.toDate() : updatedAt,
  };
}
