export type Role = 'fan' | 'artist' | 'brand';

export interface User {
  id: string;
  email: string;
  /** Until something has been given that only this role has, it is only what the latest sign-in asked for. */
  role: Role;
}

/** What an artist sends to be let in. */
export interface Application {
  phoneNumber: string;
  links: string[];
  sentAt: string;
}

export interface Mail {
  to: string;
  code: string;
  sentAt: string;
}
