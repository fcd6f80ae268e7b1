/** Names of the document database: each conversation has its messages below it. */
export const CHAT_COLLECTIONS = { CHATS: 'chats', MESSAGES: 'messages' } as const;

/** What the preview of a message without words reads. */
export const CHAT_DEFAULT_MEDIA_TEXT = '📎 Media';

export const CHAT_MEDIA_TYPES = {
  IMAGE: 'image',
  VIDEO: 'video',
  AUDIO: 'audio',
  POST: 'post',
  GALLERY: 'gallery',
} as const;

/** The two sides of a conversation as the viewer sees them. The other one is "artist", whatever their role. */
export const CHAT_SENDER = { USER: 'user', ARTIST: 'artist' } as const;

/** The maps are by participant; each changes only the own entries. Times are in milliseconds. */
export interface ChatConversation {
  id: string;
  participantIds: string[];
  participantNames: Record<string, string>;
  /** Addresses of pictures; empty without one. */
  participantAvatars: Record<string, string>;
  unreadCount: Record<string, number>;
  updatedAt: number;
  /** Media may have no text. */
  lastMessage: { text: string; senderId: string; timestamp: number } | null;
  mutedBy: Record<string, boolean>;
  /** Null is a mute without end. */
  mutedUntil: Record<string, number | null>;
  deletedFor: Record<string, boolean>;
  /** The participant no longer sees what was written up to this time. */
  clearedAt: Record<string, number>;
}

export interface ChatMedia {
  type: (typeof CHAT_MEDIA_TYPES)[keyof typeof CHAT_MEDIA_TYPES];
  /** Of a gallery: the first picture's. */
  url: string;
  /** Of a recording: mostly seconds. */
  duration?: number | string | null;
  /** Of a gallery, in order. */
  images?: string[] | null;
  /** Heights of the bars that stand for a recording, in points. */
  waveform?: number[] | null;
  /** A post that somebody shares. Nothing in the app makes one. */
  post?: SharedPost | null;
}

export interface SharedPost {
  userAvatar?: string;
  username?: string;
  imageUrl?: string;
  caption?: string;
}

export interface ChatQuote {
  id: string;
  sender: (typeof CHAT_SENDER)[keyof typeof CHAT_SENDER];
  text?: string;
  media?: ChatMedia;
  /** Its writer has taken it back. */
  isUnsent?: boolean;
}

export interface ChatMessage {
  /** That of a copy which only this phone has begins with "local-". */
  id: string;
  sender: (typeof CHAT_SENDER)[keyof typeof CHAT_SENDER];
  text?: string;
  media?: ChatMedia;
  /** One emoji. */
  reaction?: string;
  /** In milliseconds. */
  createdAtMs?: number;
  /** Its writer has taken it back: nothing is left of it. */
  isUnsent?: boolean;
  read: boolean;
  seen: boolean;
  replyTo?: ChatQuote;
  /** Only of a local copy. */
  outgoing?: OutgoingState;
}

export interface OutgoingState {
  /** Under which the back end stores it, however often it is sent. */
  messageId: string;
  /**
   * Accepted: the back end has it, and it only has yet to come back from there. Returned: it has failed, and its words are in
   * the bar again.
   */
  progress: 'underWay' | 'accepted' | 'failed' | 'returned';
  /** When the conversation's last message was, by the server's clock, as this one was written or had failed. */
  follows: number;
}

/** What somebody has written. Media may still lie on this phone. */
export type NewMessage = Pick<ChatMessage, 'text' | 'media' | 'replyTo'>;

/** A row of the list of conversations. */
export interface ChatListItem {
  /** The conversation's id. */
  id: string;
  /** The other participant. */
  profileId: string;
  name: string;
  /** An address; empty without a picture. */
  avatar: string;
  /** Null when nothing has been written. */
  preview: string | null;
  /** The preview is a message that has failed. */
  isNotSent: boolean;
  /** In milliseconds. */
  updatedAt: number;
  unreadCount: number;
  pinned: boolean;
  /** Null when it can't be: the database doesn't have the conversation yet. */
  muted: boolean | null;
}

/** A conversation that can begin, before anything has been written in it. */
export type UnlockedChat = Pick<ChatListItem, 'profileId' | 'name' | 'avatar' | 'updatedAt'>;

/** What "/direct-message" takes. One of `id` and `profileId` is needed. */
export interface DirectMessageParams {
  /** Of the conversation, or the other one's profile id. */
  id?: string;
  /** The other one's. */
  profileId?: string;
  /** Shown until the conversation or the profile is there. */
  name?: string;
  avatar?: string;
}
