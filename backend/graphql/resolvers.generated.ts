import type { GraphQLResolveInfo } from 'graphql';
import type { RequestContext } from './context';
export type Maybe<T> = T | null | undefined;
export type InputMaybe<T> = T | null | undefined;
export type Omit<T, K extends keyof T> = Pick<T, Exclude<keyof T, K>>;
export type RequireFields<T, K extends keyof T> = Omit<T, K> & { [P in K]-?: NonNullable<T[P]> };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
};

export type AccountUser = {
  __typename?: 'AccountUser';
  email: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  profileId?: Maybe<Scalars['ID']['output']>;
  role: Scalars['String']['output'];
};

export type Album = {
  __typename?: 'Album';
  albumSongs?: Maybe<Array<AlbumSong>>;
  artWorkUrl?: Maybe<Scalars['String']['output']>;
  /** The account that owns the profile. */
  artistId: Scalars['ID']['output'];
  artworkKey?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  genreId: Scalars['ID']['output'];
  id: Scalars['ID']['output'];
  isExclusive: Scalars['Boolean']['output'];
  isPublished: Scalars['Boolean']['output'];
  /** Only of recent releases. */
  likeCount?: Maybe<Scalars['Int']['output']>;
  mainArtists?: Maybe<Scalars['String']['output']>;
  profileId: Scalars['ID']['output'];
  title: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type AlbumAnswer = {
  __typename?: 'AlbumAnswer';
  data?: Maybe<Album>;
  message: Scalars['String']['output'];
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type AlbumSong = {
  __typename?: 'AlbumSong';
  albumId: Scalars['ID']['output'];
  createdAt: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  isExclusive: Scalars['Boolean']['output'];
  isPublished: Scalars['Boolean']['output'];
  isrc?: Maybe<Scalars['String']['output']>;
  mediaId: Scalars['ID']['output'];
  songUrl?: Maybe<Scalars['String']['output']>;
  /** Seconds. */
  songUrlExpiresIn?: Maybe<Scalars['Int']['output']>;
  title: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type AlbumTrackInput = {
  /** Of a track that the album has. One without is new. */
  id?: InputMaybe<Scalars['ID']['input']>;
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  isPublished?: InputMaybe<Scalars['Boolean']['input']>;
  isrc?: InputMaybe<Scalars['String']['input']>;
  mediaId: Scalars['ID']['input'];
  title: Scalars['String']['input'];
};

export type Answer = {
  __typename?: 'Answer';
  message: Scalars['String']['output'];
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type ApplicationActionInput = {
  applicationId: Scalars['ID']['input'];
  pitchId: Scalars['ID']['input'];
};

/** Opportunities are invitations, history is what has come to an end. */
export type ApplicationFilter =
  | 'active'
  | 'history'
  | 'opportunities';

export type ApplyToPitchAnswer = {
  __typename?: 'ApplyToPitchAnswer';
  applicationId?: Maybe<Scalars['ID']['output']>;
  message: Scalars['String']['output'];
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type ApplyToPitchInput = {
  answers: Array<PitchAnswerInput>;
  attachmentKeys?: InputMaybe<Array<Scalars['String']['input']>>;
  pitchId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
};

export type ArtistAccountValidationInput = {
  phone_number: Scalars['String']['input'];
  profileId: Scalars['ID']['input'];
  verification_links: Array<Scalars['String']['input']>;
};

export type ArtistApplication = {
  __typename?: 'ArtistApplication';
  brandFullName: Scalars['String']['output'];
  coverImage?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  endAt: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  invitationDeadline?: Maybe<Scalars['String']['output']>;
  pitchId: Scalars['ID']['output'];
  pitchTitle: Scalars['String']['output'];
  status: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type ArtistEvent = {
  __typename?: 'ArtistEvent';
  address?: Maybe<Scalars['String']['output']>;
  /** Only of events that a search has found. */
  artistName?: Maybe<Scalars['String']['output']>;
  coverImage?: Maybe<Scalars['String']['output']>;
  /** The day and the time on a clock at the venue: 2027-01-15, 19:30. */
  date: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  isExclusive: Scalars['Boolean']['output'];
  time?: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
};

export type ArtistFollower = {
  __typename?: 'ArtistFollower';
  fullName: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  /** Whether the caller follows this follower. */
  isFollowing: Scalars['Boolean']['output'];
  isVerified: Scalars['Boolean']['output'];
  profilePicture?: Maybe<Scalars['String']['output']>;
  role: Scalars['String']['output'];
  userId: Scalars['ID']['output'];
  username: Scalars['String']['output'];
};

export type ArtistLoginInput = {
  email: Scalars['String']['input'];
  otp: Scalars['String']['input'];
};

export type ArtistProfileStats = {
  __typename?: 'ArtistProfileStats';
  contentUploadsCount: Scalars['Int']['output'];
  followersCount: Scalars['Int']['output'];
  subscribersCount: Scalars['Int']['output'];
};

export type ArtistSetupInput = {
  bio?: InputMaybe<Scalars['String']['input']>;
  bundles?: InputMaybe<Array<MessageBundleSetupInput>>;
  genreIds?: InputMaybe<Array<Scalars['ID']['input']>>;
  link?: InputMaybe<Scalars['String']['input']>;
  /** Unused: fans can write while one of the bundles is active. */
  messagesEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  profileId: Scalars['ID']['input'];
  profileUrl?: InputMaybe<Scalars['String']['input']>;
  subscriptionAmount?: InputMaybe<Scalars['Float']['input']>;
};

export type ArtistSignUpInput = {
  /** Unused: the address is the one that the caller signed in with. */
  email?: InputMaybe<Scalars['String']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  location: Scalars['String']['input'];
  longitude?: InputMaybe<Scalars['Float']['input']>;
  stageName: Scalars['String']['input'];
  username: Scalars['String']['input'];
};

export type ArtistSubscriber = {
  __typename?: 'ArtistSubscriber';
  avatar?: Maybe<Scalars['String']['output']>;
  fullName: Scalars['String']['output'];
  userName: Scalars['String']['output'];
};

export type ArtistSubscribersAnswer = {
  __typename?: 'ArtistSubscribersAnswer';
  subscribers: Array<ArtistSubscriber>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type ArtistSubscription = {
  __typename?: 'ArtistSubscription';
  artistName?: Maybe<Scalars['String']['output']>;
  artistPicture?: Maybe<Scalars['String']['output']>;
  artistProfileId: Scalars['ID']['output'];
  artistUsername?: Maybe<Scalars['String']['output']>;
  cancelAtPeriodEnd: Scalars['Boolean']['output'];
  /** Whether the fan may see the artist's exclusive content now. Nothing else decides that. */
  hasAccess: Scalars['Boolean']['output'];
  id: Scalars['ID']['output'];
  /** Where the fan pays what is outstanding. */
  invoiceUrl?: Maybe<Scalars['String']['output']>;
  isFree: Scalars['Boolean']['output'];
  isPaid: Scalars['Boolean']['output'];
  message?: Maybe<Scalars['String']['output']>;
  paidThrough?: Maybe<Scalars['String']['output']>;
  periodEnd?: Maybe<Scalars['String']['output']>;
  periodStart?: Maybe<Scalars['String']['output']>;
  status: Scalars['String']['output'];
};

export type ArtistSummary = {
  __typename?: 'ArtistSummary';
  /** Of the account that owns the profile. */
  email?: Maybe<Scalars['String']['output']>;
  fullName: Scalars['String']['output'];
  /** The artist's profile id. */
  id: Scalars['ID']['output'];
  profilePicture?: Maybe<Scalars['String']['output']>;
  username: Scalars['String']['output'];
};

export type B2bLoginInput = {
  email: Scalars['String']['input'];
  otp: Scalars['String']['input'];
};

export type B2bSetupInput = {
  bio?: InputMaybe<Scalars['String']['input']>;
  genreIds?: InputMaybe<Array<Scalars['ID']['input']>>;
  link?: InputMaybe<Scalars['String']['input']>;
  notificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  profileId: Scalars['ID']['input'];
  profileUrl?: InputMaybe<Scalars['String']['input']>;
};

/** A pitch is active until its endAt, or until it is closed. */
export type BrandPitchFilter =
  | 'ACTIVE'
  | 'PAST';

export type BrandPitchStats = {
  __typename?: 'BrandPitchStats';
  totalActivePitches: Scalars['Int']['output'];
  totalApplications: Scalars['Int']['output'];
  totalShortlisted: Scalars['Int']['output'];
};

export type ChatAttachmentUploadUrlInput = {
  filename: Scalars['String']['input'];
  mimeType: Scalars['String']['input'];
};

export type ChatProfileReportInput = {
  conversationId: Scalars['ID']['input'];
  reason: Array<Scalars['String']['input']>;
  reportedProfileId: Scalars['ID']['input'];
};

export type ChatReportInput = {
  conversationId: Scalars['ID']['input'];
  messageId: Scalars['ID']['input'];
  messageSenderId: Scalars['ID']['input'];
  messageText?: InputMaybe<Scalars['String']['input']>;
  reason: Array<Scalars['String']['input']>;
};

export type Comment = {
  __typename?: 'Comment';
  avatar?: Maybe<Scalars['String']['output']>;
  contentId: Scalars['ID']['output'];
  createdAt: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  profileId: Scalars['ID']['output'];
  replyCount?: Maybe<Scalars['Int']['output']>;
  role?: Maybe<Scalars['String']['output']>;
  text: Scalars['String']['output'];
  type: CommentContentType;
  updatedAt?: Maybe<Scalars['String']['output']>;
  username?: Maybe<Scalars['String']['output']>;
};

/** SONG is also a track of an album. */
export type CommentContentType =
  | 'ALBUM'
  | 'COMPETITION'
  | 'ENTRY'
  | 'EVENT'
  | 'POST'
  | 'SONG'
  | 'VIDEO';

export type CommentReply = {
  __typename?: 'CommentReply';
  avatar?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  profileId: Scalars['ID']['output'];
  role?: Maybe<Scalars['String']['output']>;
  text: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
  username?: Maybe<Scalars['String']['output']>;
};

export type Competition = {
  __typename?: 'Competition';
  audioUrl?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  endDate: Scalars['String']['output'];
  entries?: Maybe<Array<CompetitionEntrant>>;
  entryMethods?: Maybe<Array<EntryMethod>>;
  id: Scalars['ID']['output'];
  imageUrl?: Maybe<Scalars['String']['output']>;
  isExclusive: Scalars['Boolean']['output'];
  profileId: Scalars['ID']['output'];
  shortInfo?: Maybe<Scalars['String']['output']>;
  startDate?: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
  userId: Scalars['ID']['output'];
  videoUrl?: Maybe<Scalars['String']['output']>;
};

export type CompetitionAnswer = {
  __typename?: 'CompetitionAnswer';
  message?: Maybe<Scalars['String']['output']>;
  statusCode?: Maybe<Scalars['Int']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type CompetitionEntrant = {
  __typename?: 'CompetitionEntrant';
  avatar?: Maybe<Scalars['String']['output']>;
  /** The entry's. */
  id: Scalars['ID']['output'];
  profileId: Scalars['ID']['output'];
};

export type CompetitionEntry = {
  __typename?: 'CompetitionEntry';
  audioUrl?: Maybe<Scalars['String']['output']>;
  clapsCount: Scalars['Int']['output'];
  commentsCount: Scalars['Int']['output'];
  fullName?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  /** Of the three one is there. */
  imageUrl?: Maybe<Scalars['String']['output']>;
  profileId: Scalars['ID']['output'];
  profileUrl?: Maybe<Scalars['String']['output']>;
  /** Its place, from 1. */
  serialNo: Scalars['Int']['output'];
  username?: Maybe<Scalars['String']['output']>;
  videoUrl?: Maybe<Scalars['String']['output']>;
};

export type CompetitionEntryDetail = {
  __typename?: 'CompetitionEntryDetail';
  audioUrl?: Maybe<Scalars['String']['output']>;
  clapsCount: Scalars['Int']['output'];
  commentsCount: Scalars['Int']['output'];
  competitionId: Scalars['ID']['output'];
  createdAt?: Maybe<Scalars['String']['output']>;
  fullName?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  imageUrl?: Maybe<Scalars['String']['output']>;
  participantName?: Maybe<Scalars['String']['output']>;
  profileId: Scalars['ID']['output'];
  profileUrl?: Maybe<Scalars['String']['output']>;
  role?: Maybe<Scalars['String']['output']>;
  updatedAt?: Maybe<Scalars['String']['output']>;
  userId: Scalars['ID']['output'];
  username?: Maybe<Scalars['String']['output']>;
  videoUrl?: Maybe<Scalars['String']['output']>;
};

export type CompetitionParticipant = {
  __typename?: 'CompetitionParticipant';
  avatar?: Maybe<Scalars['String']['output']>;
  profileId: Scalars['ID']['output'];
};

export type CompetitionSummary = {
  __typename?: 'CompetitionSummary';
  endDate: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  isExclusive: Scalars['Boolean']['output'];
  /** One for each entry. */
  participants?: Maybe<Array<CompetitionParticipant>>;
  /** The first and the last day on which people can take part, as 2027-01-15. */
  startDate?: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
};

export type CompetitionWinner = {
  __typename?: 'CompetitionWinner';
  clapsCount: Scalars['Int']['output'];
  commentsCount: Scalars['Int']['output'];
  entryId: Scalars['ID']['output'];
  /** Of the person. */
  imageUrl?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  profileId: Scalars['ID']['output'];
};

export type ConfirmImageUploadInput = {
  isPublic?: InputMaybe<Scalars['Boolean']['input']>;
  key: Scalars['String']['input'];
};

export type ConfirmMediaUploadInput = {
  /** What the store answered to the PUT. Apps that can't read it send a text that begins with uploaded-. */
  etag: Scalars['String']['input'];
  mediaId: Scalars['ID']['input'];
};

export type ConfirmedImage = {
  __typename?: 'ConfirmedImage';
  key?: Maybe<Scalars['String']['output']>;
  publicUrl?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type ConfirmedMedia = {
  __typename?: 'ConfirmedMedia';
  mediaId?: Maybe<Scalars['ID']['output']>;
  status?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type ConnectStatus = {
  __typename?: 'ConnectStatus';
  /** There is an account. */
  connected: Scalars['Boolean']['output'];
  detailsSubmitted: Scalars['Boolean']['output'];
  /** Money can be sent to it. */
  payoutsEnabled: Scalars['Boolean']['output'];
};

export type Contact = {
  __typename?: 'Contact';
  createdAt: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  profileId: Scalars['ID']['output'];
  status: Scalars['String']['output'];
  text: Scalars['String']['output'];
  updatedAt: Scalars['String']['output'];
  userId: Scalars['ID']['output'];
};

export type ContentCounts = {
  __typename?: 'ContentCounts';
  /** Comments and replies. */
  commentCount?: Maybe<Scalars['Int']['output']>;
  /** People who like it. */
  likeCount?: Maybe<Scalars['Int']['output']>;
};

export type ContentLiker = {
  __typename?: 'ContentLiker';
  fullName?: Maybe<Scalars['String']['output']>;
  /** Whether the caller follows this person. */
  isFollowing?: Maybe<Scalars['Boolean']['output']>;
  isVerified?: Maybe<Scalars['Boolean']['output']>;
  profileId: Scalars['ID']['output'];
  profileUrl?: Maybe<Scalars['String']['output']>;
  role?: Maybe<Scalars['String']['output']>;
  username?: Maybe<Scalars['String']['output']>;
};

export type CreateAlbumInput = {
  artworkKey?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  genreId: Scalars['ID']['input'];
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  isPublished?: InputMaybe<Scalars['Boolean']['input']>;
  mainArtists?: InputMaybe<Scalars['String']['input']>;
  profileId: Scalars['ID']['input'];
  title: Scalars['String']['input'];
  tracks: Array<AlbumTrackInput>;
};

export type CreateCommentAnswer = {
  __typename?: 'CreateCommentAnswer';
  data?: Maybe<CreatedComment>;
  message?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type CreateCommentInput = {
  contentId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
  text: Scalars['String']['input'];
  type: CommentContentType;
};

export type CreateCommentReplyAnswer = {
  __typename?: 'CreateCommentReplyAnswer';
  data?: Maybe<CreatedComment>;
  message?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type CreateCommentReplyInput = {
  /** The comment that is answered: an answer to a reply belongs to the same comment. */
  commentId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
  text: Scalars['String']['input'];
};

export type CreateCompetitionAnswer = {
  __typename?: 'CreateCompetitionAnswer';
  data?: Maybe<Competition>;
  message?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type CreateCompetitionInput = {
  audioKey?: InputMaybe<Scalars['String']['input']>;
  description: Scalars['String']['input'];
  endDate: Scalars['String']['input'];
  entryMethods: Array<EntryMethod>;
  /** The same picture in the shape of the feed's cards. */
  feedImageKey?: InputMaybe<Scalars['String']['input']>;
  /** The cover. Keys are those of uploaded files. */
  imageKey?: InputMaybe<Scalars['String']['input']>;
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  profileId: Scalars['ID']['input'];
  shortInfo: Scalars['String']['input'];
  startDate: Scalars['String']['input'];
  /** PUBLISHED, or a draft. */
  status?: InputMaybe<Scalars['String']['input']>;
  title: Scalars['String']['input'];
  videoKey?: InputMaybe<Scalars['String']['input']>;
};

export type CreateContactAnswer = {
  __typename?: 'CreateContactAnswer';
  contact?: Maybe<Contact>;
  message?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type CreateContactInput = {
  profileId: Scalars['ID']['input'];
  text: Scalars['String']['input'];
};

export type CreateEntryAnswer = {
  __typename?: 'CreateEntryAnswer';
  data?: Maybe<CreatedEntry>;
  message?: Maybe<Scalars['String']['output']>;
  statusCode?: Maybe<Scalars['Int']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type CreateEntryInput = {
  audioKey?: InputMaybe<Scalars['String']['input']>;
  competitionId: Scalars['ID']['input'];
  /** Exactly one of the three. */
  imageKey?: InputMaybe<Scalars['String']['input']>;
  profileId: Scalars['ID']['input'];
  videoKey?: InputMaybe<Scalars['String']['input']>;
};

export type CreateEventInput = {
  address: Scalars['String']['input'];
  date: Scalars['String']['input'];
  eventDetails?: InputMaybe<Scalars['String']['input']>;
  feedImageKey?: InputMaybe<Scalars['String']['input']>;
  /** Of uploaded pictures. */
  imageKey?: InputMaybe<Scalars['String']['input']>;
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  profileId: Scalars['ID']['input'];
  /** None is an empty list. */
  ticketPurchaseLinks: Array<Scalars['String']['input']>;
  time: Scalars['String']['input'];
  title: Scalars['String']['input'];
  venueName: Scalars['String']['input'];
};

export type CreatePitchInput = {
  b2bProfileId: Scalars['ID']['input'];
  category: Scalars['String']['input'];
  coverImageKey?: InputMaybe<Scalars['String']['input']>;
  description: Scalars['String']['input'];
  endAt: Scalars['String']['input'];
  honorariumAmount?: InputMaybe<Scalars['Float']['input']>;
  questions?: InputMaybe<Array<PitchQuestionInput>>;
  title: Scalars['String']['input'];
};

export type CreatePledgeContributionInput = {
  amount: Scalars['Float']['input'];
};

export type CreatePledgeInput = {
  artistProfileId?: InputMaybe<Scalars['ID']['input']>;
  description: Scalars['String']['input'];
  endDate: Scalars['String']['input'];
  fanProfileId: Scalars['ID']['input'];
  imageKey?: InputMaybe<Scalars['String']['input']>;
  location?: InputMaybe<Scalars['String']['input']>;
  targetAmount: Scalars['Float']['input'];
  title: Scalars['String']['input'];
};

export type CreatePostInput = {
  /** Of uploaded pictures, in order. */
  imageKeys?: InputMaybe<Array<Scalars['String']['input']>>;
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  profileId: Scalars['ID']['input'];
  /** May be empty. */
  text: Scalars['String']['input'];
};

export type CreateSongInput = {
  /** Of an uploaded picture. */
  artWorkKey?: InputMaybe<Scalars['String']['input']>;
  genreId: Scalars['ID']['input'];
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  isPublished?: InputMaybe<Scalars['Boolean']['input']>;
  isrc?: InputMaybe<Scalars['String']['input']>;
  mainArtist: Scalars['String']['input'];
  mediaId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
  title: Scalars['String']['input'];
};

export type CreateVideoInput = {
  coverImageKey?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  isPublished?: InputMaybe<Scalars['Boolean']['input']>;
  /** Of an uploaded video. */
  mediaId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
  title: Scalars['String']['input'];
};

export type CreatedComment = {
  __typename?: 'CreatedComment';
  id: Scalars['ID']['output'];
  profileId: Scalars['ID']['output'];
  text: Scalars['String']['output'];
};

export type CreatedEntry = {
  __typename?: 'CreatedEntry';
  id: Scalars['ID']['output'];
};

export type CurrentCompetition = {
  __typename?: 'CurrentCompetition';
  artistName?: Maybe<Scalars['String']['output']>;
  artistUsername?: Maybe<Scalars['String']['output']>;
  endDate: Scalars['String']['output'];
  /** Whether the caller may take part. Null: everybody may. */
  hasAccess?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['ID']['output'];
  imageUrl?: Maybe<Scalars['String']['output']>;
  isExclusive: Scalars['Boolean']['output'];
  profileId: Scalars['ID']['output'];
  shortInfo?: Maybe<Scalars['String']['output']>;
  startDate?: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
};

export type DeleteAlbumInput = {
  albumId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
};

export type DeleteCommentAnswer = {
  __typename?: 'DeleteCommentAnswer';
  message?: Maybe<Scalars['String']['output']>;
  statusCode?: Maybe<Scalars['Int']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type DmAccess = {
  __typename?: 'DmAccess';
  /** Those that the artist sells. */
  bundles: Array<DmBundle>;
  canSend: Scalars['Boolean']['output'];
  /** Whether there has ever been a purchase. */
  hasPurchased: Scalars['Boolean']['output'];
  /** Messages that are paid for and not yet written. */
  remainingCredits: Scalars['Int']['output'];
  requiresPayment: Scalars['Boolean']['output'];
};

export type DmBundle = {
  __typename?: 'DmBundle';
  currency: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  messageCount: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  /** In whole units of the currency. */
  price: Scalars['Float']['output'];
};

export type DmBundlePurchase = {
  __typename?: 'DmBundlePurchase';
  /** The provider's own page, which is of no use to the fan. */
  checkoutUrl?: Maybe<Scalars['String']['output']>;
  /** Where the fan pays what is outstanding. */
  invoiceUrl?: Maybe<Scalars['String']['output']>;
  paymentId: Scalars['ID']['output'];
  /** In the provider's words. */
  status: Scalars['String']['output'];
  /** As on the receipt. */
  transactionId: Scalars['String']['output'];
};

export type DmMediaInput = {
  /** Seconds. */
  duration?: InputMaybe<Scalars['Float']['input']>;
  /** Of a gallery, in order. */
  images?: InputMaybe<Array<Scalars['String']['input']>>;
  type: DmMediaType;
  /** Of a file in our store; of a gallery's first picture. */
  url: Scalars['String']['input'];
};

export type DmMediaType =
  | 'audio'
  | 'gallery'
  | 'image'
  | 'post'
  | 'video';

export type DmMessageInput = {
  media?: InputMaybe<DmMediaInput>;
  /** The message of the same conversation that this one answers. */
  replyToId?: InputMaybe<Scalars['ID']['input']>;
  text?: InputMaybe<Scalars['String']['input']>;
};

export type DonationCheckout = {
  __typename?: 'DonationCheckout';
  checkoutUrl?: Maybe<Scalars['String']['output']>;
  paymentId: Scalars['ID']['output'];
  transactionId: Scalars['String']['output'];
};

export type EntryClap = {
  __typename?: 'EntryClap';
  count: Scalars['Int']['output'];
  /** Whether the caller claps now. */
  liked: Scalars['Boolean']['output'];
};

export type EntryMethod =
  | 'AUDIO'
  | 'PHOTO'
  | 'VIDEO';

export type EventAnswer = {
  __typename?: 'EventAnswer';
  data?: Maybe<PublishedEvent>;
  message: Scalars['String']['output'];
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type EventDetail = {
  __typename?: 'EventDetail';
  address?: Maybe<Scalars['String']['output']>;
  artistName?: Maybe<Scalars['String']['output']>;
  artistPicture?: Maybe<Scalars['String']['output']>;
  coverImage?: Maybe<Scalars['String']['output']>;
  date: Scalars['String']['output'];
  eventDetails?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  profileId: Scalars['ID']['output'];
  ticketPurchaseLinks: Array<Scalars['String']['output']>;
  time?: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
  venueName?: Maybe<Scalars['String']['output']>;
};

export type FanLoginInput = {
  email: Scalars['String']['input'];
  otp: Scalars['String']['input'];
};

export type FanProfileStats = {
  __typename?: 'FanProfileStats';
  followingCount: Scalars['Int']['output'];
  savedContentCount: Scalars['Int']['output'];
  subscriptionsCount: Scalars['Int']['output'];
};

export type FanSetUpInput = {
  genreids?: InputMaybe<Array<Scalars['ID']['input']>>;
  isEnableNotifications?: InputMaybe<Scalars['Boolean']['input']>;
  profileId: Scalars['ID']['input'];
};

export type FeedAlbum = {
  __typename?: 'FeedAlbum';
  artWorkUrl?: Maybe<Scalars['String']['output']>;
  artistName?: Maybe<Scalars['String']['output']>;
  artistPicture?: Maybe<Scalars['String']['output']>;
  artworkKey?: Maybe<Scalars['String']['output']>;
  counts?: Maybe<ContentCounts>;
  createdAt: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  genreId?: Maybe<Scalars['ID']['output']>;
  id: Scalars['ID']['output'];
  isBookmarked: Scalars['Boolean']['output'];
  isExclusive: Scalars['Boolean']['output'];
  isPublished?: Maybe<Scalars['Boolean']['output']>;
  mainArtists?: Maybe<Scalars['String']['output']>;
  profileId: Scalars['ID']['output'];
  title: Scalars['String']['output'];
  type: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type FeedAnswer = {
  __typename?: 'FeedAnswer';
  data?: Maybe<FeedItemPage>;
  message?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type FeedCompetition = {
  __typename?: 'FeedCompetition';
  artistName?: Maybe<Scalars['String']['output']>;
  artistPicture?: Maybe<Scalars['String']['output']>;
  counts?: Maybe<ContentCounts>;
  coverImage?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  /** A calendar day: the competition is open until it ends where the viewer is. */
  endDate: Scalars['String']['output'];
  entryCount?: Maybe<Scalars['Int']['output']>;
  id: Scalars['ID']['output'];
  isBookmarked: Scalars['Boolean']['output'];
  isExclusive: Scalars['Boolean']['output'];
  participantAvatars?: Maybe<Array<Scalars['String']['output']>>;
  profileId: Scalars['ID']['output'];
  shortInfo?: Maybe<Scalars['String']['output']>;
  startDate?: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
  type: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type FeedEvent = {
  __typename?: 'FeedEvent';
  address?: Maybe<Scalars['String']['output']>;
  artistName?: Maybe<Scalars['String']['output']>;
  artistPicture?: Maybe<Scalars['String']['output']>;
  counts?: Maybe<ContentCounts>;
  coverImage?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  date: Scalars['String']['output'];
  eventDetails?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  isBookmarked: Scalars['Boolean']['output'];
  isExclusive: Scalars['Boolean']['output'];
  profileId: Scalars['ID']['output'];
  ticketPurchaseLinks?: Maybe<Array<Scalars['String']['output']>>;
  time?: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
  type: Scalars['String']['output'];
  venueName?: Maybe<Scalars['String']['output']>;
};

export type FeedItem = FeedAlbum | FeedCompetition | FeedEvent | FeedPost | FeedSong | FeedVideo;

export type FeedItemPage = {
  __typename?: 'FeedItemPage';
  items: Array<FeedItem>;
  pagination?: Maybe<FeedPagination>;
};

export type FeedPagination = {
  __typename?: 'FeedPagination';
  hasMore: Scalars['Boolean']['output'];
  limit: Scalars['Int']['output'];
  /** Opaque. Null on the last page. */
  nextCursor?: Maybe<Scalars['String']['output']>;
};

/** A photo post. */
export type FeedPost = {
  __typename?: 'FeedPost';
  artistName?: Maybe<Scalars['String']['output']>;
  artistPicture?: Maybe<Scalars['String']['output']>;
  counts?: Maybe<ContentCounts>;
  createdAt: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  /** Small, blurred copies in that case. */
  images?: Maybe<Array<Scalars['String']['output']>>;
  /** Whether the caller has saved it. */
  isBookmarked: Scalars['Boolean']['output'];
  isExclusive: Scalars['Boolean']['output'];
  /** The artist profile that published it. */
  profileId: Scalars['ID']['output'];
  /** Null when the post is exclusive and the caller neither owns it nor subscribes to the artist. */
  text?: Maybe<Scalars['String']['output']>;
  /** The kind of item in lower case: post, event, song, album, video or competition. */
  type: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type FeedSong = {
  __typename?: 'FeedSong';
  artWorkKey?: Maybe<Scalars['String']['output']>;
  artWorkUrl?: Maybe<Scalars['String']['output']>;
  artistName?: Maybe<Scalars['String']['output']>;
  artistPicture?: Maybe<Scalars['String']['output']>;
  counts?: Maybe<ContentCounts>;
  createdAt: Scalars['String']['output'];
  genreId?: Maybe<Scalars['ID']['output']>;
  id: Scalars['ID']['output'];
  isBookmarked: Scalars['Boolean']['output'];
  isExclusive: Scalars['Boolean']['output'];
  isPublished?: Maybe<Scalars['Boolean']['output']>;
  isrc?: Maybe<Scalars['String']['output']>;
  mainArtist?: Maybe<Scalars['String']['output']>;
  profileId: Scalars['ID']['output'];
  /** Signed. Null when the song is exclusive and the caller neither owns it nor subscribes to the artist. */
  songUrl?: Maybe<Scalars['String']['output']>;
  /** Seconds. */
  songUrlExpiresIn?: Maybe<Scalars['Int']['output']>;
  title: Scalars['String']['output'];
  type: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type FeedVideo = {
  __typename?: 'FeedVideo';
  artistName?: Maybe<Scalars['String']['output']>;
  artistPicture?: Maybe<Scalars['String']['output']>;
  counts?: Maybe<ContentCounts>;
  coverImageKey?: Maybe<Scalars['String']['output']>;
  coverImageUrl?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  isBookmarked: Scalars['Boolean']['output'];
  isExclusive: Scalars['Boolean']['output'];
  isPublished?: Maybe<Scalars['Boolean']['output']>;
  profileId: Scalars['ID']['output'];
  title: Scalars['String']['output'];
  type: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
  /** Signed. Null when the video is exclusive and the caller neither owns it nor subscribes to the artist. */
  videoUrl?: Maybe<Scalars['String']['output']>;
  /** Seconds. */
  videoUrlExpiresIn?: Maybe<Scalars['Int']['output']>;
};

export type FoundArtist = {
  __typename?: 'FoundArtist';
  fullName: Scalars['String']['output'];
  /** The artist's profile id. */
  id: Scalars['ID']['output'];
  isTrending: Scalars['Boolean']['output'];
  profilePicture?: Maybe<Scalars['String']['output']>;
  /** Nobody has one. */
  tier?: Maybe<Scalars['String']['output']>;
  username: Scalars['String']['output'];
};

export type FoundPost = {
  __typename?: 'FoundPost';
  authorAvatar?: Maybe<Scalars['String']['output']>;
  authorName?: Maybe<Scalars['String']['output']>;
  authorUsername?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  images: Array<Scalars['String']['output']>;
  isExclusive: Scalars['Boolean']['output'];
  text?: Maybe<Scalars['String']['output']>;
};

export type Genre = {
  __typename?: 'Genre';
  id: Scalars['ID']['output'];
  imageUrl?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
};

export type GenreArtist = {
  __typename?: 'GenreArtist';
  bio?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  /** Only on the caller's own profiles. */
  email?: Maybe<Scalars['String']['output']>;
  fullName: Scalars['String']['output'];
  /** The artist's profile id. */
  id: Scalars['ID']['output'];
  isActive: Scalars['Boolean']['output'];
  profilePicture?: Maybe<Scalars['String']['output']>;
  profilePictureUrl?: Maybe<Scalars['String']['output']>;
  /** Nobody has one. */
  tier?: Maybe<Scalars['String']['output']>;
  userId: Scalars['ID']['output'];
  username: Scalars['String']['output'];
};

export type GoogleLoginInput = {
  idToken: Scalars['String']['input'];
  userType?: InputMaybe<Scalars['String']['input']>;
};

export type ImageUploadUrlInput = {
  filename: Scalars['String']['input'];
  isPublic?: InputMaybe<Scalars['Boolean']['input']>;
  mimeType: Scalars['String']['input'];
};

export type InitiateDonationInput = {
  amountInCents: Scalars['Int']['input'];
  artistProfileId: Scalars['ID']['input'];
};

export type InvitationResponse =
  | 'ACCEPT'
  | 'DECLINE';

export type LibraryAlbum = {
  __typename?: 'LibraryAlbum';
  artWorkUrl?: Maybe<Scalars['String']['output']>;
  /** The account that owns the profile. */
  artistId: Scalars['ID']['output'];
  artworkKey?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  genreId?: Maybe<Scalars['ID']['output']>;
  id: Scalars['ID']['output'];
  isExclusive: Scalars['Boolean']['output'];
  isPublished: Scalars['Boolean']['output'];
  mainArtists?: Maybe<Scalars['String']['output']>;
  profileId: Scalars['ID']['output'];
  savedAt: Scalars['String']['output'];
  title: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type LibraryAlbumsAnswer = {
  __typename?: 'LibraryAlbumsAnswer';
  albums: Array<LibraryAlbum>;
  message?: Maybe<Scalars['String']['output']>;
};

/** By kind, and all together. */
export type LibraryCounts = {
  __typename?: 'LibraryCounts';
  ALBUM: Scalars['Int']['output'];
  PITCH: Scalars['Int']['output'];
  PLEDGE: Scalars['Int']['output'];
  POST: Scalars['Int']['output'];
  SONG: Scalars['Int']['output'];
  VIDEO: Scalars['Int']['output'];
  total: Scalars['Int']['output'];
};

export type LibraryCountsAnswer = {
  __typename?: 'LibraryCountsAnswer';
  counts?: Maybe<LibraryCounts>;
  message?: Maybe<Scalars['String']['output']>;
};

export type LibraryPitchesAnswer = {
  __typename?: 'LibraryPitchesAnswer';
  message?: Maybe<Scalars['String']['output']>;
  pitches: Array<PitchSummary>;
};

/** Also an event: its title is the text. */
export type LibraryPost = {
  __typename?: 'LibraryPost';
  createdAt: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  images: Array<Scalars['String']['output']>;
  isExclusive: Scalars['Boolean']['output'];
  isPublished: Scalars['Boolean']['output'];
  profileId: Scalars['ID']['output'];
  savedAt: Scalars['String']['output'];
  text?: Maybe<Scalars['String']['output']>;
  updatedAt?: Maybe<Scalars['String']['output']>;
  userId: Scalars['ID']['output'];
};

export type LibraryPostsAnswer = {
  __typename?: 'LibraryPostsAnswer';
  message?: Maybe<Scalars['String']['output']>;
  posts: Array<LibraryPost>;
};

export type LibrarySong = {
  __typename?: 'LibrarySong';
  artWorkKey?: Maybe<Scalars['String']['output']>;
  artWorkUrl?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  genreId?: Maybe<Scalars['ID']['output']>;
  id: Scalars['ID']['output'];
  isExclusive: Scalars['Boolean']['output'];
  isPublished: Scalars['Boolean']['output'];
  isrc?: Maybe<Scalars['String']['output']>;
  mainArtist?: Maybe<Scalars['String']['output']>;
  mediaId: Scalars['ID']['output'];
  profileId: Scalars['ID']['output'];
  savedAt: Scalars['String']['output'];
  songUrl?: Maybe<Scalars['String']['output']>;
  /** Seconds. */
  songUrlExpiresIn?: Maybe<Scalars['Int']['output']>;
  title: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
  userId: Scalars['ID']['output'];
};

export type LibrarySongsAnswer = {
  __typename?: 'LibrarySongsAnswer';
  message?: Maybe<Scalars['String']['output']>;
  songs: Array<LibrarySong>;
};

export type LibraryVideo = {
  __typename?: 'LibraryVideo';
  coverImageKey?: Maybe<Scalars['String']['output']>;
  coverImageUrl?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  isExclusive: Scalars['Boolean']['output'];
  isPublished: Scalars['Boolean']['output'];
  mediaId: Scalars['ID']['output'];
  profileId: Scalars['ID']['output'];
  savedAt: Scalars['String']['output'];
  title: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
  userId: Scalars['ID']['output'];
  videoUrl?: Maybe<Scalars['String']['output']>;
  /** Seconds. */
  videoUrlExpiresIn?: Maybe<Scalars['Int']['output']>;
};

export type LibraryVideosAnswer = {
  __typename?: 'LibraryVideosAnswer';
  message?: Maybe<Scalars['String']['output']>;
  videos: Array<LibraryVideo>;
};

/** SONG is also a track of an album. */
export type LikeContentType =
  | 'ALBUM'
  | 'COMPETITION'
  | 'ENTRY'
  | 'EVENT'
  | 'POST'
  | 'SONG'
  | 'VIDEO';

export type LocationInput = {
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  name: Scalars['String']['input'];
};

export type LoginAnswer = {
  __typename?: 'LoginAnswer';
  /** The artist has sent the application. */
  isAccountValidation: Scalars['Boolean']['output'];
  /** Until the sign-up is finished. */
  isNewUser: Scalars['Boolean']['output'];
  isSetup: Scalars['Boolean']['output'];
  isSignUp: Scalars['Boolean']['output'];
  /** The application has been approved. */
  isVerified: Scalars['Boolean']['output'];
  tokens?: Maybe<SessionTokens>;
  user?: Maybe<AccountUser>;
};

export type MediaType =
  | 'AUDIO'
  | 'VIDEO';

export type MediaUploadTarget = {
  __typename?: 'MediaUploadTarget';
  /** Seconds. */
  expiresIn: Scalars['Int']['output'];
  mediaId: Scalars['ID']['output'];
  objectKey: Scalars['String']['output'];
  uploadUrl: Scalars['String']['output'];
};

export type MediaUploadUrlInput = {
  /** The caller's profile that the medium is for. */
  artistId: Scalars['ID']['input'];
  /** Bytes. */
  fileSize?: InputMaybe<Scalars['Float']['input']>;
  filename: Scalars['String']['input'];
  mimeType: Scalars['String']['input'];
  type: MediaType;
  visibility?: InputMaybe<MediaVisibility>;
};

export type MediaVisibility =
  | 'PRIVATE'
  | 'PUBLIC'
  | 'SUBSCRIBERS';

/** So many messages to an artist, for one price. */
export type MessageBundle = {
  __typename?: 'MessageBundle';
  currency: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  /** Whether fans can buy it. */
  isActive: Scalars['Boolean']['output'];
  messageCount: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  /** Kroner, with two decimals at most. */
  price: Scalars['Float']['output'];
  profileId: Scalars['ID']['output'];
};

export type MessageBundleInput = {
  /** Left out of a new one. */
  id?: InputMaybe<Scalars['ID']['input']>;
  isActive: Scalars['Boolean']['input'];
  messageCount: Scalars['Float']['input'];
  name: Scalars['String']['input'];
  price: Scalars['Float']['input'];
};

export type MessageBundleSetupInput = {
  messageCount: Scalars['Float']['input'];
  name: Scalars['String']['input'];
  price: Scalars['Float']['input'];
};

export type MessageBundlesAnswer = {
  __typename?: 'MessageBundlesAnswer';
  bundles?: Maybe<Array<MessageBundle>>;
  message?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type Mutation = {
  __typename?: 'Mutation';
  /** Once for each artist, while the pitch is open. Answers that are left out are empty. */
  applyToPitch: ApplyToPitchAnswer;
  artistAccountValidation: Answer;
  artistLogin?: Maybe<LoginAnswer>;
  artistSetup: Answer;
  artistSignUp: SignUpAnswer;
  b2bLogin?: Maybe<LoginAnswer>;
  b2bSendOtp: OtpAnswer;
  b2bSetup: Answer;
  /** It takes no more applications; those that are there go on. */
  closePitch: Answer;
  completeApplication: Answer;
  confirmImageUpload?: Maybe<ConfirmedImage>;
  confirmMediaUpload?: Maybe<ConfirmedMedia>;
  createAlbum: AlbumAnswer;
  createChatProfileReport: ReportAnswer;
  createChatReport: ReportAnswer;
  createComment: CreateCommentAnswer;
  createCommentReply: CreateCommentReplyAnswer;
  createCompetition: CreateCompetitionAnswer;
  /** A message to support. */
  createContact: CreateContactAnswer;
  /** The address of a page on which the caller chooses how much to give. */
  createDonationLink: Scalars['String']['output'];
  /** Taken until the last day is over everywhere, like claps and comments. */
  createEntry: CreateEntryAnswer;
  createEvent: EventAnswer;
  createFollowArtist: Answer;
  createPaymentMethodSetup: PaymentMethodSetup;
  createPitch: PitchAnswer;
  createPledge: Answer;
  /** A profile has one to each pledge: the next one replaces it. Ended pledges take them too. */
  createPledgeContribution: Answer;
  createPost: PostAnswer;
  createReport: ReportAnswer;
  createSong: SongAnswer;
  createVideo: VideoAnswer;
  deleteAlbum: Answer;
  deleteComment: DeleteCommentAnswer;
  deleteCommentReply: DeleteCommentAnswer;
  /** An empty profile id stands for the caller's own, as in deleteEntry. */
  deleteCompetition: CompetitionAnswer;
  deleteEntry: CompetitionAnswer;
  deleteEvent: Answer;
  /** With its applications. */
  deletePitch: Answer;
  /** With all contributions. */
  deletePledge: Answer;
  deletePost: Answer;
  deleteSong: Answer;
  deleteVideo: Answer;
  fanLogin?: Maybe<LoginAnswer>;
  fanSetUp: Answer;
  fanSignUp: SignUpAnswer;
  generateMediaUploadUrl: MediaUploadTarget;
  getChatAttachmentUploadUrl: UploadTarget;
  getImageUploadUrl: UploadTarget;
  googleLogin?: Maybe<LoginAnswer>;
  /** For fans who subscribe to the artist. A card is charged at once; without one, an invoice is opened or handed out again. */
  initiateDmBundlePurchase: DmBundlePurchase;
  /** The donation counts once it is paid on the page. */
  initiateDonation: DonationCheckout;
  /** The address of the page on which an artist sees that account. */
  openConnectDashboard?: Maybe<Scalars['String']['output']>;
  otpSend: OtpAnswer;
  rejectApplication: Answer;
  removePaymentMethod?: Maybe<Scalars['Boolean']['output']>;
  /** Lowers the balance at once. */
  requestPayout: PayoutRequest;
  /** By the invited artist, before the deadline. */
  respondToInvitation: Answer;
  /** Answers in the same way when it is saved already. */
  saveContent: SavedContentRecord;
  /** A device that gets the caller's push notifications from now on, or with "remove" no longer. */
  savePushToken: Scalars['Boolean']['output'];
  /** The same id again is the same message: it is stored and paid for once. The session's profile writes it. */
  sendDmMessage: SentDmMessage;
  sendInvitation: Answer;
  /** False when there is no such card. */
  setDefaultPaymentMethod: Scalars['Boolean']['output'];
  /** What the brand does with an application, step by step: from submitted to shortlisted or rejected, from shortlisted to invited, from confirmed to completed. */
  shortlistApplication: Answer;
  /** The address of the page on which an artist says where the money goes. */
  startConnectOnboarding?: Maybe<Scalars['String']['output']>;
  /** The id of the request means nothing here. */
  subscribeToArtist: SubscribeAnswer;
  /** A clap is a like of the kind ENTRY. */
  toggleEntryClap: ToggleEntryClapAnswer;
  toggleLike: ToggleLikeAnswer;
  unfollowArtist: Answer;
  /** Is no failure when it wasn't saved. */
  unsaveContent: Answer;
  unsubscribeFromArtist: ArtistSubscription;
  /** What isn't sent stays. The tracks replace all that there were, in their order. */
  updateAlbum: AlbumAnswer;
  /** The list takes the place of the one before. */
  updateArtistMessageBundles: MessageBundlesAnswer;
  updateArtistSubscriptionPrice: SubscriptionPriceAnswer;
  /** What isn't sent stays. An empty text clears. */
  updateCompetition: CompetitionAnswer;
  /** What isn't sent stays. Null and an empty text clear. */
  updateEvent: Answer;
  updateNotificationStatus: NotificationStatus;
  updatePaymentMethod: PaymentMethod;
  updatePitch: PitchAnswer;
  /** Takes the whole pledge: a place or an artist that is missing is taken away. Only a missing cover stays as it was. */
  updatePledge: Answer;
  /** What isn't sent stays. Null and an empty text clear. */
  updatePost: PostAnswer;
  updateProfile: UpdateProfileAnswer;
  /** What isn't sent stays. Null and an empty text clear. */
  updateSong: SongAnswer;
  /** What isn't sent stays. Null and an empty text clear. */
  updateVideo: VideoAnswer;
};


export type MutationApplyToPitchArgs = {
  input: ApplyToPitchInput;
};


export type MutationArtistAccountValidationArgs = {
  input: ArtistAccountValidationInput;
};


export type MutationArtistLoginArgs = {
  input: ArtistLoginInput;
};


export type MutationArtistSetupArgs = {
  input: ArtistSetupInput;
};


export type MutationArtistSignUpArgs = {
  input: ArtistSignUpInput;
};


export type MutationB2bLoginArgs = {
  input: B2bLoginInput;
};


export type MutationB2bSendOtpArgs = {
  input: OtpInput;
};


export type MutationB2bSetupArgs = {
  input: B2bSetupInput;
};


export type MutationClosePitchArgs = {
  input: PitchActionInput;
};


export type MutationCompleteApplicationArgs = {
  input: ApplicationActionInput;
};


export type MutationConfirmImageUploadArgs = {
  input: ConfirmImageUploadInput;
};


export type MutationConfirmMediaUploadArgs = {
  input: ConfirmMediaUploadInput;
};


export type MutationCreateAlbumArgs = {
  input: CreateAlbumInput;
};


export type MutationCreateChatProfileReportArgs = {
  input: ChatProfileReportInput;
};


export type MutationCreateChatReportArgs = {
  input: ChatReportInput;
};


export type MutationCreateCommentArgs = {
  input: CreateCommentInput;
};


export type MutationCreateCommentReplyArgs = {
  input: CreateCommentReplyInput;
};


export type MutationCreateCompetitionArgs = {
  input: CreateCompetitionInput;
};


export type MutationCreateContactArgs = {
  input: CreateContactInput;
};


export type MutationCreateDonationLinkArgs = {
  artistProfileId: Scalars['ID']['input'];
};


export type MutationCreateEntryArgs = {
  input: CreateEntryInput;
};


export type MutationCreateEventArgs = {
  input: CreateEventInput;
};


export type MutationCreateFollowArtistArgs = {
  artistProfileId: Scalars['ID']['input'];
  fanId: Scalars['ID']['input'];
};


export type MutationCreatePitchArgs = {
  input: CreatePitchInput;
};


export type MutationCreatePledgeArgs = {
  input: CreatePledgeInput;
};


export type MutationCreatePledgeContributionArgs = {
  input: CreatePledgeContributionInput;
  pledgeId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
};


export type MutationCreatePostArgs = {
  input: CreatePostInput;
};


export type MutationCreateReportArgs = {
  input: ReportInput;
};


export type MutationCreateSongArgs = {
  input: CreateSongInput;
};


export type MutationCreateVideoArgs = {
  input: CreateVideoInput;
};


export type MutationDeleteAlbumArgs = {
  input: DeleteAlbumInput;
};


export type MutationDeleteCommentArgs = {
  commentId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
};


export type MutationDeleteCommentReplyArgs = {
  profileId: Scalars['ID']['input'];
  replyId: Scalars['ID']['input'];
};


export type MutationDeleteCompetitionArgs = {
  competitionId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
};


export type MutationDeleteEntryArgs = {
  entryId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
};


export type MutationDeleteEventArgs = {
  eventId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
};


export type MutationDeletePitchArgs = {
  input: PitchActionInput;
};


export type MutationDeletePledgeArgs = {
  fanProfileId: Scalars['ID']['input'];
  pledgeId: Scalars['ID']['input'];
};


export type MutationDeletePostArgs = {
  postId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
};


export type MutationDeleteSongArgs = {
  profileId: Scalars['ID']['input'];
  songId: Scalars['ID']['input'];
};


export type MutationDeleteVideoArgs = {
  profileId: Scalars['ID']['input'];
  videoId: Scalars['ID']['input'];
};


export type MutationFanLoginArgs = {
  input: FanLoginInput;
};


export type MutationFanSetUpArgs = {
  input: FanSetUpInput;
};


export type MutationFanSignUpArgs = {
  input: SignUpInput;
};


export type MutationGenerateMediaUploadUrlArgs = {
  input: MediaUploadUrlInput;
};


export type MutationGetChatAttachmentUploadUrlArgs = {
  input: ChatAttachmentUploadUrlInput;
};


export type MutationGetImageUploadUrlArgs = {
  input: ImageUploadUrlInput;
};


export type MutationGoogleLoginArgs = {
  input: GoogleLoginInput;
};


export type MutationInitiateDmBundlePurchaseArgs = {
  bundleId: Scalars['ID']['input'];
  invoice?: InputMaybe<Scalars['Boolean']['input']>;
  paymentMethodId?: InputMaybe<Scalars['ID']['input']>;
};


export type MutationInitiateDonationArgs = {
  input: InitiateDonationInput;
};


export type MutationOtpSendArgs = {
  input: OtpInput;
};


export type MutationRejectApplicationArgs = {
  input: ApplicationActionInput;
};


export type MutationRemovePaymentMethodArgs = {
  paymentMethodId: Scalars['ID']['input'];
};


export type MutationRequestPayoutArgs = {
  amountInCents: Scalars['Int']['input'];
  currency: Scalars['String']['input'];
};


export type MutationRespondToInvitationArgs = {
  input: RespondToInvitationInput;
};


export type MutationSaveContentArgs = {
  contentId: Scalars['ID']['input'];
  contentType: SavedContentType;
  profileId: Scalars['ID']['input'];
};


export type MutationSavePushTokenArgs = {
  platform: Scalars['String']['input'];
  remove?: InputMaybe<Scalars['Boolean']['input']>;
  token: Scalars['String']['input'];
};


export type MutationSendDmMessageArgs = {
  input: DmMessageInput;
  messageId: Scalars['ID']['input'];
  recipientProfileId: Scalars['ID']['input'];
};


export type MutationSendInvitationArgs = {
  input: SendInvitationInput;
};


export type MutationSetDefaultPaymentMethodArgs = {
  paymentMethodId: Scalars['ID']['input'];
};


export type MutationShortlistApplicationArgs = {
  input: ApplicationActionInput;
};


export type MutationSubscribeToArtistArgs = {
  artistProfileId: Scalars['ID']['input'];
  requestId?: InputMaybe<Scalars['ID']['input']>;
};


export type MutationToggleEntryClapArgs = {
  input: ToggleEntryClapInput;
};


export type MutationToggleLikeArgs = {
  contentId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
  type: LikeContentType;
};


export type MutationUnfollowArtistArgs = {
  artistProfileId: Scalars['ID']['input'];
  fanId: Scalars['ID']['input'];
};


export type MutationUnsaveContentArgs = {
  contentId: Scalars['ID']['input'];
  contentType: SavedContentType;
  profileId: Scalars['ID']['input'];
};


export type MutationUnsubscribeFromArtistArgs = {
  artistProfileId: Scalars['ID']['input'];
};


export type MutationUpdateAlbumArgs = {
  albumId: Scalars['ID']['input'];
  input: UpdateAlbumInput;
  profileId: Scalars['ID']['input'];
};


export type MutationUpdateArtistMessageBundlesArgs = {
  input: UpdateArtistMessageBundlesInput;
};


export type MutationUpdateArtistSubscriptionPriceArgs = {
  input: UpdateArtistSubscriptionPriceInput;
};


export type MutationUpdateCompetitionArgs = {
  competitionId: Scalars['ID']['input'];
  input: UpdateCompetitionInput;
};


export type MutationUpdateEventArgs = {
  eventId: Scalars['ID']['input'];
  input: UpdateEventInput;
};


export type MutationUpdateNotificationStatusArgs = {
  input: UpdateNotificationStatusInput;
};


export type MutationUpdatePaymentMethodArgs = {
  input: UpdatePaymentMethodInput;
};


export type MutationUpdatePitchArgs = {
  input: UpdatePitchInput;
};


export type MutationUpdatePledgeArgs = {
  fanProfileId: Scalars['ID']['input'];
  input: UpdatePledgeInput;
  pledgeId: Scalars['ID']['input'];
};


export type MutationUpdatePostArgs = {
  input: UpdatePostInput;
  postId: Scalars['ID']['input'];
};


export type MutationUpdateProfileArgs = {
  input: UpdateProfileInput;
};


export type MutationUpdateSongArgs = {
  input: UpdateSongInput;
  songId: Scalars['ID']['input'];
};


export type MutationUpdateVideoArgs = {
  input: UpdateVideoInput;
  videoId: Scalars['ID']['input'];
};

export type NearbyEvent = {
  __typename?: 'NearbyEvent';
  address?: Maybe<Scalars['String']['output']>;
  artistName?: Maybe<Scalars['String']['output']>;
  coverImage?: Maybe<Scalars['String']['output']>;
  date: Scalars['String']['output'];
  /** Null when the caller gave no position. */
  distanceKm?: Maybe<Scalars['Float']['output']>;
  id: Scalars['ID']['output'];
  isExclusive: Scalars['Boolean']['output'];
  time?: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
};

/** Whether the profile wants to be told what happens. */
export type NotificationStatus = {
  __typename?: 'NotificationStatus';
  isEnableNotifications: Scalars['Boolean']['output'];
  message?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type OtpAnswer = {
  __typename?: 'OtpAnswer';
  email: Scalars['String']['output'];
  message: Scalars['String']['output'];
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type OtpInput = {
  email: Scalars['String']['input'];
  /** What the person says they are. The sign-in that follows decides. */
  expectedRole?: InputMaybe<Scalars['String']['input']>;
};

export type PaymentMethod = {
  __typename?: 'PaymentMethod';
  brand?: Maybe<Scalars['String']['output']>;
  email?: Maybe<Scalars['String']['output']>;
  expMonth: Scalars['Int']['output'];
  expYear: Scalars['Int']['output'];
  id: Scalars['ID']['output'];
  isDefault?: Maybe<Scalars['Boolean']['output']>;
  last4: Scalars['String']['output'];
  name?: Maybe<Scalars['String']['output']>;
};

export type PaymentMethodSetup = {
  __typename?: 'PaymentMethodSetup';
  checkoutSessionId: Scalars['ID']['output'];
  /** The page on which the card is entered. */
  checkoutUrl?: Maybe<Scalars['String']['output']>;
};

export type PaymentRecord = {
  __typename?: 'PaymentRecord';
  amountInCents: Scalars['Int']['output'];
  artistName?: Maybe<Scalars['String']['output']>;
  artistProfileId: Scalars['ID']['output'];
  createdAt: Scalars['String']['output'];
  currency: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  /** subscription, donation or dm. */
  kind: Scalars['String']['output'];
  paidAt?: Maybe<Scalars['String']['output']>;
  status: Scalars['String']['output'];
  transactionId?: Maybe<Scalars['String']['output']>;
};

export type PayoutBalance = {
  __typename?: 'PayoutBalance';
  availableInCents: Scalars['Int']['output'];
  currency: Scalars['String']['output'];
};

export type PayoutRequest = {
  __typename?: 'PayoutRequest';
  amountInCents: Scalars['Int']['output'];
  createdAt: Scalars['String']['output'];
  currency: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  /** pending, approved, rejected, transferred, paying, paid or failed. */
  status: Scalars['String']['output'];
};

export type PitchActionInput = {
  pitchId: Scalars['ID']['input'];
};

export type PitchAnswer = {
  __typename?: 'PitchAnswer';
  message: Scalars['String']['output'];
  pitchId?: Maybe<Scalars['ID']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type PitchAnswerInput = {
  answer: Scalars['String']['input'];
  questionId: Scalars['ID']['input'];
};

export type PitchAnswerToQuestion = {
  __typename?: 'PitchAnswerToQuestion';
  answer: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  question: Scalars['String']['output'];
};

export type PitchApplicationDetails = {
  __typename?: 'PitchApplicationDetails';
  address?: Maybe<Scalars['String']['output']>;
  artistAvatar?: Maybe<Scalars['String']['output']>;
  artistName: Scalars['String']['output'];
  artistProfileId?: Maybe<Scalars['ID']['output']>;
  artistProfileUrl?: Maybe<Scalars['String']['output']>;
  artistUserId?: Maybe<Scalars['ID']['output']>;
  artistUsername?: Maybe<Scalars['String']['output']>;
  attachments?: Maybe<Array<Scalars['String']['output']>>;
  brandImage?: Maybe<Scalars['String']['output']>;
  brandName: Scalars['String']['output'];
  honorarium?: Maybe<Scalars['String']['output']>;
  honorariumAmount?: Maybe<Scalars['Float']['output']>;
  honorariumCurrency?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  invitationDeadline?: Maybe<Scalars['String']['output']>;
  isVerified: Scalars['Boolean']['output'];
  pitchId: Scalars['ID']['output'];
  pitchImage?: Maybe<Scalars['String']['output']>;
  pitchName: Scalars['String']['output'];
  questions?: Maybe<Array<PitchAnswerToQuestion>>;
  status: Scalars['String']['output'];
  submittedAt: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type PitchApplicationSummary = {
  __typename?: 'PitchApplicationSummary';
  artistName: Scalars['String']['output'];
  artistProfileImage?: Maybe<Scalars['String']['output']>;
  id?: Maybe<Scalars['ID']['output']>;
  pitchName: Scalars['String']['output'];
  status: Scalars['String']['output'];
  submittedAt?: Maybe<Scalars['String']['output']>;
};

export type PitchDetail = {
  __typename?: 'PitchDetail';
  /** These two are told to the brand alone. */
  applicationCount?: Maybe<Scalars['Int']['output']>;
  brandFullName?: Maybe<Scalars['String']['output']>;
  brandUsername: Scalars['String']['output'];
  category?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  endAt: Scalars['String']['output'];
  honorariumAmount?: Maybe<Scalars['Float']['output']>;
  honorariumCurrency?: Maybe<Scalars['String']['output']>;
  isOwner: Scalars['Boolean']['output'];
  pitchCoverImage?: Maybe<Scalars['String']['output']>;
  pitchTitle: Scalars['String']['output'];
  profileId: Scalars['ID']['output'];
  profileImage?: Maybe<Scalars['String']['output']>;
  shortlistedApplicationCount?: Maybe<Scalars['Int']['output']>;
};

export type PitchQuestion = {
  __typename?: 'PitchQuestion';
  id: Scalars['ID']['output'];
  question: Scalars['String']['output'];
  required: Scalars['Boolean']['output'];
};

export type PitchQuestionInput = {
  /** Of a question that the pitch has already. */
  id?: InputMaybe<Scalars['ID']['input']>;
  question: Scalars['String']['input'];
  required: Scalars['Boolean']['input'];
};

export type PitchSummary = {
  __typename?: 'PitchSummary';
  brandName: Scalars['String']['output'];
  category?: Maybe<Scalars['String']['output']>;
  coverImage?: Maybe<Scalars['String']['output']>;
  endAt: Scalars['String']['output'];
  /** In kroner. */
  honorariumAmount?: Maybe<Scalars['Float']['output']>;
  honorariumCurrency?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  /** For the profile that asks, where it asks as one. */
  isBookmarked?: Maybe<Scalars['Boolean']['output']>;
  /** In a library only. */
  savedAt?: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
};

/** Where a song or a video lies in a window of those that play. */
export type PlayPosition =
  | 'current'
  | 'next'
  | 'previous';

/** A song as the feed tells of it, and where it lies. */
export type PlaySongItem = {
  __typename?: 'PlaySongItem';
  artWorkKey?: Maybe<Scalars['String']['output']>;
  artWorkUrl?: Maybe<Scalars['String']['output']>;
  artistName?: Maybe<Scalars['String']['output']>;
  artistPicture?: Maybe<Scalars['String']['output']>;
  counts?: Maybe<ContentCounts>;
  createdAt: Scalars['String']['output'];
  genreId?: Maybe<Scalars['ID']['output']>;
  id: Scalars['ID']['output'];
  isBookmarked?: Maybe<Scalars['Boolean']['output']>;
  isExclusive: Scalars['Boolean']['output'];
  isPublished?: Maybe<Scalars['Boolean']['output']>;
  isrc?: Maybe<Scalars['String']['output']>;
  mainArtist?: Maybe<Scalars['String']['output']>;
  position: PlayPosition;
  profileId: Scalars['ID']['output'];
  songUrl?: Maybe<Scalars['String']['output']>;
  /** Seconds. */
  songUrlExpiresIn?: Maybe<Scalars['Int']['output']>;
  title: Scalars['String']['output'];
  type: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type PlaySongItems = {
  __typename?: 'PlaySongItems';
  items: Array<PlaySongItem>;
};

export type PlaySongLists = {
  __typename?: 'PlaySongLists';
  data?: Maybe<PlaySongItems>;
  message?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

/** A video as the feed tells of it, and where it lies. */
export type PlayVideoItem = {
  __typename?: 'PlayVideoItem';
  artistName?: Maybe<Scalars['String']['output']>;
  counts?: Maybe<ContentCounts>;
  coverImageUrl?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  isBookmarked: Scalars['Boolean']['output'];
  position: PlayPosition;
  profileId: Scalars['ID']['output'];
  title: Scalars['String']['output'];
  videoUrl?: Maybe<Scalars['String']['output']>;
};

export type PlayVideoItems = {
  __typename?: 'PlayVideoItems';
  items: Array<PlayVideoItem>;
};

export type PlayVideoLists = {
  __typename?: 'PlayVideoLists';
  data?: Maybe<PlayVideoItems>;
  message?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type Pledge = {
  __typename?: 'Pledge';
  artistPicture?: Maybe<Scalars['String']['output']>;
  artistProfileId?: Maybe<Scalars['ID']['output']>;
  coverImage?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  currency: Scalars['String']['output'];
  description: Scalars['String']['output'];
  /** The moment at which it ends. */
  endDate: Scalars['String']['output'];
  fanPicture?: Maybe<Scalars['String']['output']>;
  fanProfileId: Scalars['ID']['output'];
  fanUsername: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  location?: Maybe<Scalars['String']['output']>;
  /** The sum of all contributions. */
  pledgedAmount: Scalars['Float']['output'];
  /** active or ended */
  status: Scalars['String']['output'];
  targetAmount: Scalars['Float']['output'];
  title: Scalars['String']['output'];
  updatedAt: Scalars['String']['output'];
};

export type PledgeContributor = {
  __typename?: 'PledgeContributor';
  avatar?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
  profileId: Scalars['ID']['output'];
  username: Scalars['String']['output'];
};

export type Post = {
  __typename?: 'Post';
  createdAt: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  images: Array<Scalars['String']['output']>;
  isExclusive: Scalars['Boolean']['output'];
  profileId: Scalars['ID']['output'];
  text?: Maybe<Scalars['String']['output']>;
  updatedAt?: Maybe<Scalars['String']['output']>;
  userId: Scalars['ID']['output'];
};

export type PostAnswer = {
  __typename?: 'PostAnswer';
  data?: Maybe<Post>;
  message: Scalars['String']['output'];
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type Profile = {
  __typename?: 'Profile';
  bio?: Maybe<Scalars['String']['output']>;
  category: Scalars['String']['output'];
  /** Only on the caller's own profiles. */
  email?: Maybe<Scalars['String']['output']>;
  fullName: Scalars['String']['output'];
  /** Names, not ids. */
  genres: Array<Scalars['String']['output']>;
  /** The id of the user who owns the profile. */
  id: Scalars['ID']['output'];
  isVerified: Scalars['Boolean']['output'];
  link?: Maybe<Scalars['String']['output']>;
  locationId?: Maybe<Scalars['String']['output']>;
  locationName?: Maybe<Scalars['String']['output']>;
  profileId: Scalars['ID']['output'];
  profilePicture?: Maybe<Scalars['String']['output']>;
  username: Scalars['String']['output'];
};

export type PublishedEvent = {
  __typename?: 'PublishedEvent';
  address: Scalars['String']['output'];
  createdAt: Scalars['String']['output'];
  date: Scalars['String']['output'];
  eventDetails: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  images: Array<Scalars['String']['output']>;
  isExclusive: Scalars['Boolean']['output'];
  isPublished: Scalars['Boolean']['output'];
  /** Degrees. Both 0: unknown. */
  latitude: Scalars['Float']['output'];
  longitude: Scalars['Float']['output'];
  profileId: Scalars['ID']['output'];
  ticketPurchaseLinks: Array<Scalars['String']['output']>;
  time: Scalars['String']['output'];
  title: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
  userId: Scalars['ID']['output'];
  venueName: Scalars['String']['output'];
};

export type Query = {
  __typename?: 'Query';
  /** Who likes it, the latest first. Null when that can't be told. */
  contentLikers?: Maybe<Array<ContentLiker>>;
  getAlbumById?: Maybe<Album>;
  getAlbumsByArtist: Array<Album>;
  /** The caller's own. Without a filter the active ones. */
  getArtistApplications: Array<ArtistApplication>;
  getArtistFollowers: Array<ArtistFollower>;
  getArtistList: Array<ArtistSummary>;
  /** What an artist offers, or has stopped offering for a while. */
  getArtistMessageBundles: MessageBundlesAnswer;
  getArtistProfileStats: ArtistProfileStats;
  /** Whose access is open, newest first. */
  getArtistSubscribers: ArtistSubscribersAnswer;
  getArtistSubscriptionPrice: SubscriptionPriceAnswer;
  /** Without a limit all of them. */
  getArtistsByGenre: Array<GenreArtist>;
  /** Of the caller's own brand. */
  getBrandPitchStats?: Maybe<BrandPitchStats>;
  /** A brand's, newest first. Without a filter both kinds. */
  getBrandPitchesByProfileId: Array<PitchSummary>;
  /** Oldest first. */
  getCommentReplies: Array<CommentReply>;
  /** Newest first. */
  getComments: Array<Comment>;
  /** Who hasn't paid for an exclusive one gets a teaser: neither description nor sound, clip and entries. */
  getCompetitionDetail?: Maybe<Competition>;
  /** Most claps first, then who came first. */
  getCompetitionEntries: Array<CompetitionEntry>;
  getCompetitionEntryDetail?: Maybe<CompetitionEntryDetail>;
  /** An artist's, newest first. */
  getCompetitionList: Array<CompetitionSummary>;
  /** The first of the entries, as soon as the last day is over somewhere. */
  getCompetitionWinner?: Maybe<CompetitionWinner>;
  /** Those that still run somewhere. What ends first comes first. */
  getCurrentCompetitions: Array<CurrentCompetition>;
  /** What all artists have published, newest first. */
  getDiscoverFeed: FeedAnswer;
  /** What the caller may write to an artist, and what more messages cost. */
  getDmAccess: DmAccess;
  getEventById?: Maybe<EventDetail>;
  /** An artist's, newest first. */
  getEventsByProfileId: Array<ArtistEvent>;
  /** What the profile itself and the artists whom it follows have published, newest first. */
  getFeed: FeedAnswer;
  getFollowedArtistList: Array<ArtistSummary>;
  getGenres: Array<Genre>;
  getLibraryAlbums: LibraryAlbumsAnswer;
  getLibraryPitches: LibraryPitchesAnswer;
  getLibraryPosts: LibraryPostsAnswer;
  getLibrarySongs: LibrarySongsAnswer;
  getLibraryVideos: LibraryVideosAnswer;
  /** Those still to come that the caller may open, nearest first; without a position, the next ones anywhere. */
  getNearbyEvents: Array<NearbyEvent>;
  getNotificationStatus: NotificationStatus;
  /** Of all brands, newest first. The profile is the caller's: it says what is saved. The text is looked for in titles, categories and brands' names. */
  getOpenPitches: Array<PitchSummary>;
  /** For its brand and its artist. Null when it is gone. */
  getPitchApplicationDetails?: Maybe<PitchApplicationDetails>;
  /** Newest first, to the caller's own pitches only. Without a pitch: to all of them. The status is a word or 'all', the cursor the last row's id. */
  getPitchApplications: Array<PitchApplicationSummary>;
  /** Null when it is gone. The profile is the caller's. */
  getPitchById?: Maybe<PitchDetail>;
  getPitchQuestions: Array<PitchQuestion>;
  /** A track with the album's others around it. With `shuffle` all of them, in this caller's order. */
  getPlayAlbumLists: PlaySongLists;
  /** A song with its artist's songs around it, newest first. */
  getPlaySongLists: PlaySongLists;
  /** A video with the one before and the one after it. The videos of the given profile come first. */
  getPlayVideoLists: PlayVideoLists;
  /** Null when it is gone. */
  getPledgeById?: Maybe<Pledge>;
  /** Latest first. The text is looked for in their names. */
  getPledgeContributors: Array<PledgeContributor>;
  /** Newest first. */
  getPledgesByFanProfileId: Array<Pledge>;
  getPostByArtistProfile: Array<Post>;
  getPostById?: Maybe<Post>;
  getProfile: Profile;
  getProfileStats: FanProfileStats;
  /** Newest first. */
  getRecentReleasedAlbums: Array<Album>;
  /** Those of artists whom the caller doesn't follow come first. */
  getRecommendedVideos: Array<Video>;
  getSongsByArtist: Array<Song>;
  /** Those that still run and have most support. */
  getTopPledges: Array<Pledge>;
  getTrendingArtists: Array<TrendingArtist>;
  /** Those with most likes. */
  getTrendingTracks: Array<Song>;
  getUnfollowedArtistList: Array<ArtistSummary>;
  getVideoById?: Maybe<Video>;
  getVideosByArtist: Array<Video>;
  myArtistSubscriptions: Array<ArtistSubscription>;
  /** What we keep of each payment, in hundredths of a percent. */
  myCommissionBps: Scalars['Int']['output'];
  myConnectStatus: ConnectStatus;
  myLibraryCounts: LibraryCountsAnswer;
  /** What the caller has earned with all profiles, less what was paid out. One entry a currency. */
  myPayoutBalance: Array<PayoutBalance>;
  /** Newest first. */
  myPayoutRequests: Array<PayoutRequest>;
  /** What the caller has paid, newest first. */
  paymentHistory: Array<PaymentRecord>;
  /** The caller's, in the order in which they were added. */
  paymentMethods: Array<PaymentMethod>;
  /** What contains the text in its title or in an artist's name, whatever the case. */
  search?: Maybe<SearchAnswer>;
};


export type QueryContentLikersArgs = {
  contentId: Scalars['ID']['input'];
  type: LikeContentType;
};


export type QueryGetAlbumByIdArgs = {
  albumId: Scalars['ID']['input'];
  userId?: InputMaybe<Scalars['ID']['input']>;
};


export type QueryGetAlbumsByArtistArgs = {
  profileId: Scalars['ID']['input'];
  userId?: InputMaybe<Scalars['ID']['input']>;
};


export type QueryGetArtistApplicationsArgs = {
  filter?: InputMaybe<ApplicationFilter>;
  profileId: Scalars['ID']['input'];
};


export type QueryGetArtistFollowersArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetArtistMessageBundlesArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetArtistProfileStatsArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetArtistSubscribersArgs = {
  artistProfileId: Scalars['ID']['input'];
  search?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetArtistSubscriptionPriceArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetArtistsByGenreArgs = {
  genreId: Scalars['ID']['input'];
  limit?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetBrandPitchStatsArgs = {
  b2bProfileId: Scalars['ID']['input'];
};


export type QueryGetBrandPitchesByProfileIdArgs = {
  b2bProfileId: Scalars['ID']['input'];
  filter?: InputMaybe<BrandPitchFilter>;
};


export type QueryGetCommentRepliesArgs = {
  commentId: Scalars['ID']['input'];
};


export type QueryGetCommentsArgs = {
  contentId: Scalars['ID']['input'];
  type: CommentContentType;
};


export type QueryGetCompetitionDetailArgs = {
  competitionId: Scalars['ID']['input'];
};


export type QueryGetCompetitionEntriesArgs = {
  competitionId: Scalars['ID']['input'];
};


export type QueryGetCompetitionEntryDetailArgs = {
  competitionId: Scalars['ID']['input'];
  entryId: Scalars['ID']['input'];
};


export type QueryGetCompetitionListArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetCompetitionWinnerArgs = {
  competitionId: Scalars['ID']['input'];
};


export type QueryGetCurrentCompetitionsArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetDiscoverFeedArgs = {
  cursor?: InputMaybe<Scalars['String']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetDmAccessArgs = {
  artistProfileId: Scalars['ID']['input'];
};


export type QueryGetEventByIdArgs = {
  eventId: Scalars['ID']['input'];
};


export type QueryGetEventsByProfileIdArgs = {
  artistProfileId: Scalars['ID']['input'];
};


export type QueryGetFeedArgs = {
  cursor?: InputMaybe<Scalars['String']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  profileId: Scalars['ID']['input'];
};


export type QueryGetFollowedArtistListArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetLibraryAlbumsArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetLibraryPitchesArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetLibraryPostsArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetLibrarySongsArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetLibraryVideosArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetNearbyEventsArgs = {
  latitude?: InputMaybe<Scalars['Float']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  radiusKm?: InputMaybe<Scalars['Float']['input']>;
};


export type QueryGetNotificationStatusArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetOpenPitchesArgs = {
  category?: InputMaybe<Scalars['String']['input']>;
  profileId: Scalars['ID']['input'];
  searchTitle?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetPitchApplicationDetailsArgs = {
  applicationId: Scalars['ID']['input'];
};


export type QueryGetPitchApplicationsArgs = {
  cursor?: InputMaybe<Scalars['String']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  pitchId?: InputMaybe<Scalars['ID']['input']>;
  status: Scalars['String']['input'];
};


export type QueryGetPitchByIdArgs = {
  pitchId: Scalars['ID']['input'];
  profileId?: InputMaybe<Scalars['ID']['input']>;
};


export type QueryGetPitchQuestionsArgs = {
  pitchId: Scalars['ID']['input'];
};


export type QueryGetPlayAlbumListsArgs = {
  albumId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
  shuffle?: InputMaybe<Scalars['Boolean']['input']>;
  songId: Scalars['ID']['input'];
};


export type QueryGetPlaySongListsArgs = {
  profileId: Scalars['ID']['input'];
  songId: Scalars['ID']['input'];
};


export type QueryGetPlayVideoListsArgs = {
  profileId: Scalars['ID']['input'];
  videoId: Scalars['ID']['input'];
};


export type QueryGetPledgeByIdArgs = {
  pledgeId: Scalars['ID']['input'];
};


export type QueryGetPledgeContributorsArgs = {
  pledgeId: Scalars['ID']['input'];
  search?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetPledgesByFanProfileIdArgs = {
  fanProfileId: Scalars['ID']['input'];
};


export type QueryGetPostByArtistProfileArgs = {
  profileId: Scalars['ID']['input'];
  userId?: InputMaybe<Scalars['ID']['input']>;
};


export type QueryGetPostByIdArgs = {
  postId: Scalars['ID']['input'];
  userId?: InputMaybe<Scalars['ID']['input']>;
};


export type QueryGetProfileArgs = {
  profileId: Scalars['ID']['input'];
  userId?: InputMaybe<Scalars['ID']['input']>;
};


export type QueryGetProfileStatsArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetRecentReleasedAlbumsArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetRecommendedVideosArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetSongsByArtistArgs = {
  profileId: Scalars['ID']['input'];
  userId?: InputMaybe<Scalars['ID']['input']>;
};


export type QueryGetTrendingArtistsArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetTrendingTracksArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetUnfollowedArtistListArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetVideoByIdArgs = {
  videoId: Scalars['ID']['input'];
};


export type QueryGetVideosByArtistArgs = {
  profileId: Scalars['ID']['input'];
  userId?: InputMaybe<Scalars['ID']['input']>;
};


export type QueryMyLibraryCountsArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryPaymentHistoryArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
};


export type QuerySearchArgs = {
  input: SearchInput;
};

export type ReportAnswer = {
  __typename?: 'ReportAnswer';
  message?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

/** POST is also a comment, a reply or a person's profile. */
export type ReportContentType =
  | 'ALBUM'
  | 'COMPETITION'
  | 'EVENT'
  | 'POST'
  | 'SONG'
  | 'VIDEO';

export type ReportInput = {
  contentId: Scalars['ID']['input'];
  contentType: ReportContentType;
  reason: Array<Scalars['String']['input']>;
};

export type RespondToInvitationInput = {
  applicationId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
  response: InvitationResponse;
};

export type SavedContentRecord = {
  __typename?: 'SavedContentRecord';
  contentId: Scalars['ID']['output'];
  contentType: SavedContentType;
  createdAt: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  profileId: Scalars['ID']['output'];
  userId: Scalars['ID']['output'];
};

/** POST is also an event, SONG also a track of an album. */
export type SavedContentType =
  | 'ALBUM'
  | 'PITCH'
  | 'PLEDGE'
  | 'POST'
  | 'SONG'
  | 'VIDEO';

/** A song without its owner and its length. */
export type SavedSong = {
  __typename?: 'SavedSong';
  artWorkKey?: Maybe<Scalars['String']['output']>;
  artWorkUrl?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  genreId: Scalars['ID']['output'];
  id: Scalars['ID']['output'];
  isExclusive: Scalars['Boolean']['output'];
  isPublished: Scalars['Boolean']['output'];
  isrc?: Maybe<Scalars['String']['output']>;
  mainArtist: Scalars['String']['output'];
  mediaId: Scalars['ID']['output'];
  profileId: Scalars['ID']['output'];
  title: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type SearchAnswer = {
  __typename?: 'SearchAnswer';
  albums: Array<Album>;
  artists: Array<FoundArtist>;
  events: Array<ArtistEvent>;
  posts: Array<FoundPost>;
  songs: Array<Song>;
  videos: Array<Video>;
};

export type SearchInput = {
  /** Of each kind. */
  limit?: InputMaybe<Scalars['Int']['input']>;
  query: Scalars['String']['input'];
};

export type SendInvitationInput = {
  applicationId: Scalars['ID']['input'];
  invitationDeadline: Scalars['String']['input'];
  pitchId: Scalars['ID']['input'];
};

export type SentDmMessage = {
  __typename?: 'SentDmMessage';
  messageId: Scalars['ID']['output'];
  /** Null for those who don't pay. */
  remainingCredits?: Maybe<Scalars['Int']['output']>;
};

export type SessionTokens = {
  __typename?: 'SessionTokens';
  accessToken: Scalars['String']['output'];
  refreshToken: Scalars['String']['output'];
};

export type SignUpAnswer = {
  __typename?: 'SignUpAnswer';
  message: Scalars['String']['output'];
  profileId?: Maybe<Scalars['ID']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type SignUpInput = {
  /** Unused: the address is the one that the caller signed in with. */
  email?: InputMaybe<Scalars['String']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  location: Scalars['String']['input'];
  longitude?: InputMaybe<Scalars['Float']['input']>;
  username: Scalars['String']['input'];
};

export type Song = {
  __typename?: 'Song';
  artWorkKey?: Maybe<Scalars['String']['output']>;
  artWorkUrl?: Maybe<Scalars['String']['output']>;
  /** Only of songs that a search has found. */
  artistUsername?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  /** Seconds. */
  duration?: Maybe<Scalars['Float']['output']>;
  genreId: Scalars['ID']['output'];
  id: Scalars['ID']['output'];
  isExclusive: Scalars['Boolean']['output'];
  isPublished: Scalars['Boolean']['output'];
  /** Only of trending tracks, as the two below. */
  isTrending?: Maybe<Scalars['Boolean']['output']>;
  isrc?: Maybe<Scalars['String']['output']>;
  mainArtist: Scalars['String']['output'];
  mediaId: Scalars['ID']['output'];
  profileId: Scalars['ID']['output'];
  songUrl?: Maybe<Scalars['String']['output']>;
  /** Seconds. */
  songUrlExpiresIn?: Maybe<Scalars['Int']['output']>;
  title: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
  userId: Scalars['ID']['output'];
};

export type SongAnswer = {
  __typename?: 'SongAnswer';
  data?: Maybe<SavedSong>;
  message: Scalars['String']['output'];
  success?: Maybe<Scalars['Boolean']['output']>;
};

/** Without access and without an invoice it is a refusal, and `message` says why. */
export type SubscribeAnswer = {
  __typename?: 'SubscribeAnswer';
  artistProfileId: Scalars['ID']['output'];
  cancelAtPeriodEnd: Scalars['Boolean']['output'];
  clientSecret?: Maybe<Scalars['String']['output']>;
  hasAccess: Scalars['Boolean']['output'];
  /** Null when refused. */
  id?: Maybe<Scalars['ID']['output']>;
  invoiceUrl?: Maybe<Scalars['String']['output']>;
  isFree: Scalars['Boolean']['output'];
  isPaid: Scalars['Boolean']['output'];
  message?: Maybe<Scalars['String']['output']>;
  paidThrough?: Maybe<Scalars['String']['output']>;
  periodEnd?: Maybe<Scalars['String']['output']>;
  periodStart?: Maybe<Scalars['String']['output']>;
  status: Scalars['String']['output'];
};

export type SubscriptionPrice = {
  __typename?: 'SubscriptionPrice';
  /** Whole kroner. */
  amount: Scalars['Float']['output'];
  createdAt?: Maybe<Scalars['String']['output']>;
  currency?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  isActive: Scalars['Boolean']['output'];
  profileId: Scalars['ID']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type SubscriptionPriceAnswer = {
  __typename?: 'SubscriptionPriceAnswer';
  message?: Maybe<Scalars['String']['output']>;
  subscriptionPrice?: Maybe<SubscriptionPrice>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type ToggleEntryClapAnswer = {
  __typename?: 'ToggleEntryClapAnswer';
  data?: Maybe<EntryClap>;
  message?: Maybe<Scalars['String']['output']>;
  statusCode?: Maybe<Scalars['Int']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type ToggleEntryClapInput = {
  entryId: Scalars['ID']['input'];
  profileId: Scalars['ID']['input'];
};

export type ToggleLikeAnswer = {
  __typename?: 'ToggleLikeAnswer';
  count?: Maybe<Scalars['Int']['output']>;
  /** How it is after the change. */
  liked?: Maybe<Scalars['Boolean']['output']>;
  message?: Maybe<Scalars['String']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type TrendingArtist = {
  __typename?: 'TrendingArtist';
  fullName: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  isTrending: Scalars['Boolean']['output'];
  profilePictureUrl?: Maybe<Scalars['String']['output']>;
  userId: Scalars['ID']['output'];
  username: Scalars['String']['output'];
};

export type UpdateAlbumInput = {
  artworkKey?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  genreId?: InputMaybe<Scalars['ID']['input']>;
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  isPublished?: InputMaybe<Scalars['Boolean']['input']>;
  mainArtists?: InputMaybe<Scalars['String']['input']>;
  title?: InputMaybe<Scalars['String']['input']>;
  tracks?: InputMaybe<Array<AlbumTrackInput>>;
};

export type UpdateArtistMessageBundlesInput = {
  bundles: Array<MessageBundleInput>;
  profileId: Scalars['ID']['input'];
};

export type UpdateArtistSubscriptionPriceInput = {
  amount: Scalars['Float']['input'];
  currency?: InputMaybe<Scalars['String']['input']>;
  profileId: Scalars['ID']['input'];
};

export type UpdateCompetitionInput = {
  audioKey?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  endDate?: InputMaybe<Scalars['String']['input']>;
  entryMethods?: InputMaybe<Array<EntryMethod>>;
  feedImageKey?: InputMaybe<Scalars['String']['input']>;
  imageKey?: InputMaybe<Scalars['String']['input']>;
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  profileId: Scalars['ID']['input'];
  shortInfo?: InputMaybe<Scalars['String']['input']>;
  startDate?: InputMaybe<Scalars['String']['input']>;
  title?: InputMaybe<Scalars['String']['input']>;
  videoKey?: InputMaybe<Scalars['String']['input']>;
};

export type UpdateEventInput = {
  address?: InputMaybe<Scalars['String']['input']>;
  date?: InputMaybe<Scalars['String']['input']>;
  eventDetails?: InputMaybe<Scalars['String']['input']>;
  feedImageKey?: InputMaybe<Scalars['String']['input']>;
  imageKey?: InputMaybe<Scalars['String']['input']>;
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  profileId: Scalars['ID']['input'];
  ticketPurchaseLinks?: InputMaybe<Array<Scalars['String']['input']>>;
  time?: InputMaybe<Scalars['String']['input']>;
  title?: InputMaybe<Scalars['String']['input']>;
  venueName?: InputMaybe<Scalars['String']['input']>;
};

export type UpdateNotificationStatusInput = {
  isEnableNotifications: Scalars['Boolean']['input'];
  profileId: Scalars['ID']['input'];
};

export type UpdatePaymentMethodInput = {
  email?: InputMaybe<Scalars['String']['input']>;
  name?: InputMaybe<Scalars['String']['input']>;
  paymentMethodId: Scalars['ID']['input'];
};

/** The whole pitch: what is missing is none. Only the cover and the deadline then stay as they were. */
export type UpdatePitchInput = {
  category: Scalars['String']['input'];
  coverImageKey?: InputMaybe<Scalars['String']['input']>;
  description: Scalars['String']['input'];
  endAt?: InputMaybe<Scalars['String']['input']>;
  honorariumAmount?: InputMaybe<Scalars['Float']['input']>;
  pitchId: Scalars['ID']['input'];
  questions?: InputMaybe<Array<PitchQuestionInput>>;
  title: Scalars['String']['input'];
};

export type UpdatePledgeInput = {
  artistProfileId?: InputMaybe<Scalars['ID']['input']>;
  description: Scalars['String']['input'];
  endDate: Scalars['String']['input'];
  imageKey?: InputMaybe<Scalars['String']['input']>;
  location?: InputMaybe<Scalars['String']['input']>;
  targetAmount: Scalars['Float']['input'];
  title: Scalars['String']['input'];
};

export type UpdatePostInput = {
  /** All that the post has from now on. */
  imageKeys?: InputMaybe<Array<Scalars['String']['input']>>;
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  isPublished?: InputMaybe<Scalars['Boolean']['input']>;
  profileId: Scalars['ID']['input'];
  text?: InputMaybe<Scalars['String']['input']>;
};

export type UpdateProfileAnswer = {
  __typename?: 'UpdateProfileAnswer';
  message: Scalars['String']['output'];
  profile?: Maybe<Profile>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type UpdateProfileInput = {
  bio?: InputMaybe<Scalars['String']['input']>;
  fullName?: InputMaybe<Scalars['String']['input']>;
  /** Ids, not names. */
  genres?: InputMaybe<Array<Scalars['ID']['input']>>;
  link?: InputMaybe<Scalars['String']['input']>;
  location?: InputMaybe<LocationInput>;
  profileId: Scalars['ID']['input'];
  profileUrl?: InputMaybe<Scalars['String']['input']>;
  username?: InputMaybe<Scalars['String']['input']>;
};

export type UpdateSongInput = {
  artWorkKey?: InputMaybe<Scalars['String']['input']>;
  genreId?: InputMaybe<Scalars['ID']['input']>;
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  isPublished?: InputMaybe<Scalars['Boolean']['input']>;
  isrc?: InputMaybe<Scalars['String']['input']>;
  mainArtist?: InputMaybe<Scalars['String']['input']>;
  profileId: Scalars['ID']['input'];
  title?: InputMaybe<Scalars['String']['input']>;
};

export type UpdateVideoInput = {
  coverImageKey?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  isExclusive?: InputMaybe<Scalars['Boolean']['input']>;
  isPublished?: InputMaybe<Scalars['Boolean']['input']>;
  profileId: Scalars['ID']['input'];
  title?: InputMaybe<Scalars['String']['input']>;
};

export type UploadTarget = {
  __typename?: 'UploadTarget';
  key: Scalars['String']['output'];
  publicUrl: Scalars['String']['output'];
  /** Takes one PUT of exactly this type, for a while. */
  uploadUrl: Scalars['String']['output'];
};

export type Video = {
  __typename?: 'Video';
  artistAvatar?: Maybe<Scalars['String']['output']>;
  /** Only of videos that are recommended or that a search has found, as the one below. */
  artistName?: Maybe<Scalars['String']['output']>;
  coverImageKey?: Maybe<Scalars['String']['output']>;
  coverImageUrl?: Maybe<Scalars['String']['output']>;
  createdAt: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  isExclusive: Scalars['Boolean']['output'];
  isPublished: Scalars['Boolean']['output'];
  mediaId: Scalars['ID']['output'];
  profileId: Scalars['ID']['output'];
  title: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
  userId: Scalars['ID']['output'];
  videoUrl?: Maybe<Scalars['String']['output']>;
  /** Seconds. */
  videoUrlExpiresIn?: Maybe<Scalars['Int']['output']>;
};

export type VideoAnswer = {
  __typename?: 'VideoAnswer';
  data?: Maybe<Video>;
  message: Scalars['String']['output'];
  success?: Maybe<Scalars['Boolean']['output']>;
};



export type ResolverTypeWrapper<T> = Promise<T> | T;


export type ResolverWithResolve<TResult, TParent, TContext, TArgs> = {
  resolve: ResolverFn<TResult, TParent, TContext, TArgs>;
};
export type Resolver<TResult, TParent = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>, TArgs = Record<PropertyKey, never>> = ResolverFn<TResult, TParent, TContext, TArgs> | ResolverWithResolve<TResult, TParent, TContext, TArgs>;

export type ResolverFn<TResult, TParent, TContext, TArgs> = (
  parent: TParent,
  args: TArgs,
  context: TContext,
  info: GraphQLResolveInfo
) => Promise<TResult> | TResult;

export type SubscriptionSubscribeFn<TResult, TParent, TContext, TArgs> = (
  parent: TParent,
  args: TArgs,
  context: TContext,
  info: GraphQLResolveInfo
) => AsyncIterable<TResult> | Promise<AsyncIterable<TResult>>;

export type SubscriptionResolveFn<TResult, TParent, TContext, TArgs> = (
  parent: TParent,
  args: TArgs,
  context: TContext,
  info: GraphQLResolveInfo
) => TResult | Promise<TResult>;

export interface SubscriptionSubscriberObject<TResult, TKey extends string, TParent, TContext, TArgs> {
  subscribe: SubscriptionSubscribeFn<{ [key in TKey]: TResult }, TParent, TContext, TArgs>;
  resolve?: SubscriptionResolveFn<TResult, { [key in TKey]: TResult }, TContext, TArgs>;
}

export interface SubscriptionResolverObject<TResult, TParent, TContext, TArgs> {
  subscribe: SubscriptionSubscribeFn<any, TParent, TContext, TArgs>;
  resolve: SubscriptionResolveFn<TResult, any, TContext, TArgs>;
}

export type SubscriptionObject<TResult, TKey extends string, TParent, TContext, TArgs> =
  | SubscriptionSubscriberObject<TResult, TKey, TParent, TContext, TArgs>
  | SubscriptionResolverObject<TResult, TParent, TContext, TArgs>;

export type SubscriptionResolver<TResult, TKey extends string, TParent = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>, TArgs = Record<PropertyKey, never>> =
  | ((...args: any[]) => SubscriptionObject<TResult, TKey, TParent, TContext, TArgs>)
  | SubscriptionObject<TResult, TKey, TParent, TContext, TArgs>;

export type TypeResolveFn<TTypes, TParent = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>> = (
  parent: TParent,
  context: TContext,
  info: GraphQLResolveInfo
) => Maybe<TTypes> | Promise<Maybe<TTypes>>;

export type IsTypeOfResolverFn<T = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>> = (obj: T, context: TContext, info: GraphQLResolveInfo) => boolean | Promise<boolean>;

export type NextResolverFn<T> = () => Promise<T>;

export type DirectiveResolverFn<TResult = Record<PropertyKey, never>, TParent = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>, TArgs = Record<PropertyKey, never>> = (
  next: NextResolverFn<TResult>,
  parent: TParent,
  args: TArgs,
  context: TContext,
  info: GraphQLResolveInfo
) => TResult | Promise<TResult>;



/** Mapping of union types */
export type ResolversUnionTypes<_RefType extends Record<string, unknown>> = {
  FeedItem:
    | ( FeedAlbum )
    | ( FeedCompetition )
    | ( FeedEvent )
    | ( FeedPost )
    | ( FeedSong )
    | ( FeedVideo )
  ;
};


/** Mapping between all available schema types and the resolvers types */
export type ResolversTypes = {
  AccountUser: ResolverTypeWrapper<AccountUser>;
  Album: ResolverTypeWrapper<Album>;
  AlbumAnswer: ResolverTypeWrapper<AlbumAnswer>;
  AlbumSong: ResolverTypeWrapper<AlbumSong>;
  AlbumTrackInput: AlbumTrackInput;
  Answer: ResolverTypeWrapper<Answer>;
  ApplicationActionInput: ApplicationActionInput;
  ApplicationFilter: ApplicationFilter;
  ApplyToPitchAnswer: ResolverTypeWrapper<ApplyToPitchAnswer>;
  ApplyToPitchInput: ApplyToPitchInput;
  ArtistAccountValidationInput: ArtistAccountValidationInput;
  ArtistApplication: ResolverTypeWrapper<ArtistApplication>;
  ArtistEvent: ResolverTypeWrapper<ArtistEvent>;
  ArtistFollower: ResolverTypeWrapper<ArtistFollower>;
  ArtistLoginInput: ArtistLoginInput;
  ArtistProfileStats: ResolverTypeWrapper<ArtistProfileStats>;
  ArtistSetupInput: ArtistSetupInput;
  ArtistSignUpInput: ArtistSignUpInput;
  ArtistSubscriber: ResolverTypeWrapper<ArtistSubscriber>;
  ArtistSubscribersAnswer: ResolverTypeWrapper<ArtistSubscribersAnswer>;
  ArtistSubscription: ResolverTypeWrapper<ArtistSubscription>;
  ArtistSummary: ResolverTypeWrapper<ArtistSummary>;
  B2bLoginInput: B2bLoginInput;
  B2bSetupInput: B2bSetupInput;
  Boolean: ResolverTypeWrapper<Scalars['Boolean']['output']>;
  BrandPitchFilter: BrandPitchFilter;
  BrandPitchStats: ResolverTypeWrapper<BrandPitchStats>;
  ChatAttachmentUploadUrlInput: ChatAttachmentUploadUrlInput;
  ChatProfileReportInput: ChatProfileReportInput;
  ChatReportInput: ChatReportInput;
  Comment: ResolverTypeWrapper<Comment>;
  CommentContentType: CommentContentType;
  CommentReply: ResolverTypeWrapper<CommentReply>;
  Competition: ResolverTypeWrapper<Competition>;
  CompetitionAnswer: ResolverTypeWrapper<CompetitionAnswer>;
  CompetitionEntrant: ResolverTypeWrapper<CompetitionEntrant>;
  CompetitionEntry: ResolverTypeWrapper<CompetitionEntry>;
  CompetitionEntryDetail: ResolverTypeWrapper<CompetitionEntryDetail>;
  CompetitionParticipant: ResolverTypeWrapper<CompetitionParticipant>;
  CompetitionSummary: ResolverTypeWrapper<CompetitionSummary>;
  CompetitionWinner: ResolverTypeWrapper<CompetitionWinner>;
  ConfirmImageUploadInput: ConfirmImageUploadInput;
  ConfirmMediaUploadInput: ConfirmMediaUploadInput;
  ConfirmedImage: ResolverTypeWrapper<ConfirmedImage>;
  ConfirmedMedia: ResolverTypeWrapper<ConfirmedMedia>;
  ConnectStatus: ResolverTypeWrapper<ConnectStatus>;
  Contact: ResolverTypeWrapper<Contact>;
  ContentCounts: ResolverTypeWrapper<ContentCounts>;
  ContentLiker: ResolverTypeWrapper<ContentLiker>;
  CreateAlbumInput: CreateAlbumInput;
  CreateCommentAnswer: ResolverTypeWrapper<CreateCommentAnswer>;
  CreateCommentInput: CreateCommentInput;
  CreateCommentReplyAnswer: ResolverTypeWrapper<CreateCommentReplyAnswer>;
  CreateCommentReplyInput: CreateCommentReplyInput;
  CreateCompetitionAnswer: ResolverTypeWrapper<CreateCompetitionAnswer>;
  CreateCompetitionInput: CreateCompetitionInput;
  CreateContactAnswer: ResolverTypeWrapper<CreateContactAnswer>;
  CreateContactInput: CreateContactInput;
  CreateEntryAnswer: ResolverTypeWrapper<CreateEntryAnswer>;
  CreateEntryInput: CreateEntryInput;
  CreateEventInput: CreateEventInput;
  CreatePitchInput: CreatePitchInput;
  CreatePledgeContributionInput: CreatePledgeContributionInput;
  CreatePledgeInput: CreatePledgeInput;
  CreatePostInput: CreatePostInput;
  CreateSongInput: CreateSongInput;
  CreateVideoInput: CreateVideoInput;
  CreatedComment: ResolverTypeWrapper<CreatedComment>;
  CreatedEntry: ResolverTypeWrapper<CreatedEntry>;
  CurrentCompetition: ResolverTypeWrapper<CurrentCompetition>;
  DeleteAlbumInput: DeleteAlbumInput;
  DeleteCommentAnswer: ResolverTypeWrapper<DeleteCommentAnswer>;
  DmAccess: ResolverTypeWrapper<DmAccess>;
  DmBundle: ResolverTypeWrapper<DmBundle>;
  DmBundlePurchase: ResolverTypeWrapper<DmBundlePurchase>;
  DmMediaInput: DmMediaInput;
  DmMediaType: DmMediaType;
  DmMessageInput: DmMessageInput;
  DonationCheckout: ResolverTypeWrapper<DonationCheckout>;
  EntryClap: ResolverTypeWrapper<EntryClap>;
  EntryMethod: EntryMethod;
  EventAnswer: ResolverTypeWrapper<EventAnswer>;
  EventDetail: ResolverTypeWrapper<EventDetail>;
  FanLoginInput: FanLoginInput;
  FanProfileStats: ResolverTypeWrapper<FanProfileStats>;
  FanSetUpInput: FanSetUpInput;
  FeedAlbum: ResolverTypeWrapper<FeedAlbum>;
  FeedAnswer: ResolverTypeWrapper<Omit<FeedAnswer, 'data'> & { data?: Maybe<ResolversTypes['FeedItemPage']> }>;
  FeedCompetition: ResolverTypeWrapper<FeedCompetition>;
  FeedEvent: ResolverTypeWrapper<FeedEvent>;
  FeedItem: ResolverTypeWrapper<ResolversUnionTypes<ResolversTypes>['FeedItem']>;
  FeedItemPage: ResolverTypeWrapper<Omit<FeedItemPage, 'items'> & { items: Array<ResolversTypes['FeedItem']> }>;
  FeedPagination: ResolverTypeWrapper<FeedPagination>;
  FeedPost: ResolverTypeWrapper<FeedPost>;
  FeedSong: ResolverTypeWrapper<FeedSong>;
  FeedVideo: ResolverTypeWrapper<FeedVideo>;
  Float: ResolverTypeWrapper<Scalars['Float']['output']>;
  FoundArtist: ResolverTypeWrapper<FoundArtist>;
  FoundPost: ResolverTypeWrapper<FoundPost>;
  Genre: ResolverTypeWrapper<Genre>;
  GenreArtist: ResolverTypeWrapper<GenreArtist>;
  GoogleLoginInput: GoogleLoginInput;
  ID: ResolverTypeWrapper<Scalars['ID']['output']>;
  ImageUploadUrlInput: ImageUploadUrlInput;
  InitiateDonationInput: InitiateDonationInput;
  Int: ResolverTypeWrapper<Scalars['Int']['output']>;
  InvitationResponse: InvitationResponse;
  LibraryAlbum: ResolverTypeWrapper<LibraryAlbum>;
  LibraryAlbumsAnswer: ResolverTypeWrapper<LibraryAlbumsAnswer>;
  LibraryCounts: ResolverTypeWrapper<LibraryCounts>;
  LibraryCountsAnswer: ResolverTypeWrapper<LibraryCountsAnswer>;
  LibraryPitchesAnswer: ResolverTypeWrapper<LibraryPitchesAnswer>;
  LibraryPost: ResolverTypeWrapper<LibraryPost>;
  LibraryPostsAnswer: ResolverTypeWrapper<LibraryPostsAnswer>;
  LibrarySong: ResolverTypeWrapper<LibrarySong>;
  LibrarySongsAnswer: ResolverTypeWrapper<LibrarySongsAnswer>;
  LibraryVideo: ResolverTypeWrapper<LibraryVideo>;
  LibraryVideosAnswer: ResolverTypeWrapper<LibraryVideosAnswer>;
  LikeContentType: LikeContentType;
  LocationInput: LocationInput;
  LoginAnswer: ResolverTypeWrapper<LoginAnswer>;
  MediaType: MediaType;
  MediaUploadTarget: ResolverTypeWrapper<MediaUploadTarget>;
  MediaUploadUrlInput: MediaUploadUrlInput;
  MediaVisibility: MediaVisibility;
  MessageBundle: ResolverTypeWrapper<MessageBundle>;
  MessageBundleInput: MessageBundleInput;
  MessageBundleSetupInput: MessageBundleSetupInput;
  MessageBundlesAnswer: ResolverTypeWrapper<MessageBundlesAnswer>;
  Mutation: ResolverTypeWrapper<Record<PropertyKey, never>>;
  NearbyEvent: ResolverTypeWrapper<NearbyEvent>;
  NotificationStatus: ResolverTypeWrapper<NotificationStatus>;
  OtpAnswer: ResolverTypeWrapper<OtpAnswer>;
  OtpInput: OtpInput;
  PaymentMethod: ResolverTypeWrapper<PaymentMethod>;
  PaymentMethodSetup: ResolverTypeWrapper<PaymentMethodSetup>;
  PaymentRecord: ResolverTypeWrapper<PaymentRecord>;
  PayoutBalance: ResolverTypeWrapper<PayoutBalance>;
  PayoutRequest: ResolverTypeWrapper<PayoutRequest>;
  PitchActionInput: PitchActionInput;
  PitchAnswer: ResolverTypeWrapper<PitchAnswer>;
  PitchAnswerInput: PitchAnswerInput;
  PitchAnswerToQuestion: ResolverTypeWrapper<PitchAnswerToQuestion>;
  PitchApplicationDetails: ResolverTypeWrapper<PitchApplicationDetails>;
  PitchApplicationSummary: ResolverTypeWrapper<PitchApplicationSummary>;
  PitchDetail: ResolverTypeWrapper<PitchDetail>;
  PitchQuestion: ResolverTypeWrapper<PitchQuestion>;
  PitchQuestionInput: PitchQuestionInput;
  PitchSummary: ResolverTypeWrapper<PitchSummary>;
  PlayPosition: PlayPosition;
  PlaySongItem: ResolverTypeWrapper<PlaySongItem>;
  PlaySongItems: ResolverTypeWrapper<PlaySongItems>;
  PlaySongLists: ResolverTypeWrapper<PlaySongLists>;
  PlayVideoItem: ResolverTypeWrapper<PlayVideoItem>;
  PlayVideoItems: ResolverTypeWrapper<PlayVideoItems>;
  PlayVideoLists: ResolverTypeWrapper<PlayVideoLists>;
  Pledge: ResolverTypeWrapper<Pledge>;
  PledgeContributor: ResolverTypeWrapper<PledgeContributor>;
  Post: ResolverTypeWrapper<Post>;
  PostAnswer: ResolverTypeWrapper<PostAnswer>;
  Profile: ResolverTypeWrapper<Profile>;
  PublishedEvent: ResolverTypeWrapper<PublishedEvent>;
  Query: ResolverTypeWrapper<Record<PropertyKey, never>>;
  ReportAnswer: ResolverTypeWrapper<ReportAnswer>;
  ReportContentType: ReportContentType;
  ReportInput: ReportInput;
  RespondToInvitationInput: RespondToInvitationInput;
  SavedContentRecord: ResolverTypeWrapper<SavedContentRecord>;
  SavedContentType: SavedContentType;
  SavedSong: ResolverTypeWrapper<SavedSong>;
  SearchAnswer: ResolverTypeWrapper<SearchAnswer>;
  SearchInput: SearchInput;
  SendInvitationInput: SendInvitationInput;
  SentDmMessage: ResolverTypeWrapper<SentDmMessage>;
  SessionTokens: ResolverTypeWrapper<SessionTokens>;
  SignUpAnswer: ResolverTypeWrapper<SignUpAnswer>;
  SignUpInput: SignUpInput;
  Song: ResolverTypeWrapper<Song>;
  SongAnswer: ResolverTypeWrapper<SongAnswer>;
  String: ResolverTypeWrapper<Scalars['String']['output']>;
  SubscribeAnswer: ResolverTypeWrapper<SubscribeAnswer>;
  SubscriptionPrice: ResolverTypeWrapper<SubscriptionPrice>;
  SubscriptionPriceAnswer: ResolverTypeWrapper<SubscriptionPriceAnswer>;
  ToggleEntryClapAnswer: ResolverTypeWrapper<ToggleEntryClapAnswer>;
  ToggleEntryClapInput: ToggleEntryClapInput;
  ToggleLikeAnswer: ResolverTypeWrapper<ToggleLikeAnswer>;
  TrendingArtist: ResolverTypeWrapper<TrendingArtist>;
  UpdateAlbumInput: UpdateAlbumInput;
  UpdateArtistMessageBundlesInput: UpdateArtistMessageBundlesInput;
  UpdateArtistSubscriptionPriceInput: UpdateArtistSubscriptionPriceInput;
  UpdateCompetitionInput: UpdateCompetitionInput;
  UpdateEventInput: UpdateEventInput;
  UpdateNotificationStatusInput: UpdateNotificationStatusInput;
  UpdatePaymentMethodInput: UpdatePaymentMethodInput;
  UpdatePitchInput: UpdatePitchInput;
  UpdatePledgeInput: UpdatePledgeInput;
  UpdatePostInput: UpdatePostInput;
  UpdateProfileAnswer: ResolverTypeWrapper<UpdateProfileAnswer>;
  UpdateProfileInput: UpdateProfileInput;
  UpdateSongInput: UpdateSongInput;
  UpdateVideoInput: UpdateVideoInput;
  UploadTarget: ResolverTypeWrapper<UploadTarget>;
  Video: ResolverTypeWrapper<Video>;
  VideoAnswer: ResolverTypeWrapper<VideoAnswer>;
};

/** Mapping between all available schema types and the resolvers parents */
export type ResolversParentTypes = {
  AccountUser: AccountUser;
  Album: Album;
  AlbumAnswer: AlbumAnswer;
  AlbumSong: AlbumSong;
  AlbumTrackInput: AlbumTrackInput;
  Answer: Answer;
  ApplicationActionInput: ApplicationActionInput;
  ApplyToPitchAnswer: ApplyToPitchAnswer;
  ApplyToPitchInput: ApplyToPitchInput;
  ArtistAccountValidationInput: ArtistAccountValidationInput;
  ArtistApplication: ArtistApplication;
  ArtistEvent: ArtistEvent;
  ArtistFollower: ArtistFollower;
  ArtistLoginInput: ArtistLoginInput;
  ArtistProfileStats: ArtistProfileStats;
  ArtistSetupInput: ArtistSetupInput;
  ArtistSignUpInput: ArtistSignUpInput;
  ArtistSubscriber: ArtistSubscriber;
  ArtistSubscribersAnswer: ArtistSubscribersAnswer;
  ArtistSubscription: ArtistSubscription;
  ArtistSummary: ArtistSummary;
  B2bLoginInput: B2bLoginInput;
  B2bSetupInput: B2bSetupInput;
  Boolean: Scalars['Boolean']['output'];
  BrandPitchStats: BrandPitchStats;
  ChatAttachmentUploadUrlInput: ChatAttachmentUploadUrlInput;
  ChatProfileReportInput: ChatProfileReportInput;
  ChatReportInput: ChatReportInput;
  Comment: Comment;
  CommentReply: CommentReply;
  Competition: Competition;
  CompetitionAnswer: CompetitionAnswer;
  CompetitionEntrant: CompetitionEntrant;
  CompetitionEntry: CompetitionEntry;
  CompetitionEntryDetail: CompetitionEntryDetail;
  CompetitionParticipant: CompetitionParticipant;
  CompetitionSummary: CompetitionSummary;
  CompetitionWinner: CompetitionWinner;
  ConfirmImageUploadInput: ConfirmImageUploadInput;
  ConfirmMediaUploadInput: ConfirmMediaUploadInput;
  ConfirmedImage: ConfirmedImage;
  ConfirmedMedia: ConfirmedMedia;
  ConnectStatus: ConnectStatus;
  Contact: Contact;
  ContentCounts: ContentCounts;
  ContentLiker: ContentLiker;
  CreateAlbumInput: CreateAlbumInput;
  CreateCommentAnswer: CreateCommentAnswer;
  CreateCommentInput: CreateCommentInput;
  CreateCommentReplyAnswer: CreateCommentReplyAnswer;
  CreateCommentReplyInput: CreateCommentReplyInput;
  CreateCompetitionAnswer: CreateCompetitionAnswer;
  CreateCompetitionInput: CreateCompetitionInput;
  CreateContactAnswer: CreateContactAnswer;
  CreateContactInput: CreateContactInput;
  CreateEntryAnswer: CreateEntryAnswer;
  CreateEntryInput: CreateEntryInput;
  CreateEventInput: CreateEventInput;
  CreatePitchInput: CreatePitchInput;
  CreatePledgeContributionInput: CreatePledgeContributionInput;
  CreatePledgeInput: CreatePledgeInput;
  CreatePostInput: CreatePostInput;
  CreateSongInput: CreateSongInput;
  CreateVideoInput: CreateVideoInput;
  CreatedComment: CreatedComment;
  CreatedEntry: CreatedEntry;
  CurrentCompetition: CurrentCompetition;
  DeleteAlbumInput: DeleteAlbumInput;
  DeleteCommentAnswer: DeleteCommentAnswer;
  DmAccess: DmAccess;
  DmBundle: DmBundle;
  DmBundlePurchase: DmBundlePurchase;
  DmMediaInput: DmMediaInput;
  DmMessageInput: DmMessageInput;
  DonationCheckout: DonationCheckout;
  EntryClap: EntryClap;
  EventAnswer: EventAnswer;
  EventDetail: EventDetail;
  FanLoginInput: FanLoginInput;
  FanProfileStats: FanProfileStats;
  FanSetUpInput: FanSetUpInput;
  FeedAlbum: FeedAlbum;
  FeedAnswer: Omit<FeedAnswer, 'data'> & { data?: Maybe<ResolversParentTypes['FeedItemPage']> };
  FeedCompetition: FeedCompetition;
  FeedEvent: FeedEvent;
  FeedItem: ResolversUnionTypes<ResolversParentTypes>['FeedItem'];
  FeedItemPage: Omit<FeedItemPage, 'items'> & { items: Array<ResolversParentTypes['FeedItem']> };
  FeedPagination: FeedPagination;
  FeedPost: FeedPost;
  FeedSong: FeedSong;
  FeedVideo: FeedVideo;
  Float: Scalars['Float']['output'];
  FoundArtist: FoundArtist;
  FoundPost: FoundPost;
  Genre: Genre;
  GenreArtist: GenreArtist;
  GoogleLoginInput: GoogleLoginInput;
  ID: Scalars['ID']['output'];
  ImageUploadUrlInput: ImageUploadUrlInput;
  InitiateDonationInput: InitiateDonationInput;
  Int: Scalars['Int']['output'];
  LibraryAlbum: LibraryAlbum;
  LibraryAlbumsAnswer: LibraryAlbumsAnswer;
  LibraryCounts: LibraryCounts;
  LibraryCountsAnswer: LibraryCountsAnswer;
  LibraryPitchesAnswer: LibraryPitchesAnswer;
  LibraryPost: LibraryPost;
  LibraryPostsAnswer: LibraryPostsAnswer;
  LibrarySong: LibrarySong;
  LibrarySongsAnswer: LibrarySongsAnswer;
  LibraryVideo: LibraryVideo;
  LibraryVideosAnswer: LibraryVideosAnswer;
  LocationInput: LocationInput;
  LoginAnswer: LoginAnswer;
  MediaUploadTarget: MediaUploadTarget;
  MediaUploadUrlInput: MediaUploadUrlInput;
  MessageBundle: MessageBundle;
  MessageBundleInput: MessageBundleInput;
  MessageBundleSetupInput: MessageBundleSetupInput;
  MessageBundlesAnswer: MessageBundlesAnswer;
  Mutation: Record<PropertyKey, never>;
  NearbyEvent: NearbyEvent;
  NotificationStatus: NotificationStatus;
  OtpAnswer: OtpAnswer;
  OtpInput: OtpInput;
  PaymentMethod: PaymentMethod;
  PaymentMethodSetup: PaymentMethodSetup;
  PaymentRecord: PaymentRecord;
  PayoutBalance: PayoutBalance;
  PayoutRequest: PayoutRequest;
  PitchActionInput: PitchActionInput;
  PitchAnswer: PitchAnswer;
  PitchAnswerInput: PitchAnswerInput;
  PitchAnswerToQuestion: PitchAnswerToQuestion;
  PitchApplicationDetails: PitchApplicationDetails;
  PitchApplicationSummary: PitchApplicationSummary;
  PitchDetail: PitchDetail;
  PitchQuestion: PitchQuestion;
  PitchQuestionInput: PitchQuestionInput;
  PitchSummary: PitchSummary;
  PlaySongItem: PlaySongItem;
  PlaySongItems: PlaySongItems;
  PlaySongLists: PlaySongLists;
  PlayVideoItem: PlayVideoItem;
  PlayVideoItems: PlayVideoItems;
  PlayVideoLists: PlayVideoLists;
  Pledge: Pledge;
  PledgeContributor: PledgeContributor;
  Post: Post;
  PostAnswer: PostAnswer;
  Profile: Profile;
  PublishedEvent: PublishedEvent;
  Query: Record<PropertyKey, never>;
  ReportAnswer: ReportAnswer;
  ReportInput: ReportInput;
  RespondToInvitationInput: RespondToInvitationInput;
  SavedContentRecord: SavedContentRecord;
  SavedSong: SavedSong;
  SearchAnswer: SearchAnswer;
  SearchInput: SearchInput;
  SendInvitationInput: SendInvitationInput;
  SentDmMessage: SentDmMessage;
  SessionTokens: SessionTokens;
  SignUpAnswer: SignUpAnswer;
  SignUpInput: SignUpInput;
  Song: Song;
  SongAnswer: SongAnswer;
  String: Scalars['String']['output'];
  SubscribeAnswer: SubscribeAnswer;
  SubscriptionPrice: SubscriptionPrice;
  SubscriptionPriceAnswer: SubscriptionPriceAnswer;
  ToggleEntryClapAnswer: ToggleEntryClapAnswer;
  ToggleEntryClapInput: ToggleEntryClapInput;
  ToggleLikeAnswer: ToggleLikeAnswer;
  TrendingArtist: TrendingArtist;
  UpdateAlbumInput: UpdateAlbumInput;
  UpdateArtistMessageBundlesInput: UpdateArtistMessageBundlesInput;
  UpdateArtistSubscriptionPriceInput: UpdateArtistSubscriptionPriceInput;
  UpdateCompetitionInput: UpdateCompetitionInput;
  UpdateEventInput: UpdateEventInput;
  UpdateNotificationStatusInput: UpdateNotificationStatusInput;
  UpdatePaymentMethodInput: UpdatePaymentMethodInput;
  UpdatePitchInput: UpdatePitchInput;
  UpdatePledgeInput: UpdatePledgeInput;
  UpdatePostInput: UpdatePostInput;
  UpdateProfileAnswer: UpdateProfileAnswer;
  UpdateProfileInput: UpdateProfileInput;
  UpdateSongInput: UpdateSongInput;
  UpdateVideoInput: UpdateVideoInput;
  UploadTarget: UploadTarget;
  Video: Video;
  VideoAnswer: VideoAnswer;
};

export type SharedDirectiveArgs = { };

export type SharedDirectiveResolver<Result, Parent, ContextType = RequestContext, Args = SharedDirectiveArgs> = DirectiveResolverFn<Result, Parent, ContextType, Args>;

export type AccountUserResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['AccountUser'] = ResolversParentTypes['AccountUser']> = {
  email?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  role?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type AlbumResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Album'] = ResolversParentTypes['Album']> = {
  albumSongs?: Resolver<Maybe<Array<ResolversTypes['AlbumSong']>>, ParentType, ContextType>;
  artWorkUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  artworkKey?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  description?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  genreId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  likeCount?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  mainArtists?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type AlbumAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['AlbumAnswer'] = ResolversParentTypes['AlbumAnswer']> = {
  data?: Resolver<Maybe<ResolversTypes['Album']>, ParentType, ContextType>;
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type AlbumSongResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['AlbumSong'] = ResolversParentTypes['AlbumSong']> = {
  albumId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isrc?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  mediaId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  songUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  songUrlExpiresIn?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type AnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Answer'] = ResolversParentTypes['Answer']> = {
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type ApplyToPitchAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ApplyToPitchAnswer'] = ResolversParentTypes['ApplyToPitchAnswer']> = {
  applicationId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type ArtistApplicationResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ArtistApplication'] = ResolversParentTypes['ArtistApplication']> = {
  brandFullName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  coverImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  endAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  invitationDeadline?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  pitchId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  pitchTitle?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  status?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type ArtistEventResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ArtistEvent'] = ResolversParentTypes['ArtistEvent']> = {
  address?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  coverImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  date?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  time?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type ArtistFollowerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ArtistFollower'] = ResolversParentTypes['ArtistFollower']> = {
  fullName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isFollowing?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isVerified?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  profilePicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  role?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  username?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type ArtistProfileStatsResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ArtistProfileStats'] = ResolversParentTypes['ArtistProfileStats']> = {
  contentUploadsCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  followersCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  subscribersCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type ArtistSubscriberResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ArtistSubscriber'] = ResolversParentTypes['ArtistSubscriber']> = {
  avatar?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  fullName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  userName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type ArtistSubscribersAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ArtistSubscribersAnswer'] = ResolversParentTypes['ArtistSubscribersAnswer']> = {
  subscribers?: Resolver<Array<ResolversTypes['ArtistSubscriber']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type ArtistSubscriptionResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ArtistSubscription'] = ResolversParentTypes['ArtistSubscription']> = {
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistPicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistProfileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  artistUsername?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  cancelAtPeriodEnd?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  hasAccess?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  invoiceUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  isFree?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPaid?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  paidThrough?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  periodEnd?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  periodStart?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  status?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type ArtistSummaryResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ArtistSummary'] = ResolversParentTypes['ArtistSummary']> = {
  email?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  fullName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profilePicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  username?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type BrandPitchStatsResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['BrandPitchStats'] = ResolversParentTypes['BrandPitchStats']> = {
  totalActivePitches?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  totalApplications?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  totalShortlisted?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type CommentResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Comment'] = ResolversParentTypes['Comment']> = {
  avatar?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  contentId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  replyCount?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  role?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  text?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  type?: Resolver<ResolversTypes['CommentContentType'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  username?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type CommentReplyResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CommentReply'] = ResolversParentTypes['CommentReply']> = {
  avatar?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  role?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  text?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  username?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type CompetitionResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Competition'] = ResolversParentTypes['Competition']> = {
  audioUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  description?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  endDate?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  entries?: Resolver<Maybe<Array<ResolversTypes['CompetitionEntrant']>>, ParentType, ContextType>;
  entryMethods?: Resolver<Maybe<Array<ResolversTypes['EntryMethod']>>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  imageUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  shortInfo?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  startDate?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  videoUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type CompetitionAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CompetitionAnswer'] = ResolversParentTypes['CompetitionAnswer']> = {
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  statusCode?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type CompetitionEntrantResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CompetitionEntrant'] = ResolversParentTypes['CompetitionEntrant']> = {
  avatar?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type CompetitionEntryResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CompetitionEntry'] = ResolversParentTypes['CompetitionEntry']> = {
  audioUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  clapsCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  commentsCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  fullName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  imageUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  serialNo?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  username?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  videoUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type CompetitionEntryDetailResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CompetitionEntryDetail'] = ResolversParentTypes['CompetitionEntryDetail']> = {
  audioUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  clapsCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  commentsCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  competitionId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  createdAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  fullName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  imageUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  participantName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  role?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  username?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  videoUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type CompetitionParticipantResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CompetitionParticipant'] = ResolversParentTypes['CompetitionParticipant']> = {
  avatar?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type CompetitionSummaryResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CompetitionSummary'] = ResolversParentTypes['CompetitionSummary']> = {
  endDate?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  participants?: Resolver<Maybe<Array<ResolversTypes['CompetitionParticipant']>>, ParentType, ContextType>;
  startDate?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type CompetitionWinnerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CompetitionWinner'] = ResolversParentTypes['CompetitionWinner']> = {
  clapsCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  commentsCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  entryId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  imageUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type ConfirmedImageResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ConfirmedImage'] = ResolversParentTypes['ConfirmedImage']> = {
  key?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  publicUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type ConfirmedMediaResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ConfirmedMedia'] = ResolversParentTypes['ConfirmedMedia']> = {
  mediaId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  status?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type ConnectStatusResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ConnectStatus'] = ResolversParentTypes['ConnectStatus']> = {
  connected?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  detailsSubmitted?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  payoutsEnabled?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
};

export type ContactResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Contact'] = ResolversParentTypes['Contact']> = {
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  status?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  text?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type ContentCountsResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ContentCounts'] = ResolversParentTypes['ContentCounts']> = {
  commentCount?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  likeCount?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type ContentLikerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ContentLiker'] = ResolversParentTypes['ContentLiker']> = {
  fullName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  isFollowing?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isVerified?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  role?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  username?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type CreateCommentAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CreateCommentAnswer'] = ResolversParentTypes['CreateCommentAnswer']> = {
  data?: Resolver<Maybe<ResolversTypes['CreatedComment']>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type CreateCommentReplyAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CreateCommentReplyAnswer'] = ResolversParentTypes['CreateCommentReplyAnswer']> = {
  data?: Resolver<Maybe<ResolversTypes['CreatedComment']>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type CreateCompetitionAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CreateCompetitionAnswer'] = ResolversParentTypes['CreateCompetitionAnswer']> = {
  data?: Resolver<Maybe<ResolversTypes['Competition']>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type CreateContactAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CreateContactAnswer'] = ResolversParentTypes['CreateContactAnswer']> = {
  contact?: Resolver<Maybe<ResolversTypes['Contact']>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type CreateEntryAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CreateEntryAnswer'] = ResolversParentTypes['CreateEntryAnswer']> = {
  data?: Resolver<Maybe<ResolversTypes['CreatedEntry']>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  statusCode?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type CreatedCommentResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CreatedComment'] = ResolversParentTypes['CreatedComment']> = {
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  text?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type CreatedEntryResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CreatedEntry'] = ResolversParentTypes['CreatedEntry']> = {
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type CurrentCompetitionResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['CurrentCompetition'] = ResolversParentTypes['CurrentCompetition']> = {
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistUsername?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  endDate?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  hasAccess?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  imageUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  shortInfo?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  startDate?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type DeleteCommentAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['DeleteCommentAnswer'] = ResolversParentTypes['DeleteCommentAnswer']> = {
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  statusCode?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type DmAccessResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['DmAccess'] = ResolversParentTypes['DmAccess']> = {
  bundles?: Resolver<Array<ResolversTypes['DmBundle']>, ParentType, ContextType>;
  canSend?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  hasPurchased?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  remainingCredits?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  requiresPayment?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
};

export type DmBundleResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['DmBundle'] = ResolversParentTypes['DmBundle']> = {
  currency?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  messageCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  name?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  price?: Resolver<ResolversTypes['Float'], ParentType, ContextType>;
};

export type DmBundlePurchaseResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['DmBundlePurchase'] = ResolversParentTypes['DmBundlePurchase']> = {
  checkoutUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  invoiceUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  paymentId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  status?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  transactionId?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type DonationCheckoutResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['DonationCheckout'] = ResolversParentTypes['DonationCheckout']> = {
  checkoutUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  paymentId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  transactionId?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type EntryClapResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['EntryClap'] = ResolversParentTypes['EntryClap']> = {
  count?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  liked?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
};

export type EventAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['EventAnswer'] = ResolversParentTypes['EventAnswer']> = {
  data?: Resolver<Maybe<ResolversTypes['PublishedEvent']>, ParentType, ContextType>;
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type EventDetailResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['EventDetail'] = ResolversParentTypes['EventDetail']> = {
  address?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistPicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  coverImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  date?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  eventDetails?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  ticketPurchaseLinks?: Resolver<Array<ResolversTypes['String']>, ParentType, ContextType>;
  time?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  venueName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type FanProfileStatsResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FanProfileStats'] = ResolversParentTypes['FanProfileStats']> = {
  followingCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  savedContentCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  subscriptionsCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type FeedAlbumResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FeedAlbum'] = ResolversParentTypes['FeedAlbum']> = {
  artWorkUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistPicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artworkKey?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  counts?: Resolver<Maybe<ResolversTypes['ContentCounts']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  description?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  genreId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isBookmarked?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  mainArtists?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  type?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  __isTypeOf?: IsTypeOfResolverFn<ParentType, ContextType>;
};

export type FeedAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FeedAnswer'] = ResolversParentTypes['FeedAnswer']> = {
  data?: Resolver<Maybe<ResolversTypes['FeedItemPage']>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type FeedCompetitionResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FeedCompetition'] = ResolversParentTypes['FeedCompetition']> = {
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistPicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  counts?: Resolver<Maybe<ResolversTypes['ContentCounts']>, ParentType, ContextType>;
  coverImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  description?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  endDate?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  entryCount?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isBookmarked?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  participantAvatars?: Resolver<Maybe<Array<ResolversTypes['String']>>, ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  shortInfo?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  startDate?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  type?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  __isTypeOf?: IsTypeOfResolverFn<ParentType, ContextType>;
};

export type FeedEventResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FeedEvent'] = ResolversParentTypes['FeedEvent']> = {
  address?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistPicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  counts?: Resolver<Maybe<ResolversTypes['ContentCounts']>, ParentType, ContextType>;
  coverImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  date?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  eventDetails?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isBookmarked?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  ticketPurchaseLinks?: Resolver<Maybe<Array<ResolversTypes['String']>>, ParentType, ContextType>;
  time?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  type?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  venueName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  __isTypeOf?: IsTypeOfResolverFn<ParentType, ContextType>;
};

export type FeedItemResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FeedItem'] = ResolversParentTypes['FeedItem']> = {
  __resolveType: TypeResolveFn<'FeedAlbum' | 'FeedCompetition' | 'FeedEvent' | 'FeedPost' | 'FeedSong' | 'FeedVideo', ParentType, ContextType>;
};

export type FeedItemPageResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FeedItemPage'] = ResolversParentTypes['FeedItemPage']> = {
  items?: Resolver<Array<ResolversTypes['FeedItem']>, ParentType, ContextType>;
  pagination?: Resolver<Maybe<ResolversTypes['FeedPagination']>, ParentType, ContextType>;
};

export type FeedPaginationResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FeedPagination'] = ResolversParentTypes['FeedPagination']> = {
  hasMore?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  limit?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  nextCursor?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type FeedPostResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FeedPost'] = ResolversParentTypes['FeedPost']> = {
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistPicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  counts?: Resolver<Maybe<ResolversTypes['ContentCounts']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  images?: Resolver<Maybe<Array<ResolversTypes['String']>>, ParentType, ContextType>;
  isBookmarked?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  text?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  type?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  __isTypeOf?: IsTypeOfResolverFn<ParentType, ContextType>;
};

export type FeedSongResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FeedSong'] = ResolversParentTypes['FeedSong']> = {
  artWorkKey?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artWorkUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistPicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  counts?: Resolver<Maybe<ResolversTypes['ContentCounts']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  genreId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isBookmarked?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isrc?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  mainArtist?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  songUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  songUrlExpiresIn?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  type?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  __isTypeOf?: IsTypeOfResolverFn<ParentType, ContextType>;
};

export type FeedVideoResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FeedVideo'] = ResolversParentTypes['FeedVideo']> = {
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistPicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  counts?: Resolver<Maybe<ResolversTypes['ContentCounts']>, ParentType, ContextType>;
  coverImageKey?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  coverImageUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  description?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isBookmarked?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  type?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  videoUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  videoUrlExpiresIn?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  __isTypeOf?: IsTypeOfResolverFn<ParentType, ContextType>;
};

export type FoundArtistResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FoundArtist'] = ResolversParentTypes['FoundArtist']> = {
  fullName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isTrending?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  profilePicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  tier?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  username?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type FoundPostResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FoundPost'] = ResolversParentTypes['FoundPost']> = {
  authorAvatar?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  authorName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  authorUsername?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  images?: Resolver<Array<ResolversTypes['String']>, ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  text?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type GenreResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Genre'] = ResolversParentTypes['Genre']> = {
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  imageUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  name?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type GenreArtistResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['GenreArtist'] = ResolversParentTypes['GenreArtist']> = {
  bio?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  email?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  fullName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isActive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  profilePicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  profilePictureUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  tier?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  username?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type LibraryAlbumResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LibraryAlbum'] = ResolversParentTypes['LibraryAlbum']> = {
  artWorkUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  artworkKey?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  description?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  genreId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  mainArtists?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  savedAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type LibraryAlbumsAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LibraryAlbumsAnswer'] = ResolversParentTypes['LibraryAlbumsAnswer']> = {
  albums?: Resolver<Array<ResolversTypes['LibraryAlbum']>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type LibraryCountsResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LibraryCounts'] = ResolversParentTypes['LibraryCounts']> = {
  ALBUM?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  PITCH?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  PLEDGE?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  POST?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  SONG?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  VIDEO?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  total?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type LibraryCountsAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LibraryCountsAnswer'] = ResolversParentTypes['LibraryCountsAnswer']> = {
  counts?: Resolver<Maybe<ResolversTypes['LibraryCounts']>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type LibraryPitchesAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LibraryPitchesAnswer'] = ResolversParentTypes['LibraryPitchesAnswer']> = {
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  pitches?: Resolver<Array<ResolversTypes['PitchSummary']>, ParentType, ContextType>;
};

export type LibraryPostResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LibraryPost'] = ResolversParentTypes['LibraryPost']> = {
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  images?: Resolver<Array<ResolversTypes['String']>, ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  savedAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  text?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type LibraryPostsAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LibraryPostsAnswer'] = ResolversParentTypes['LibraryPostsAnswer']> = {
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  posts?: Resolver<Array<ResolversTypes['LibraryPost']>, ParentType, ContextType>;
};

export type LibrarySongResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LibrarySong'] = ResolversParentTypes['LibrarySong']> = {
  artWorkKey?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artWorkUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  genreId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isrc?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  mainArtist?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  mediaId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  savedAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  songUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  songUrlExpiresIn?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type LibrarySongsAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LibrarySongsAnswer'] = ResolversParentTypes['LibrarySongsAnswer']> = {
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  songs?: Resolver<Array<ResolversTypes['LibrarySong']>, ParentType, ContextType>;
};

export type LibraryVideoResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LibraryVideo'] = ResolversParentTypes['LibraryVideo']> = {
  coverImageKey?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  coverImageUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  description?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  mediaId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  savedAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  videoUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  videoUrlExpiresIn?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type LibraryVideosAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LibraryVideosAnswer'] = ResolversParentTypes['LibraryVideosAnswer']> = {
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  videos?: Resolver<Array<ResolversTypes['LibraryVideo']>, ParentType, ContextType>;
};

export type LoginAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LoginAnswer'] = ResolversParentTypes['LoginAnswer']> = {
  isAccountValidation?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isNewUser?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isSetup?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isSignUp?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isVerified?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  tokens?: Resolver<Maybe<ResolversTypes['SessionTokens']>, ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['AccountUser']>, ParentType, ContextType>;
};

export type MediaUploadTargetResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['MediaUploadTarget'] = ResolversParentTypes['MediaUploadTarget']> = {
  expiresIn?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  mediaId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  objectKey?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  uploadUrl?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type MessageBundleResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['MessageBundle'] = ResolversParentTypes['MessageBundle']> = {
  currency?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isActive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  messageCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  name?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  price?: Resolver<ResolversTypes['Float'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type MessageBundlesAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['MessageBundlesAnswer'] = ResolversParentTypes['MessageBundlesAnswer']> = {
  bundles?: Resolver<Maybe<Array<ResolversTypes['MessageBundle']>>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type MutationResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Mutation'] = ResolversParentTypes['Mutation']> = {
  applyToPitch?: Resolver<ResolversTypes['ApplyToPitchAnswer'], ParentType, ContextType, RequireFields<MutationApplyToPitchArgs, 'input'>>;
  artistAccountValidation?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationArtistAccountValidationArgs, 'input'>>;
  artistLogin?: Resolver<Maybe<ResolversTypes['LoginAnswer']>, ParentType, ContextType, RequireFields<MutationArtistLoginArgs, 'input'>>;
  artistSetup?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationArtistSetupArgs, 'input'>>;
  artistSignUp?: Resolver<ResolversTypes['SignUpAnswer'], ParentType, ContextType, RequireFields<MutationArtistSignUpArgs, 'input'>>;
  b2bLogin?: Resolver<Maybe<ResolversTypes['LoginAnswer']>, ParentType, ContextType, RequireFields<MutationB2bLoginArgs, 'input'>>;
  b2bSendOtp?: Resolver<ResolversTypes['OtpAnswer'], ParentType, ContextType, RequireFields<MutationB2bSendOtpArgs, 'input'>>;
  b2bSetup?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationB2bSetupArgs, 'input'>>;
  closePitch?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationClosePitchArgs, 'input'>>;
  completeApplication?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationCompleteApplicationArgs, 'input'>>;
  confirmImageUpload?: Resolver<Maybe<ResolversTypes['ConfirmedImage']>, ParentType, ContextType, RequireFields<MutationConfirmImageUploadArgs, 'input'>>;
  confirmMediaUpload?: Resolver<Maybe<ResolversTypes['ConfirmedMedia']>, ParentType, ContextType, RequireFields<MutationConfirmMediaUploadArgs, 'input'>>;
  createAlbum?: Resolver<ResolversTypes['AlbumAnswer'], ParentType, ContextType, RequireFields<MutationCreateAlbumArgs, 'input'>>;
  createChatProfileReport?: Resolver<ResolversTypes['ReportAnswer'], ParentType, ContextType, RequireFields<MutationCreateChatProfileReportArgs, 'input'>>;
  createChatReport?: Resolver<ResolversTypes['ReportAnswer'], ParentType, ContextType, RequireFields<MutationCreateChatReportArgs, 'input'>>;
  createComment?: Resolver<ResolversTypes['CreateCommentAnswer'], ParentType, ContextType, RequireFields<MutationCreateCommentArgs, 'input'>>;
  createCommentReply?: Resolver<ResolversTypes['CreateCommentReplyAnswer'], ParentType, ContextType, RequireFields<MutationCreateCommentReplyArgs, 'input'>>;
  createCompetition?: Resolver<ResolversTypes['CreateCompetitionAnswer'], ParentType, ContextType, RequireFields<MutationCreateCompetitionArgs, 'input'>>;
  createContact?: Resolver<ResolversTypes['CreateContactAnswer'], ParentType, ContextType, RequireFields<MutationCreateContactArgs, 'input'>>;
  createDonationLink?: Resolver<ResolversTypes['String'], ParentType, ContextType, RequireFields<MutationCreateDonationLinkArgs, 'artistProfileId'>>;
  createEntry?: Resolver<ResolversTypes['CreateEntryAnswer'], ParentType, ContextType, RequireFields<MutationCreateEntryArgs, 'input'>>;
  createEvent?: Resolver<ResolversTypes['EventAnswer'], ParentType, ContextType, RequireFields<MutationCreateEventArgs, 'input'>>;
  createFollowArtist?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationCreateFollowArtistArgs, 'artistProfileId' | 'fanId'>>;
  createPaymentMethodSetup?: Resolver<ResolversTypes['PaymentMethodSetup'], ParentType, ContextType>;
  createPitch?: Resolver<ResolversTypes['PitchAnswer'], ParentType, ContextType, RequireFields<MutationCreatePitchArgs, 'input'>>;
  createPledge?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationCreatePledgeArgs, 'input'>>;
  createPledgeContribution?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationCreatePledgeContributionArgs, 'input' | 'pledgeId' | 'profileId'>>;
  createPost?: Resolver<ResolversTypes['PostAnswer'], ParentType, ContextType, RequireFields<MutationCreatePostArgs, 'input'>>;
  createReport?: Resolver<ResolversTypes['ReportAnswer'], ParentType, ContextType, RequireFields<MutationCreateReportArgs, 'input'>>;
  createSong?: Resolver<ResolversTypes['SongAnswer'], ParentType, ContextType, RequireFields<MutationCreateSongArgs, 'input'>>;
  createVideo?: Resolver<ResolversTypes['VideoAnswer'], ParentType, ContextType, RequireFields<MutationCreateVideoArgs, 'input'>>;
  deleteAlbum?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationDeleteAlbumArgs, 'input'>>;
  deleteComment?: Resolver<ResolversTypes['DeleteCommentAnswer'], ParentType, ContextType, RequireFields<MutationDeleteCommentArgs, 'commentId' | 'profileId'>>;
  deleteCommentReply?: Resolver<ResolversTypes['DeleteCommentAnswer'], ParentType, ContextType, RequireFields<MutationDeleteCommentReplyArgs, 'profileId' | 'replyId'>>;
  deleteCompetition?: Resolver<ResolversTypes['CompetitionAnswer'], ParentType, ContextType, RequireFields<MutationDeleteCompetitionArgs, 'competitionId' | 'profileId'>>;
  deleteEntry?: Resolver<ResolversTypes['CompetitionAnswer'], ParentType, ContextType, RequireFields<MutationDeleteEntryArgs, 'entryId' | 'profileId'>>;
  deleteEvent?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationDeleteEventArgs, 'eventId' | 'profileId'>>;
  deletePitch?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationDeletePitchArgs, 'input'>>;
  deletePledge?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationDeletePledgeArgs, 'fanProfileId' | 'pledgeId'>>;
  deletePost?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationDeletePostArgs, 'postId' | 'profileId'>>;
  deleteSong?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationDeleteSongArgs, 'profileId' | 'songId'>>;
  deleteVideo?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationDeleteVideoArgs, 'profileId' | 'videoId'>>;
  fanLogin?: Resolver<Maybe<ResolversTypes['LoginAnswer']>, ParentType, ContextType, RequireFields<MutationFanLoginArgs, 'input'>>;
  fanSetUp?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationFanSetUpArgs, 'input'>>;
  fanSignUp?: Resolver<ResolversTypes['SignUpAnswer'], ParentType, ContextType, RequireFields<MutationFanSignUpArgs, 'input'>>;
  generateMediaUploadUrl?: Resolver<ResolversTypes['MediaUploadTarget'], ParentType, ContextType, RequireFields<MutationGenerateMediaUploadUrlArgs, 'input'>>;
  getChatAttachmentUploadUrl?: Resolver<ResolversTypes['UploadTarget'], ParentType, ContextType, RequireFields<MutationGetChatAttachmentUploadUrlArgs, 'input'>>;
  getImageUploadUrl?: Resolver<ResolversTypes['UploadTarget'], ParentType, ContextType, RequireFields<MutationGetImageUploadUrlArgs, 'input'>>;
  googleLogin?: Resolver<Maybe<ResolversTypes['LoginAnswer']>, ParentType, ContextType, RequireFields<MutationGoogleLoginArgs, 'input'>>;
  initiateDmBundlePurchase?: Resolver<ResolversTypes['DmBundlePurchase'], ParentType, ContextType, RequireFields<MutationInitiateDmBundlePurchaseArgs, 'bundleId'>>;
  initiateDonation?: Resolver<ResolversTypes['DonationCheckout'], ParentType, ContextType, RequireFields<MutationInitiateDonationArgs, 'input'>>;
  openConnectDashboard?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  otpSend?: Resolver<ResolversTypes['OtpAnswer'], ParentType, ContextType, RequireFields<MutationOtpSendArgs, 'input'>>;
  rejectApplication?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationRejectApplicationArgs, 'input'>>;
  removePaymentMethod?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType, RequireFields<MutationRemovePaymentMethodArgs, 'paymentMethodId'>>;
  requestPayout?: Resolver<ResolversTypes['PayoutRequest'], ParentType, ContextType, RequireFields<MutationRequestPayoutArgs, 'amountInCents' | 'currency'>>;
  respondToInvitation?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationRespondToInvitationArgs, 'input'>>;
  saveContent?: Resolver<ResolversTypes['SavedContentRecord'], ParentType, ContextType, RequireFields<MutationSaveContentArgs, 'contentId' | 'contentType' | 'profileId'>>;
  savePushToken?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<MutationSavePushTokenArgs, 'platform' | 'token'>>;
  sendDmMessage?: Resolver<ResolversTypes['SentDmMessage'], ParentType, ContextType, RequireFields<MutationSendDmMessageArgs, 'input' | 'messageId' | 'recipientProfileId'>>;
  sendInvitation?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationSendInvitationArgs, 'input'>>;
  setDefaultPaymentMethod?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<MutationSetDefaultPaymentMethodArgs, 'paymentMethodId'>>;
  shortlistApplication?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationShortlistApplicationArgs, 'input'>>;
  startConnectOnboarding?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  subscribeToArtist?: Resolver<ResolversTypes['SubscribeAnswer'], ParentType, ContextType, RequireFields<MutationSubscribeToArtistArgs, 'artistProfileId'>>;
  toggleEntryClap?: Resolver<ResolversTypes['ToggleEntryClapAnswer'], ParentType, ContextType, RequireFields<MutationToggleEntryClapArgs, 'input'>>;
  toggleLike?: Resolver<ResolversTypes['ToggleLikeAnswer'], ParentType, ContextType, RequireFields<MutationToggleLikeArgs, 'contentId' | 'profileId' | 'type'>>;
  unfollowArtist?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationUnfollowArtistArgs, 'artistProfileId' | 'fanId'>>;
  unsaveContent?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationUnsaveContentArgs, 'contentId' | 'contentType' | 'profileId'>>;
  unsubscribeFromArtist?: Resolver<ResolversTypes['ArtistSubscription'], ParentType, ContextType, RequireFields<MutationUnsubscribeFromArtistArgs, 'artistProfileId'>>;
  updateAlbum?: Resolver<ResolversTypes['AlbumAnswer'], ParentType, ContextType, RequireFields<MutationUpdateAlbumArgs, 'albumId' | 'input' | 'profileId'>>;
  updateArtistMessageBundles?: Resolver<ResolversTypes['MessageBundlesAnswer'], ParentType, ContextType, RequireFields<MutationUpdateArtistMessageBundlesArgs, 'input'>>;
  updateArtistSubscriptionPrice?: Resolver<ResolversTypes['SubscriptionPriceAnswer'], ParentType, ContextType, RequireFields<MutationUpdateArtistSubscriptionPriceArgs, 'input'>>;
  updateCompetition?: Resolver<ResolversTypes['CompetitionAnswer'], ParentType, ContextType, RequireFields<MutationUpdateCompetitionArgs, 'competitionId' | 'input'>>;
  updateEvent?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationUpdateEventArgs, 'eventId' | 'input'>>;
  updateNotificationStatus?: Resolver<ResolversTypes['NotificationStatus'], ParentType, ContextType, RequireFields<MutationUpdateNotificationStatusArgs, 'input'>>;
  updatePaymentMethod?: Resolver<ResolversTypes['PaymentMethod'], ParentType, ContextType, RequireFields<MutationUpdatePaymentMethodArgs, 'input'>>;
  updatePitch?: Resolver<ResolversTypes['PitchAnswer'], ParentType, ContextType, RequireFields<MutationUpdatePitchArgs, 'input'>>;
  updatePledge?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationUpdatePledgeArgs, 'fanProfileId' | 'input' | 'pledgeId'>>;
  updatePost?: Resolver<ResolversTypes['PostAnswer'], ParentType, ContextType, RequireFields<MutationUpdatePostArgs, 'input' | 'postId'>>;
  updateProfile?: Resolver<ResolversTypes['UpdateProfileAnswer'], ParentType, ContextType, RequireFields<MutationUpdateProfileArgs, 'input'>>;
  updateSong?: Resolver<ResolversTypes['SongAnswer'], ParentType, ContextType, RequireFields<MutationUpdateSongArgs, 'input' | 'songId'>>;
  updateVideo?: Resolver<ResolversTypes['VideoAnswer'], ParentType, ContextType, RequireFields<MutationUpdateVideoArgs, 'input' | 'videoId'>>;
};

export type NearbyEventResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['NearbyEvent'] = ResolversParentTypes['NearbyEvent']> = {
  address?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  coverImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  date?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  distanceKm?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  time?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type NotificationStatusResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['NotificationStatus'] = ResolversParentTypes['NotificationStatus']> = {
  isEnableNotifications?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type OtpAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['OtpAnswer'] = ResolversParentTypes['OtpAnswer']> = {
  email?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type PaymentMethodResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PaymentMethod'] = ResolversParentTypes['PaymentMethod']> = {
  brand?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  email?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  expMonth?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  expYear?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isDefault?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  last4?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type PaymentMethodSetupResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PaymentMethodSetup'] = ResolversParentTypes['PaymentMethodSetup']> = {
  checkoutSessionId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  checkoutUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type PaymentRecordResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PaymentRecord'] = ResolversParentTypes['PaymentRecord']> = {
  amountInCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistProfileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  currency?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  kind?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  paidAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  status?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  transactionId?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type PayoutBalanceResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PayoutBalance'] = ResolversParentTypes['PayoutBalance']> = {
  availableInCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  currency?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type PayoutRequestResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PayoutRequest'] = ResolversParentTypes['PayoutRequest']> = {
  amountInCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  currency?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  status?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type PitchAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PitchAnswer'] = ResolversParentTypes['PitchAnswer']> = {
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  pitchId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type PitchAnswerToQuestionResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PitchAnswerToQuestion'] = ResolversParentTypes['PitchAnswerToQuestion']> = {
  answer?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  question?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type PitchApplicationDetailsResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PitchApplicationDetails'] = ResolversParentTypes['PitchApplicationDetails']> = {
  address?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistAvatar?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  artistProfileId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  artistProfileUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistUserId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  artistUsername?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  attachments?: Resolver<Maybe<Array<ResolversTypes['String']>>, ParentType, ContextType>;
  brandImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  brandName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  honorarium?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  honorariumAmount?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  honorariumCurrency?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  invitationDeadline?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  isVerified?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  pitchId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  pitchImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  pitchName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  questions?: Resolver<Maybe<Array<ResolversTypes['PitchAnswerToQuestion']>>, ParentType, ContextType>;
  status?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  submittedAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type PitchApplicationSummaryResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PitchApplicationSummary'] = ResolversParentTypes['PitchApplicationSummary']> = {
  artistName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  artistProfileImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  pitchName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  status?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  submittedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type PitchDetailResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PitchDetail'] = ResolversParentTypes['PitchDetail']> = {
  applicationCount?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  brandFullName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  brandUsername?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  category?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  description?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  endAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  honorariumAmount?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  honorariumCurrency?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  isOwner?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  pitchCoverImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  pitchTitle?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  shortlistedApplicationCount?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type PitchQuestionResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PitchQuestion'] = ResolversParentTypes['PitchQuestion']> = {
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  question?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  required?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
};

export type PitchSummaryResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PitchSummary'] = ResolversParentTypes['PitchSummary']> = {
  brandName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  category?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  coverImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  endAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  honorariumAmount?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  honorariumCurrency?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isBookmarked?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  savedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type PlaySongItemResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PlaySongItem'] = ResolversParentTypes['PlaySongItem']> = {
  artWorkKey?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artWorkUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistPicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  counts?: Resolver<Maybe<ResolversTypes['ContentCounts']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  genreId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isBookmarked?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isrc?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  mainArtist?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  position?: Resolver<ResolversTypes['PlayPosition'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  songUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  songUrlExpiresIn?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  type?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type PlaySongItemsResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PlaySongItems'] = ResolversParentTypes['PlaySongItems']> = {
  items?: Resolver<Array<ResolversTypes['PlaySongItem']>, ParentType, ContextType>;
};

export type PlaySongListsResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PlaySongLists'] = ResolversParentTypes['PlaySongLists']> = {
  data?: Resolver<Maybe<ResolversTypes['PlaySongItems']>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type PlayVideoItemResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PlayVideoItem'] = ResolversParentTypes['PlayVideoItem']> = {
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  counts?: Resolver<Maybe<ResolversTypes['ContentCounts']>, ParentType, ContextType>;
  coverImageUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isBookmarked?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  position?: Resolver<ResolversTypes['PlayPosition'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  videoUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type PlayVideoItemsResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PlayVideoItems'] = ResolversParentTypes['PlayVideoItems']> = {
  items?: Resolver<Array<ResolversTypes['PlayVideoItem']>, ParentType, ContextType>;
};

export type PlayVideoListsResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PlayVideoLists'] = ResolversParentTypes['PlayVideoLists']> = {
  data?: Resolver<Maybe<ResolversTypes['PlayVideoItems']>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type PledgeResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Pledge'] = ResolversParentTypes['Pledge']> = {
  artistPicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistProfileId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  coverImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  currency?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  description?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  endDate?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  fanPicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  fanProfileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  fanUsername?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  location?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  pledgedAmount?: Resolver<ResolversTypes['Float'], ParentType, ContextType>;
  status?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  targetAmount?: Resolver<ResolversTypes['Float'], ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type PledgeContributorResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PledgeContributor'] = ResolversParentTypes['PledgeContributor']> = {
  avatar?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  name?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  username?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type PostResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Post'] = ResolversParentTypes['Post']> = {
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  images?: Resolver<Array<ResolversTypes['String']>, ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  text?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type PostAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PostAnswer'] = ResolversParentTypes['PostAnswer']> = {
  data?: Resolver<Maybe<ResolversTypes['Post']>, ParentType, ContextType>;
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type ProfileResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Profile'] = ResolversParentTypes['Profile']> = {
  bio?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  category?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  email?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  fullName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  genres?: Resolver<Array<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isVerified?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  link?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  locationId?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  locationName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profilePicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  username?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type PublishedEventResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['PublishedEvent'] = ResolversParentTypes['PublishedEvent']> = {
  address?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  date?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  eventDetails?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  images?: Resolver<Array<ResolversTypes['String']>, ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  latitude?: Resolver<ResolversTypes['Float'], ParentType, ContextType>;
  longitude?: Resolver<ResolversTypes['Float'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  ticketPurchaseLinks?: Resolver<Array<ResolversTypes['String']>, ParentType, ContextType>;
  time?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  venueName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type QueryResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Query'] = ResolversParentTypes['Query']> = {
  contentLikers?: Resolver<Maybe<Array<ResolversTypes['ContentLiker']>>, ParentType, ContextType, RequireFields<QueryContentLikersArgs, 'contentId' | 'type'>>;
  getAlbumById?: Resolver<Maybe<ResolversTypes['Album']>, ParentType, ContextType, RequireFields<QueryGetAlbumByIdArgs, 'albumId'>>;
  getAlbumsByArtist?: Resolver<Array<ResolversTypes['Album']>, ParentType, ContextType, RequireFields<QueryGetAlbumsByArtistArgs, 'profileId'>>;
  getArtistApplications?: Resolver<Array<ResolversTypes['ArtistApplication']>, ParentType, ContextType, RequireFields<QueryGetArtistApplicationsArgs, 'profileId'>>;
  getArtistFollowers?: Resolver<Array<ResolversTypes['ArtistFollower']>, ParentType, ContextType, RequireFields<QueryGetArtistFollowersArgs, 'profileId'>>;
  getArtistList?: Resolver<Array<ResolversTypes['ArtistSummary']>, ParentType, ContextType>;
  getArtistMessageBundles?: Resolver<ResolversTypes['MessageBundlesAnswer'], ParentType, ContextType, RequireFields<QueryGetArtistMessageBundlesArgs, 'profileId'>>;
  getArtistProfileStats?: Resolver<ResolversTypes['ArtistProfileStats'], ParentType, ContextType, RequireFields<QueryGetArtistProfileStatsArgs, 'profileId'>>;
  getArtistSubscribers?: Resolver<ResolversTypes['ArtistSubscribersAnswer'], ParentType, ContextType, RequireFields<QueryGetArtistSubscribersArgs, 'artistProfileId'>>;
  getArtistSubscriptionPrice?: Resolver<ResolversTypes['SubscriptionPriceAnswer'], ParentType, ContextType, RequireFields<QueryGetArtistSubscriptionPriceArgs, 'profileId'>>;
  getArtistsByGenre?: Resolver<Array<ResolversTypes['GenreArtist']>, ParentType, ContextType, RequireFields<QueryGetArtistsByGenreArgs, 'genreId'>>;
  getBrandPitchStats?: Resolver<Maybe<ResolversTypes['BrandPitchStats']>, ParentType, ContextType, RequireFields<QueryGetBrandPitchStatsArgs, 'b2bProfileId'>>;
  getBrandPitchesByProfileId?: Resolver<Array<ResolversTypes['PitchSummary']>, ParentType, ContextType, RequireFields<QueryGetBrandPitchesByProfileIdArgs, 'b2bProfileId'>>;
  getCommentReplies?: Resolver<Array<ResolversTypes['CommentReply']>, ParentType, ContextType, RequireFields<QueryGetCommentRepliesArgs, 'commentId'>>;
  getComments?: Resolver<Array<ResolversTypes['Comment']>, ParentType, ContextType, RequireFields<QueryGetCommentsArgs, 'contentId' | 'type'>>;
  getCompetitionDetail?: Resolver<Maybe<ResolversTypes['Competition']>, ParentType, ContextType, RequireFields<QueryGetCompetitionDetailArgs, 'competitionId'>>;
  getCompetitionEntries?: Resolver<Array<ResolversTypes['CompetitionEntry']>, ParentType, ContextType, RequireFields<QueryGetCompetitionEntriesArgs, 'competitionId'>>;
  getCompetitionEntryDetail?: Resolver<Maybe<ResolversTypes['CompetitionEntryDetail']>, ParentType, ContextType, RequireFields<QueryGetCompetitionEntryDetailArgs, 'competitionId' | 'entryId'>>;
  getCompetitionList?: Resolver<Array<ResolversTypes['CompetitionSummary']>, ParentType, ContextType, RequireFields<QueryGetCompetitionListArgs, 'profileId'>>;
  getCompetitionWinner?: Resolver<Maybe<ResolversTypes['CompetitionWinner']>, ParentType, ContextType, RequireFields<QueryGetCompetitionWinnerArgs, 'competitionId'>>;
  getCurrentCompetitions?: Resolver<Array<ResolversTypes['CurrentCompetition']>, ParentType, ContextType, Partial<QueryGetCurrentCompetitionsArgs>>;
  getDiscoverFeed?: Resolver<ResolversTypes['FeedAnswer'], ParentType, ContextType, Partial<QueryGetDiscoverFeedArgs>>;
  getDmAccess?: Resolver<ResolversTypes['DmAccess'], ParentType, ContextType, RequireFields<QueryGetDmAccessArgs, 'artistProfileId'>>;
  getEventById?: Resolver<Maybe<ResolversTypes['EventDetail']>, ParentType, ContextType, RequireFields<QueryGetEventByIdArgs, 'eventId'>>;
  getEventsByProfileId?: Resolver<Array<ResolversTypes['ArtistEvent']>, ParentType, ContextType, RequireFields<QueryGetEventsByProfileIdArgs, 'artistProfileId'>>;
  getFeed?: Resolver<ResolversTypes['FeedAnswer'], ParentType, ContextType, RequireFields<QueryGetFeedArgs, 'profileId'>>;
  getFollowedArtistList?: Resolver<Array<ResolversTypes['ArtistSummary']>, ParentType, ContextType, RequireFields<QueryGetFollowedArtistListArgs, 'profileId'>>;
  getGenres?: Resolver<Array<ResolversTypes['Genre']>, ParentType, ContextType>;
  getLibraryAlbums?: Resolver<ResolversTypes['LibraryAlbumsAnswer'], ParentType, ContextType, RequireFields<QueryGetLibraryAlbumsArgs, 'profileId'>>;
  getLibraryPitches?: Resolver<ResolversTypes['LibraryPitchesAnswer'], ParentType, ContextType, RequireFields<QueryGetLibraryPitchesArgs, 'profileId'>>;
  getLibraryPosts?: Resolver<ResolversTypes['LibraryPostsAnswer'], ParentType, ContextType, RequireFields<QueryGetLibraryPostsArgs, 'profileId'>>;
  getLibrarySongs?: Resolver<ResolversTypes['LibrarySongsAnswer'], ParentType, ContextType, RequireFields<QueryGetLibrarySongsArgs, 'profileId'>>;
  getLibraryVideos?: Resolver<ResolversTypes['LibraryVideosAnswer'], ParentType, ContextType, RequireFields<QueryGetLibraryVideosArgs, 'profileId'>>;
  getNearbyEvents?: Resolver<Array<ResolversTypes['NearbyEvent']>, ParentType, ContextType, Partial<QueryGetNearbyEventsArgs>>;
  getNotificationStatus?: Resolver<ResolversTypes['NotificationStatus'], ParentType, ContextType, RequireFields<QueryGetNotificationStatusArgs, 'profileId'>>;
  getOpenPitches?: Resolver<Array<ResolversTypes['PitchSummary']>, ParentType, ContextType, RequireFields<QueryGetOpenPitchesArgs, 'profileId'>>;
  getPitchApplicationDetails?: Resolver<Maybe<ResolversTypes['PitchApplicationDetails']>, ParentType, ContextType, RequireFields<QueryGetPitchApplicationDetailsArgs, 'applicationId'>>;
  getPitchApplications?: Resolver<Array<ResolversTypes['PitchApplicationSummary']>, ParentType, ContextType, RequireFields<QueryGetPitchApplicationsArgs, 'status'>>;
  getPitchById?: Resolver<Maybe<ResolversTypes['PitchDetail']>, ParentType, ContextType, RequireFields<QueryGetPitchByIdArgs, 'pitchId'>>;
  getPitchQuestions?: Resolver<Array<ResolversTypes['PitchQuestion']>, ParentType, ContextType, RequireFields<QueryGetPitchQuestionsArgs, 'pitchId'>>;
  getPlayAlbumLists?: Resolver<ResolversTypes['PlaySongLists'], ParentType, ContextType, RequireFields<QueryGetPlayAlbumListsArgs, 'albumId' | 'profileId' | 'songId'>>;
  getPlaySongLists?: Resolver<ResolversTypes['PlaySongLists'], ParentType, ContextType, RequireFields<QueryGetPlaySongListsArgs, 'profileId' | 'songId'>>;
  getPlayVideoLists?: Resolver<ResolversTypes['PlayVideoLists'], ParentType, ContextType, RequireFields<QueryGetPlayVideoListsArgs, 'profileId' | 'videoId'>>;
  getPledgeById?: Resolver<Maybe<ResolversTypes['Pledge']>, ParentType, ContextType, RequireFields<QueryGetPledgeByIdArgs, 'pledgeId'>>;
  getPledgeContributors?: Resolver<Array<ResolversTypes['PledgeContributor']>, ParentType, ContextType, RequireFields<QueryGetPledgeContributorsArgs, 'pledgeId'>>;
  getPledgesByFanProfileId?: Resolver<Array<ResolversTypes['Pledge']>, ParentType, ContextType, RequireFields<QueryGetPledgesByFanProfileIdArgs, 'fanProfileId'>>;
  getPostByArtistProfile?: Resolver<Array<ResolversTypes['Post']>, ParentType, ContextType, RequireFields<QueryGetPostByArtistProfileArgs, 'profileId'>>;
  getPostById?: Resolver<Maybe<ResolversTypes['Post']>, ParentType, ContextType, RequireFields<QueryGetPostByIdArgs, 'postId'>>;
  getProfile?: Resolver<ResolversTypes['Profile'], ParentType, ContextType, RequireFields<QueryGetProfileArgs, 'profileId'>>;
  getProfileStats?: Resolver<ResolversTypes['FanProfileStats'], ParentType, ContextType, RequireFields<QueryGetProfileStatsArgs, 'profileId'>>;
  getRecentReleasedAlbums?: Resolver<Array<ResolversTypes['Album']>, ParentType, ContextType, Partial<QueryGetRecentReleasedAlbumsArgs>>;
  getRecommendedVideos?: Resolver<Array<ResolversTypes['Video']>, ParentType, ContextType, Partial<QueryGetRecommendedVideosArgs>>;
  getSongsByArtist?: Resolver<Array<ResolversTypes['Song']>, ParentType, ContextType, RequireFields<QueryGetSongsByArtistArgs, 'profileId'>>;
  getTopPledges?: Resolver<Array<ResolversTypes['Pledge']>, ParentType, ContextType>;
  getTrendingArtists?: Resolver<Array<ResolversTypes['TrendingArtist']>, ParentType, ContextType, Partial<QueryGetTrendingArtistsArgs>>;
  getTrendingTracks?: Resolver<Array<ResolversTypes['Song']>, ParentType, ContextType, Partial<QueryGetTrendingTracksArgs>>;
  getUnfollowedArtistList?: Resolver<Array<ResolversTypes['ArtistSummary']>, ParentType, ContextType, RequireFields<QueryGetUnfollowedArtistListArgs, 'profileId'>>;
  getVideoById?: Resolver<Maybe<ResolversTypes['Video']>, ParentType, ContextType, RequireFields<QueryGetVideoByIdArgs, 'videoId'>>;
  getVideosByArtist?: Resolver<Array<ResolversTypes['Video']>, ParentType, ContextType, RequireFields<QueryGetVideosByArtistArgs, 'profileId'>>;
  myArtistSubscriptions?: Resolver<Array<ResolversTypes['ArtistSubscription']>, ParentType, ContextType>;
  myCommissionBps?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  myConnectStatus?: Resolver<ResolversTypes['ConnectStatus'], ParentType, ContextType>;
  myLibraryCounts?: Resolver<ResolversTypes['LibraryCountsAnswer'], ParentType, ContextType, RequireFields<QueryMyLibraryCountsArgs, 'profileId'>>;
  myPayoutBalance?: Resolver<Array<ResolversTypes['PayoutBalance']>, ParentType, ContextType>;
  myPayoutRequests?: Resolver<Array<ResolversTypes['PayoutRequest']>, ParentType, ContextType>;
  paymentHistory?: Resolver<Array<ResolversTypes['PaymentRecord']>, ParentType, ContextType, Partial<QueryPaymentHistoryArgs>>;
  paymentMethods?: Resolver<Array<ResolversTypes['PaymentMethod']>, ParentType, ContextType>;
  search?: Resolver<Maybe<ResolversTypes['SearchAnswer']>, ParentType, ContextType, RequireFields<QuerySearchArgs, 'input'>>;
};

export type ReportAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ReportAnswer'] = ResolversParentTypes['ReportAnswer']> = {
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type SavedContentRecordResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['SavedContentRecord'] = ResolversParentTypes['SavedContentRecord']> = {
  contentId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  contentType?: Resolver<ResolversTypes['SavedContentType'], ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type SavedSongResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['SavedSong'] = ResolversParentTypes['SavedSong']> = {
  artWorkKey?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artWorkUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  genreId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isrc?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  mainArtist?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  mediaId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type SearchAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['SearchAnswer'] = ResolversParentTypes['SearchAnswer']> = {
  albums?: Resolver<Array<ResolversTypes['Album']>, ParentType, ContextType>;
  artists?: Resolver<Array<ResolversTypes['FoundArtist']>, ParentType, ContextType>;
  events?: Resolver<Array<ResolversTypes['ArtistEvent']>, ParentType, ContextType>;
  posts?: Resolver<Array<ResolversTypes['FoundPost']>, ParentType, ContextType>;
  songs?: Resolver<Array<ResolversTypes['Song']>, ParentType, ContextType>;
  videos?: Resolver<Array<ResolversTypes['Video']>, ParentType, ContextType>;
};

export type SentDmMessageResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['SentDmMessage'] = ResolversParentTypes['SentDmMessage']> = {
  messageId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  remainingCredits?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type SessionTokensResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['SessionTokens'] = ResolversParentTypes['SessionTokens']> = {
  accessToken?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  refreshToken?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type SignUpAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['SignUpAnswer'] = ResolversParentTypes['SignUpAnswer']> = {
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  profileId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type SongResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Song'] = ResolversParentTypes['Song']> = {
  artWorkKey?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artWorkUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistUsername?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  duration?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  genreId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isTrending?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isrc?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  mainArtist?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  mediaId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  songUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  songUrlExpiresIn?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type SongAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['SongAnswer'] = ResolversParentTypes['SongAnswer']> = {
  data?: Resolver<Maybe<ResolversTypes['SavedSong']>, ParentType, ContextType>;
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type SubscribeAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['SubscribeAnswer'] = ResolversParentTypes['SubscribeAnswer']> = {
  artistProfileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  cancelAtPeriodEnd?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  clientSecret?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  hasAccess?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  id?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  invoiceUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  isFree?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPaid?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  paidThrough?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  periodEnd?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  periodStart?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  status?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type SubscriptionPriceResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['SubscriptionPrice'] = ResolversParentTypes['SubscriptionPrice']> = {
  amount?: Resolver<ResolversTypes['Float'], ParentType, ContextType>;
  createdAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  currency?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isActive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type SubscriptionPriceAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['SubscriptionPriceAnswer'] = ResolversParentTypes['SubscriptionPriceAnswer']> = {
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  subscriptionPrice?: Resolver<Maybe<ResolversTypes['SubscriptionPrice']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type ToggleEntryClapAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ToggleEntryClapAnswer'] = ResolversParentTypes['ToggleEntryClapAnswer']> = {
  data?: Resolver<Maybe<ResolversTypes['EntryClap']>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  statusCode?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type ToggleLikeAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ToggleLikeAnswer'] = ResolversParentTypes['ToggleLikeAnswer']> = {
  count?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  liked?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type TrendingArtistResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['TrendingArtist'] = ResolversParentTypes['TrendingArtist']> = {
  fullName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isTrending?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  profilePictureUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  username?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type UpdateProfileAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['UpdateProfileAnswer'] = ResolversParentTypes['UpdateProfileAnswer']> = {
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  profile?: Resolver<Maybe<ResolversTypes['Profile']>, ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type UploadTargetResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['UploadTarget'] = ResolversParentTypes['UploadTarget']> = {
  key?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  publicUrl?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  uploadUrl?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type VideoResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Video'] = ResolversParentTypes['Video']> = {
  artistAvatar?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  artistName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  coverImageKey?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  coverImageUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  description?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  isExclusive?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isPublished?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  mediaId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  title?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  updatedAt?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  videoUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  videoUrlExpiresIn?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type VideoAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['VideoAnswer'] = ResolversParentTypes['VideoAnswer']> = {
  data?: Resolver<Maybe<ResolversTypes['Video']>, ParentType, ContextType>;
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  success?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type Resolvers<ContextType = RequestContext> = {
  AccountUser?: AccountUserResolvers<ContextType>;
  Album?: AlbumResolvers<ContextType>;
  AlbumAnswer?: AlbumAnswerResolvers<ContextType>;
  AlbumSong?: AlbumSongResolvers<ContextType>;
  Answer?: AnswerResolvers<ContextType>;
  ApplyToPitchAnswer?: ApplyToPitchAnswerResolvers<ContextType>;
  ArtistApplication?: ArtistApplicationResolvers<ContextType>;
  ArtistEvent?: ArtistEventResolvers<ContextType>;
  ArtistFollower?: ArtistFollowerResolvers<ContextType>;
  ArtistProfileStats?: ArtistProfileStatsResolvers<ContextType>;
  ArtistSubscriber?: ArtistSubscriberResolvers<ContextType>;
  ArtistSubscribersAnswer?: ArtistSubscribersAnswerResolvers<ContextType>;
  ArtistSubscription?: ArtistSubscriptionResolvers<ContextType>;
  ArtistSummary?: ArtistSummaryResolvers<ContextType>;
  BrandPitchStats?: BrandPitchStatsResolvers<ContextType>;
  Comment?: CommentResolvers<ContextType>;
  CommentReply?: CommentReplyResolvers<ContextType>;
  Competition?: CompetitionResolvers<ContextType>;
  CompetitionAnswer?: CompetitionAnswerResolvers<ContextType>;
  CompetitionEntrant?: CompetitionEntrantResolvers<ContextType>;
  CompetitionEntry?: CompetitionEntryResolvers<ContextType>;
  CompetitionEntryDetail?: CompetitionEntryDetailResolvers<ContextType>;
  CompetitionParticipant?: CompetitionParticipantResolvers<ContextType>;
  CompetitionSummary?: CompetitionSummaryResolvers<ContextType>;
  CompetitionWinner?: CompetitionWinnerResolvers<ContextType>;
  ConfirmedImage?: ConfirmedImageResolvers<ContextType>;
  ConfirmedMedia?: ConfirmedMediaResolvers<ContextType>;
  ConnectStatus?: ConnectStatusResolvers<ContextType>;
  Contact?: ContactResolvers<ContextType>;
  ContentCounts?: ContentCountsResolvers<ContextType>;
  ContentLiker?: ContentLikerResolvers<ContextType>;
  CreateCommentAnswer?: CreateCommentAnswerResolvers<ContextType>;
  CreateCommentReplyAnswer?: CreateCommentReplyAnswerResolvers<ContextType>;
  CreateCompetitionAnswer?: CreateCompetitionAnswerResolvers<ContextType>;
  CreateContactAnswer?: CreateContactAnswerResolvers<ContextType>;
  CreateEntryAnswer?: CreateEntryAnswerResolvers<ContextType>;
  CreatedComment?: CreatedCommentResolvers<ContextType>;
  CreatedEntry?: CreatedEntryResolvers<ContextType>;
  CurrentCompetition?: CurrentCompetitionResolvers<ContextType>;
  DeleteCommentAnswer?: DeleteCommentAnswerResolvers<ContextType>;
  DmAccess?: DmAccessResolvers<ContextType>;
  DmBundle?: DmBundleResolvers<ContextType>;
  DmBundlePurchase?: DmBundlePurchaseResolvers<ContextType>;
  DonationCheckout?: DonationCheckoutResolvers<ContextType>;
  EntryClap?: EntryClapResolvers<ContextType>;
  EventAnswer?: EventAnswerResolvers<ContextType>;
  EventDetail?: EventDetailResolvers<ContextType>;
  FanProfileStats?: FanProfileStatsResolvers<ContextType>;
  FeedAlbum?: FeedAlbumResolvers<ContextType>;
  FeedAnswer?: FeedAnswerResolvers<ContextType>;
  FeedCompetition?: FeedCompetitionResolvers<ContextType>;
  FeedEvent?: FeedEventResolvers<ContextType>;
  FeedItem?: FeedItemResolvers<ContextType>;
  FeedItemPage?: FeedItemPageResolvers<ContextType>;
  FeedPagination?: FeedPaginationResolvers<ContextType>;
  FeedPost?: FeedPostResolvers<ContextType>;
  FeedSong?: FeedSongResolvers<ContextType>;
  FeedVideo?: FeedVideoResolvers<ContextType>;
  FoundArtist?: FoundArtistResolvers<ContextType>;
  FoundPost?: FoundPostResolvers<ContextType>;
  Genre?: GenreResolvers<ContextType>;
  GenreArtist?: GenreArtistResolvers<ContextType>;
  LibraryAlbum?: LibraryAlbumResolvers<ContextType>;
  LibraryAlbumsAnswer?: LibraryAlbumsAnswerResolvers<ContextType>;
  LibraryCounts?: LibraryCountsResolvers<ContextType>;
  LibraryCountsAnswer?: LibraryCountsAnswerResolvers<ContextType>;
  LibraryPitchesAnswer?: LibraryPitchesAnswerResolvers<ContextType>;
  LibraryPost?: LibraryPostResolvers<ContextType>;
  LibraryPostsAnswer?: LibraryPostsAnswerResolvers<ContextType>;
  LibrarySong?: LibrarySongResolvers<ContextType>;
  LibrarySongsAnswer?: LibrarySongsAnswerResolvers<ContextType>;
  LibraryVideo?: LibraryVideoResolvers<ContextType>;
  LibraryVideosAnswer?: LibraryVideosAnswerResolvers<ContextType>;
  LoginAnswer?: LoginAnswerResolvers<ContextType>;
  MediaUploadTarget?: MediaUploadTargetResolvers<ContextType>;
  MessageBundle?: MessageBundleResolvers<ContextType>;
  MessageBundlesAnswer?: MessageBundlesAnswerResolvers<ContextType>;
  Mutation?: MutationResolvers<ContextType>;
  NearbyEvent?: NearbyEventResolvers<ContextType>;
  NotificationStatus?: NotificationStatusResolvers<ContextType>;
  OtpAnswer?: OtpAnswerResolvers<ContextType>;
  PaymentMethod?: PaymentMethodResolvers<ContextType>;
  PaymentMethodSetup?: PaymentMethodSetupResolvers<ContextType>;
  PaymentRecord?: PaymentRecordResolvers<ContextType>;
  PayoutBalance?: PayoutBalanceResolvers<ContextType>;
  PayoutRequest?: PayoutRequestResolvers<ContextType>;
  PitchAnswer?: PitchAnswerResolvers<ContextType>;
  PitchAnswerToQuestion?: PitchAnswerToQuestionResolvers<ContextType>;
  PitchApplicationDetails?: PitchApplicationDetailsResolvers<ContextType>;
  PitchApplicationSummary?: PitchApplicationSummaryResolvers<ContextType>;
  PitchDetail?: PitchDetailResolvers<ContextType>;
  PitchQuestion?: PitchQuestionResolvers<ContextType>;
  PitchSummary?: PitchSummaryResolvers<ContextType>;
  PlaySongItem?: PlaySongItemResolvers<ContextType>;
  PlaySongItems?: PlaySongItemsResolvers<ContextType>;
  PlaySongLists?: PlaySongListsResolvers<ContextType>;
  PlayVideoItem?: PlayVideoItemResolvers<ContextType>;
  PlayVideoItems?: PlayVideoItemsResolvers<ContextType>;
  PlayVideoLists?: PlayVideoListsResolvers<ContextType>;
  Pledge?: PledgeResolvers<ContextType>;
  PledgeContributor?: PledgeContributorResolvers<ContextType>;
  Post?: PostResolvers<ContextType>;
  PostAnswer?: PostAnswerResolvers<ContextType>;
  Profile?: ProfileResolvers<ContextType>;
  PublishedEvent?: PublishedEventResolvers<ContextType>;
  Query?: QueryResolvers<ContextType>;
  ReportAnswer?: ReportAnswerResolvers<ContextType>;
  SavedContentRecord?: SavedContentRecordResolvers<ContextType>;
  SavedSong?: SavedSongResolvers<ContextType>;
  SearchAnswer?: SearchAnswerResolvers<ContextType>;
  SentDmMessage?: SentDmMessageResolvers<ContextType>;
  SessionTokens?: SessionTokensResolvers<ContextType>;
  SignUpAnswer?: SignUpAnswerResolvers<ContextType>;
  Song?: SongResolvers<ContextType>;
  SongAnswer?: SongAnswerResolvers<ContextType>;
  SubscribeAnswer?: SubscribeAnswerResolvers<ContextType>;
  SubscriptionPrice?: SubscriptionPriceResolvers<ContextType>;
  SubscriptionPriceAnswer?: SubscriptionPriceAnswerResolvers<ContextType>;
  ToggleEntryClapAnswer?: ToggleEntryClapAnswerResolvers<ContextType>;
  ToggleLikeAnswer?: ToggleLikeAnswerResolvers<ContextType>;
  TrendingArtist?: TrendingArtistResolvers<ContextType>;
  UpdateProfileAnswer?: UpdateProfileAnswerResolvers<ContextType>;
  UploadTarget?: UploadTargetResolvers<ContextType>;
  Video?: VideoResolvers<ContextType>;
  VideoAnswer?: VideoAnswerResolvers<ContextType>;
};

export type DirectiveResolvers<ContextType = RequestContext> = {
  shared?: SharedDirectiveResolver<any, any, ContextType>;
};
