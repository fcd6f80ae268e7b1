import type { Mail, User } from './accounts/records';
import { SignInCodes } from './accounts/signInCodes';
import type { Genre } from './genres/records';
import type { Medium } from './media/records';
import type { Follow } from './people/records';
import type { Profile } from './profiles/records';
import { Table } from './table';

/** Everything that the back end remembers, apart from documents and files. A restart begins with the seed. */
export class Database {
  readonly users = new Table<User>();
  readonly profiles = new Table<Profile>();
  readonly genres = new Table<Genre>();
  readonly follows = new Table<Follow>();
  readonly media = new Table<Medium>();
  readonly signInCodes = new SignInCodes();
  /** Newest first. */
  readonly mails: Mail[] = [];
}
