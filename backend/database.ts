import type { Mail, User } from './accounts/records';
import { SignInCodes } from './accounts/signInCodes';
import type { MessageCredits, MessageInvoice } from './chat/records';
import type { Comment } from './comments/records';
import type { Competition, CompetitionEntry } from './competitions/records';
import type { ArtistEvent } from './events/records';
import type { Genre } from './genres/records';
import type { SavedContent } from './library/records';
import type { Like } from './likes/records';
import type { Medium } from './media/records';
import type { Album, Song } from './music/records';
import type { PushDevice } from './notifications/records';
import { HostedPages } from './payments/hostedPages';
import type { Card, Payment } from './payments/records';
import type { PayoutAccount, PayoutRequest } from './payouts/records';
import type { Follow } from './people/records';
import type { PitchApplication } from './pitchApplications/records';
import type { Pitch } from './pitches/records';
import type { Pledge, PledgeContribution } from './pledges/records';
import type { Post } from './posts/records';
import type { Profile } from './profiles/records';
import type { Report } from './reports/records';
import type { Subscription } from './subscriptions/records';
import type { SupportMessage } from './support/records';
import { Table } from './table';
import type { Video } from './videos/records';

/** Everything that the back end remembers, apart from documents and files. A restart begins with the seed. */
export class Database {
  readonly users = new Table<User>();
  readonly profiles = new Table<Profile>();
  readonly genres = new Table<Genre>();
  readonly follows = new Table<Follow>();
  readonly subscriptions = new Table<Subscription>();
  readonly cards = new Table<Card>();
  readonly payments = new Table<Payment>();
  readonly payoutAccounts = new Table<PayoutAccount>();
  readonly payoutRequests = new Table<PayoutRequest>();
  readonly hostedPages = new HostedPages();
  readonly messageCredits = new Table<MessageCredits>();
  readonly messageInvoices = new Table<MessageInvoice>();
  readonly media = new Table<Medium>();
  readonly posts = new Table<Post>();
  /** Keys of pictures that a post showed to subscribers only, until it was changed or deleted. */
  readonly formerExclusivePictures = new Set<string>();
  readonly songs = new Table<Song>();
  readonly albums = new Table<Album>();
  readonly videos = new Table<Video>();
  readonly events = new Table<ArtistEvent>();
  readonly competitions = new Table<Competition>();
  readonly competitionEntries = new Table<CompetitionEntry>();
  readonly pitches = new Table<Pitch>();
  readonly pitchApplications = new Table<PitchApplication>();
  readonly pledges = new Table<Pledge>();
  readonly pledgeContributions = new Table<PledgeContribution>();
  readonly likes = new Table<Like>();
  readonly comments = new Table<Comment>();
  readonly savedContent = new Table<SavedContent>();
  readonly reports = new Table<Report>();
  readonly supportMessages = new Table<SupportMessage>();
  readonly pushDevices = new Table<PushDevice>();
  readonly signInCodes = new SignInCodes();
  /** Newest first. */
  readonly mails: Mail[] = [];
}
