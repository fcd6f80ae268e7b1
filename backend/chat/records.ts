/** The messages that a fan has bought from an artist. There is one row from the first purchase on. */
export interface MessageCredits {
  id: string;
  /** The fan's account. */
  userId: string;
  artistProfileId: string;
  remaining: number;
}

/** What is open for a bundle. It goes when it is paid, and becomes a payment of the same id. */
export interface MessageInvoice {
  id: string;
  transactionId: string;
  /** The fan's account. */
  userId: string;
  bundleId: string;
  /** The key of the page where it is paid. */
  page: string;
}

/** In a message's document. Files go by their key. */
export interface MessageMedia {
  type: 'image' | 'gallery' | 'video' | 'audio' | 'post';
  url: string;
  duration: number | null;
  images: string[] | null;
}

/** A message as it is stored. `backend/chat/conversationRules.ts` says who may change what in it. */
export interface StoredMessage {
  /** The writer's profile. */
  senderId: string;
  text: string | null;
  media: MessageMedia | null;
  timestamp: Date;
  reaction: string | null;
  isUnsent: boolean;
  read: boolean;
  seen: boolean;
  replyTo: {
    id: string;
    /** Whether it was written by who answers it. */
    parentIsMine: boolean;
    text: string | null;
    media: MessageMedia | null;
  } | null;
}
