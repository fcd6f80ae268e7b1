/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type ApiApplicationActionInput = {
  applicationId: string;
  pitchId: string;
};

/** Opportunities are invitations, history is what has come to an end. */
export type ApiApplicationFilter =
  | 'active'
  | 'history'
  | 'opportunities';

export type ApiApplyToPitchInput = {
  answers: Array<ApiOwnPitchAnswerInput>;
  attachmentKeys?: Array<string> | undefined;
  pitchId: string;
  profileId: string;
};

export type ApiArtistAccountValidationInput = {
  phone_number: string;
  profileId: string;
  verification_links: Array<string>;
};

export type ApiArtistLoginInput = {
  email: string;
  otp: string;
};

export type ApiArtistSetupInput = {
  bio?: string | undefined;
  bundles?: Array<ApiOwnMessageBundleSetupInput> | undefined;
  genreIds?: Array<string> | undefined;
  link?: string | undefined;
  /** Unused: fans can write while one of the bundles is active. */
  messagesEnabled?: boolean | undefined;
  profileId: string;
  profileUrl?: string | undefined;
  subscriptionAmount?: number | undefined;
};

export type ApiArtistSignUpInput = {
  /** Unused: the address is the one that the caller signed in with. */
  email?: string | undefined;
  latitude?: number | undefined;
  location: string;
  longitude?: number | undefined;
  stageName: string;
  username: string;
};

export type ApiB2bLoginInput = {
  email: string;
  otp: string;
};

export type ApiB2bSetupInput = {
  bio?: string | undefined;
  genreIds?: Array<string> | undefined;
  link?: string | undefined;
  notificationsEnabled?: boolean | undefined;
  profileId: string;
  profileUrl?: string | undefined;
};

/** A pitch is active until its endAt, or until it is closed. */
export type ApiBrandPitchFilter =
  | 'ACTIVE'
  | 'PAST';

export type ApiChatAttachmentUploadUrlInput = {
  filename: string;
  mimeType: string;
};

export type ApiChatProfileReportInput = {
  conversationId: string;
  reason: Array<string>;
  reportedProfileId: string;
};

export type ApiChatReportInput = {
  conversationId: string;
  messageId: string;
  messageSenderId: string;
  messageText?: string | undefined;
  reason: Array<string>;
};

/** SONG is also a track of an album. */
export type ApiCommentContentType =
  | 'ALBUM'
  | 'COMPETITION'
  | 'ENTRY'
  | 'EVENT'
  | 'POST'
  | 'SONG'
  | 'VIDEO';

export type ApiConfirmImageUploadInput = {
  isPublic?: boolean | undefined;
  key: string;
};

export type ApiConfirmMediaUploadInput = {
  /** What the store answered to the PUT. Apps that can't read it send a text that begins with uploaded-. */
  etag: string;
  mediaId: string;
};

export type ApiCreateAlbumInput = {
  artworkKey?: string | undefined;
  description?: string | undefined;
  genreId: string;
  isExclusive?: boolean | undefined;
  isPublished?: boolean | undefined;
  mainArtists?: string | undefined;
  profileId: string;
  title: string;
  tracks: Array<ApiOwnAlbumTrackInput>;
};

export type ApiCreateCommentInput = {
  contentId: string;
  profileId: string;
  text: string;
  type: ApiCommentContentType;
};

export type ApiCreateCommentReplyInput = {
  /** The comment that is answered: an answer to a reply belongs to the same comment. */
  commentId: string;
  profileId: string;
  text: string;
};

export type ApiCreateCompetitionInput = {
  audioKey?: string | undefined;
  description: string;
  endDate: string;
  entryMethods: Array<ApiOwnEntryMethod>;
  /** The same picture in the shape of the feed's cards. */
  feedImageKey?: string | undefined;
  /** The cover. Keys are those of uploaded files. */
  imageKey?: string | undefined;
  isExclusive?: boolean | undefined;
  profileId: string;
  shortInfo: string;
  startDate: string;
  /** PUBLISHED, or a draft. */
  status?: string | undefined;
  title: string;
  videoKey?: string | undefined;
};

export type ApiCreateContactInput = {
  profileId: string;
  text: string;
};

export type ApiCreateEntryInput = {
  audioKey?: string | undefined;
  competitionId: string;
  /** Exactly one of the three. */
  imageKey?: string | undefined;
  profileId: string;
  videoKey?: string | undefined;
};

export type ApiCreateEventInput = {
  address: string;
  date: string;
  eventDetails?: string | undefined;
  feedImageKey?: string | undefined;
  /** Of uploaded pictures. */
  imageKey?: string | undefined;
  isExclusive?: boolean | undefined;
  latitude?: number | undefined;
  longitude?: number | undefined;
  profileId: string;
  /** None is an empty list. */
  ticketPurchaseLinks: Array<string>;
  time: string;
  title: string;
  venueName: string;
};

export type ApiCreatePitchInput = {
  b2bProfileId: string;
  category: string;
  coverImageKey?: string | undefined;
  description: string;
  endAt: string;
  honorariumAmount?: number | undefined;
  questions?: Array<ApiOwnPitchQuestionInput> | undefined;
  title: string;
};

export type ApiCreatePledgeContributionInput = {
  amount: number;
};

export type ApiCreatePledgeInput = {
  artistProfileId?: string | undefined;
  description: string;
  endDate: string;
  fanProfileId: string;
  imageKey?: string | undefined;
  location?: string | undefined;
  targetAmount: number;
  title: string;
};

export type ApiCreatePostInput = {
  /** Of uploaded pictures, in order. */
  imageKeys?: Array<string> | undefined;
  isExclusive?: boolean | undefined;
  profileId: string;
  /** May be empty. */
  text: string;
};

export type ApiCreateSongInput = {
  /** Of an uploaded picture. */
  artWorkKey?: string | undefined;
  genreId: string;
  isExclusive?: boolean | undefined;
  isPublished?: boolean | undefined;
  isrc?: string | undefined;
  mainArtist: string;
  mediaId: string;
  profileId: string;
  title: string;
};

export type ApiCreateVideoInput = {
  coverImageKey?: string | undefined;
  description?: string | undefined;
  isExclusive?: boolean | undefined;
  isPublished?: boolean | undefined;
  /** Of an uploaded video. */
  mediaId: string;
  profileId: string;
  title: string;
};

export type ApiDeleteAlbumInput = {
  albumId: string;
  profileId: string;
};

export type ApiDmMessageInput = {
  media?: ApiOwnDmMediaInput | undefined;
  /** The message of the same conversation that this one answers. */
  replyToId?: string | undefined;
  text?: string | undefined;
};

export type ApiFanLoginInput = {
  email: string;
  otp: string;
};

export type ApiFanSetUpInput = {
  genreids?: Array<string> | undefined;
  isEnableNotifications?: boolean | undefined;
  profileId: string;
};

export type ApiGoogleLoginInput = {
  idToken: string;
  userType?: string | undefined;
};

export type ApiImageUploadUrlInput = {
  filename: string;
  isPublic?: boolean | undefined;
  mimeType: string;
};

export type ApiInitiateDonationInput = {
  amountInCents: number;
  artistProfileId: string;
};

/** SONG is also a track of an album. */
export type ApiLikeContentType =
  | 'ALBUM'
  | 'COMPETITION'
  | 'ENTRY'
  | 'EVENT'
  | 'POST'
  | 'SONG'
  | 'VIDEO';

export type ApiMediaUploadUrlInput = {
  /** The caller's profile that the medium is for. */
  artistId: string;
  /** Bytes. */
  fileSize?: number | undefined;
  filename: string;
  mimeType: string;
  type: ApiOwnMediaType;
  visibility?: ApiOwnMediaVisibility | undefined;
};

export type ApiMessageBundleInput = {
  /** Left out of a new one. */
  id?: string | undefined;
  isActive: boolean;
  messageCount: number;
  name: string;
  price: number;
};

export type ApiOtpInput = {
  email: string;
  /** What the person says they are. The sign-in that follows decides. */
  expectedRole?: string | undefined;
};

export type ApiOwnAlbumTrackInput = {
  /** Of a track that the album has. One without is new. */
  id?: string | undefined;
  isExclusive?: boolean | undefined;
  isPublished?: boolean | undefined;
  isrc?: string | undefined;
  mediaId: string;
  title: string;
};

export type ApiOwnDmMediaInput = {
  /** Seconds. */
  duration?: number | undefined;
  /** Of a gallery, in order. */
  images?: Array<string> | undefined;
  type: ApiOwnDmMediaType;
  /** Of a file in our store; of a gallery's first picture. */
  url: string;
};

export type ApiOwnDmMediaType =
  | 'audio'
  | 'gallery'
  | 'image'
  | 'post'
  | 'video';

export type ApiOwnEntryMethod =
  | 'AUDIO'
  | 'PHOTO'
  | 'VIDEO';

export type ApiOwnInvitationResponse =
  | 'ACCEPT'
  | 'DECLINE';

export type ApiOwnLocationInput = {
  latitude?: number | undefined;
  longitude?: number | undefined;
  name: string;
};

export type ApiOwnMediaType =
  | 'AUDIO'
  | 'VIDEO';

export type ApiOwnMediaVisibility =
  | 'PRIVATE'
  | 'PUBLIC'
  | 'SUBSCRIBERS';

export type ApiOwnMessageBundleSetupInput = {
  messageCount: number;
  name: string;
  price: number;
};

export type ApiOwnPitchAnswerInput = {
  answer: string;
  questionId: string;
};

export type ApiOwnPitchQuestionInput = {
  /** Of a question that the pitch has already. */
  id?: string | undefined;
  question: string;
  required: boolean;
};

/** Where a song or a video lies in a window of those that play. */
export type ApiOwnPlayPosition =
  | 'current'
  | 'next'
  | 'previous';

/** POST is also a comment, a reply or a person's profile. */
export type ApiOwnReportContentType =
  | 'ALBUM'
  | 'COMPETITION'
  | 'EVENT'
  | 'POST'
  | 'SONG'
  | 'VIDEO';

export type ApiPitchActionInput = {
  pitchId: string;
};

export type ApiReportInput = {
  contentId: string;
  contentType: ApiOwnReportContentType;
  reason: Array<string>;
};

export type ApiRespondToInvitationInput = {
  applicationId: string;
  profileId: string;
  response: ApiOwnInvitationResponse;
};

/** POST is also an event, SONG also a track of an album. */
export type ApiSavedContentType =
  | 'ALBUM'
  | 'PITCH'
  | 'PLEDGE'
  | 'POST'
  | 'SONG'
  | 'VIDEO';

export type ApiSearchInput = {
  /** Of each kind. */
  limit?: number | undefined;
  query: string;
};

export type ApiSendInvitationInput = {
  applicationId: string;
  invitationDeadline: string;
  pitchId: string;
};

export type ApiSignUpInput = {
  /** Unused: the address is the one that the caller signed in with. */
  email?: string | undefined;
  latitude?: number | undefined;
  location: string;
  longitude?: number | undefined;
  username: string;
};

export type ApiToggleEntryClapInput = {
  entryId: string;
  profileId: string;
};

export type ApiUpdateAlbumInput = {
  artworkKey?: string | undefined;
  description?: string | undefined;
  genreId?: string | undefined;
  isExclusive?: boolean | undefined;
  isPublished?: boolean | undefined;
  mainArtists?: string | undefined;
  title?: string | undefined;
  tracks?: Array<ApiOwnAlbumTrackInput> | undefined;
};

export type ApiUpdateArtistMessageBundlesInput = {
  bundles: Array<ApiMessageBundleInput>;
  profileId: string;
};

export type ApiUpdateArtistSubscriptionPriceInput = {
  amount: number;
  currency?: string | undefined;
  profileId: string;
};

export type ApiUpdateCompetitionInput = {
  audioKey?: string | undefined;
  description?: string | undefined;
  endDate?: string | undefined;
  entryMethods?: Array<ApiOwnEntryMethod> | undefined;
  feedImageKey?: string | undefined;
  imageKey?: string | undefined;
  isExclusive?: boolean | undefined;
  profileId: string;
  shortInfo?: string | undefined;
  startDate?: string | undefined;
  title?: string | undefined;
  videoKey?: string | undefined;
};

export type ApiUpdateEventInput = {
  address?: string | undefined;
  date?: string | undefined;
  eventDetails?: string | undefined;
  feedImageKey?: string | undefined;
  imageKey?: string | undefined;
  isExclusive?: boolean | undefined;
  latitude?: number | undefined;
  longitude?: number | undefined;
  profileId: string;
  ticketPurchaseLinks?: Array<string> | undefined;
  time?: string | undefined;
  title?: string | undefined;
  venueName?: string | undefined;
};

export type ApiUpdateNotificationStatusInput = {
  isEnableNotifications: boolean;
  profileId: string;
};

export type ApiUpdatePaymentMethodInput = {
  email?: string | undefined;
  name?: string | undefined;
  paymentMethodId: string;
};

/** The whole pitch: what is missing is none. Only the cover and the deadline then stay as they were. */
export type ApiUpdatePitchInput = {
  category: string;
  coverImageKey?: string | undefined;
  description: string;
  endAt?: string | undefined;
  honorariumAmount?: number | undefined;
  pitchId: string;
  questions?: Array<ApiOwnPitchQuestionInput> | undefined;
  title: string;
};

export type ApiUpdatePledgeInput = {
  artistProfileId?: string | undefined;
  description: string;
  endDate: string;
  imageKey?: string | undefined;
  location?: string | undefined;
  targetAmount: number;
  title: string;
};

export type ApiUpdatePostInput = {
  /** All that the post has from now on. */
  imageKeys?: Array<string> | undefined;
  isExclusive?: boolean | undefined;
  isPublished?: boolean | undefined;
  profileId: string;
  text?: string | undefined;
};

export type ApiUpdateProfileInput = {
  bio?: string | undefined;
  fullName?: string | undefined;
  /** Ids, not names. */
  genres?: Array<string> | undefined;
  link?: string | undefined;
  location?: ApiOwnLocationInput | undefined;
  profileId: string;
  profileUrl?: string | undefined;
  username?: string | undefined;
};

export type ApiUpdateSongInput = {
  artWorkKey?: string | undefined;
  genreId?: string | undefined;
  isExclusive?: boolean | undefined;
  isPublished?: boolean | undefined;
  isrc?: string | undefined;
  mainArtist?: string | undefined;
  profileId: string;
  title?: string | undefined;
};

export type ApiUpdateVideoInput = {
  coverImageKey?: string | undefined;
  description?: string | undefined;
  isExclusive?: boolean | undefined;
  isPublished?: boolean | undefined;
  profileId: string;
  title?: string | undefined;
};

export type ApiSendOtpMutationVariables = Exact<{
  input: ApiOtpInput;
}>;


export type ApiSendOtpMutation = { otpSend: { success: boolean | null, message: string, email: string } };

export type ApiB2bSendOtpMutationVariables = Exact<{
  input: ApiOtpInput;
}>;


export type ApiB2bSendOtpMutation = { b2bSendOtp: { success: boolean | null, message: string, email: string } };

export type ApiFanLoginMutationVariables = Exact<{
  input: ApiFanLoginInput;
}>;


export type ApiFanLoginMutation = { fanLogin: { isNewUser: boolean, user: { id: string, email: string, role: string, profileId: string | null } | null, tokens: { accessToken: string, refreshToken: string } | null } | null };

export type ApiB2bLoginMutationVariables = Exact<{
  input: ApiB2bLoginInput;
}>;


export type ApiB2bLoginMutation = { b2bLogin: { isNewUser: boolean, isSetup: boolean, user: { id: string, email: string, role: string, profileId: string | null } | null, tokens: { accessToken: string, refreshToken: string } | null } | null };

export type ApiArtistLoginMutationVariables = Exact<{
  input: ApiArtistLoginInput;
}>;


export type ApiArtistLoginMutation = { artistLogin: { isNewUser: boolean, isSignUp: boolean, isAccountValidation: boolean, isSetup: boolean, isVerified: boolean, user: { id: string, email: string, role: string, profileId: string | null } | null, tokens: { accessToken: string, refreshToken: string } | null } | null };

export type ApiGoogleLoginMutationVariables = Exact<{
  input: ApiGoogleLoginInput;
}>;


export type ApiGoogleLoginMutation = { googleLogin: { isNewUser: boolean, isSignUp: boolean, isAccountValidation: boolean, isSetup: boolean, isVerified: boolean, user: { id: string, email: string, role: string, profileId: string | null } | null, tokens: { accessToken: string, refreshToken: string } | null } | null };

export type ApiFanSignUpMutationVariables = Exact<{
  input: ApiSignUpInput;
}>;


export type ApiFanSignUpMutation = { fanSignUp: { success: boolean | null, message: string, profileId: string | null } };

export type ApiArtistSignUpMutationVariables = Exact<{
  input: ApiArtistSignUpInput;
}>;


export type ApiArtistSignUpMutation = { artistSignUp: { success: boolean | null, message: string, profileId: string | null } };

export type ApiFanSetUpMutationVariables = Exact<{
  input: ApiFanSetUpInput;
}>;


export type ApiFanSetUpMutation = { fanSetUp: { success: boolean | null, message: string } };

export type ApiArtistSetupMutationVariables = Exact<{
  input: ApiArtistSetupInput;
}>;


export type ApiArtistSetupMutation = { artistSetup: { success: boolean | null, message: string } };

export type ApiB2bSetupMutationVariables = Exact<{
  input: ApiB2bSetupInput;
}>;


export type ApiB2bSetupMutation = { b2bSetup: { success: boolean | null, message: string } };

export type ApiArtistAccountValidationMutationVariables = Exact<{
  input: ApiArtistAccountValidationInput;
}>;


export type ApiArtistAccountValidationMutation = { artistAccountValidation: { success: boolean | null, message: string } };

export type ApiGetGenresQueryVariables = Exact<{ [key: string]: never; }>;


export type ApiGetGenresQuery = { getGenres: Array<{ id: string, name: string, imageUrl: string | null }> };

export type ApiCreateContactMutationVariables = Exact<{
  input: ApiCreateContactInput;
}>;


export type ApiCreateContactMutation = { createContact: { success: boolean | null, message: string | null, contact: { id: string, profileId: string, userId: string, text: string, status: string, createdAt: string, updatedAt: string } | null } };

export type ApiGetAlbumsByArtistQueryVariables = Exact<{
  profileId: string;
  userId?: string | undefined;
}>;


export type ApiGetAlbumsByArtistQuery = { getAlbumsByArtist: Array<{ id: string, artistId: string, profileId: string, title: string, description: string | null, artworkKey: string | null, artWorkUrl: string | null, mainArtists: string | null, genreId: string, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null }> };

export type ApiGetAlbumByIdQueryVariables = Exact<{
  albumId: string;
  userId?: string | undefined;
}>;


export type ApiGetAlbumByIdQuery = { getAlbumById: { id: string, artistId: string, profileId: string, title: string, description: string | null, artworkKey: string | null, artWorkUrl: string | null, mainArtists: string | null, genreId: string, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null, albumSongs: Array<{ id: string, albumId: string, title: string, mediaId: string, isrc: string | null, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null, songUrl: string | null, songUrlExpiresIn: number | null }> | null } | null };

export type ApiDeleteAlbumMutationVariables = Exact<{
  input: ApiDeleteAlbumInput;
}>;


export type ApiDeleteAlbumMutation = { deleteAlbum: { success: boolean | null, message: string } };

export type ApiCreateAlbumMutationVariables = Exact<{
  input: ApiCreateAlbumInput;
}>;


export type ApiCreateAlbumMutation = { createAlbum: { success: boolean | null, message: string, data: { id: string, artistId: string, profileId: string, title: string, description: string | null, artworkKey: string | null, artWorkUrl: string | null, mainArtists: string | null, genreId: string, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null } | null } };

export type ApiUpdateAlbumMutationVariables = Exact<{
  albumId: string;
  profileId: string;
  input: ApiUpdateAlbumInput;
}>;


export type ApiUpdateAlbumMutation = { updateAlbum: { success: boolean | null, message: string, data: { id: string, artistId: string, profileId: string, title: string, description: string | null, artworkKey: string | null, artWorkUrl: string | null, mainArtists: string | null, genreId: string, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null } | null } };

export type ApiDeleteCompetitionMutationVariables = Exact<{
  competitionId: string;
  profileId: string;
}>;


export type ApiDeleteCompetitionMutation = { deleteCompetition: { success: boolean | null, message: string | null } };

export type ApiGetEventsByProfileIdQueryVariables = Exact<{
  artistProfileId: string;
}>;


export type ApiGetEventsByProfileIdQuery = { getEventsByProfileId: Array<{ id: string, title: string, address: string | null, date: string, time: string | null, isExclusive: boolean, coverImage: string | null }> };

export type ApiGetNearbyEventsQueryVariables = Exact<{
  latitude?: number | undefined;
  longitude?: number | undefined;
  radiusKm?: number | undefined;
  limit?: number | undefined;
}>;


export type ApiGetNearbyEventsQuery = { getNearbyEvents: Array<{ id: string, title: string, artistName: string | null, address: string | null, distanceKm: number | null, date: string, time: string | null, isExclusive: boolean, coverImage: string | null }> };

export type ApiGetEventByIdQueryVariables = Exact<{
  eventId: string;
}>;


export type ApiGetEventByIdQuery = { getEventById: { id: string, profileId: string, title: string, ticketPurchaseLinks: Array<string>, date: string, time: string | null, address: string | null, venueName: string | null, eventDetails: string | null, artistName: string | null, artistPicture: string | null, coverImage: string | null } | null };

export type ApiCreateEventMutationVariables = Exact<{
  input: ApiCreateEventInput;
}>;


export type ApiCreateEventMutation = { createEvent: { success: boolean | null, message: string, data: { id: string, userId: string, profileId: string, title: string, date: string, time: string, venueName: string, address: string, latitude: number, longitude: number, eventDetails: string, ticketPurchaseLinks: Array<string>, images: Array<string>, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null } | null } };

export type ApiUpdateEventMutationVariables = Exact<{
  eventId: string;
  input: ApiUpdateEventInput;
}>;


export type ApiUpdateEventMutation = { updateEvent: { success: boolean | null, message: string } };

export type ApiDeleteEventMutationVariables = Exact<{
  eventId: string;
  profileId: string;
}>;


export type ApiDeleteEventMutation = { deleteEvent: { success: boolean | null, message: string } };

export type ApiGetPostByArtistProfileQueryVariables = Exact<{
  profileId: string;
  userId?: string | undefined;
}>;


export type ApiGetPostByArtistProfileQuery = { getPostByArtistProfile: Array<{ id: string, userId: string, profileId: string, text: string | null, images: Array<string>, isExclusive: boolean, createdAt: string, updatedAt: string | null }> };

export type ApiGetPostByIdQueryVariables = Exact<{
  postId: string;
  userId?: string | undefined;
}>;


export type ApiGetPostByIdQuery = { getPostById: { id: string, userId: string, profileId: string, text: string | null, images: Array<string>, isExclusive: boolean, createdAt: string, updatedAt: string | null } | null };

export type ApiDeletePostMutationVariables = Exact<{
  postId: string;
  profileId: string;
}>;


export type ApiDeletePostMutation = { deletePost: { success: boolean | null, message: string } };

export type ApiCreatePostMutationVariables = Exact<{
  input: ApiCreatePostInput;
}>;


export type ApiCreatePostMutation = { createPost: { success: boolean | null, message: string, data: { id: string, userId: string, profileId: string, text: string | null, images: Array<string>, isExclusive: boolean, createdAt: string, updatedAt: string | null } | null } };

export type ApiUpdatePostMutationVariables = Exact<{
  postId: string;
  input: ApiUpdatePostInput;
}>;


export type ApiUpdatePostMutation = { updatePost: { success: boolean | null, message: string, data: { id: string, userId: string, profileId: string, text: string | null, images: Array<string>, isExclusive: boolean, createdAt: string, updatedAt: string | null } | null } };

export type ApiGetSongsByArtistQueryVariables = Exact<{
  profileId: string;
  userId?: string | undefined;
}>;


export type ApiGetSongsByArtistQuery = { getSongsByArtist: Array<{ id: string, userId: string, profileId: string, mediaId: string, title: string, mainArtist: string, genreId: string, isrc: string | null, artWorkKey: string | null, artWorkUrl: string | null, duration: number | null, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null }> };

export type ApiDeleteSongMutationVariables = Exact<{
  songId: string;
  profileId: string;
}>;


export type ApiDeleteSongMutation = { deleteSong: { success: boolean | null, message: string } };

export type ApiCreateSongMutationVariables = Exact<{
  input: ApiCreateSongInput;
}>;


export type ApiCreateSongMutation = { createSong: { success: boolean | null, message: string, data: { id: string, profileId: string, mediaId: string, title: string, mainArtist: string, genreId: string, isrc: string | null, artWorkKey: string | null, artWorkUrl: string | null, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null } | null } };

export type ApiUpdateSongMutationVariables = Exact<{
  songId: string;
  input: ApiUpdateSongInput;
}>;


export type ApiUpdateSongMutation = { updateSong: { success: boolean | null, message: string, data: { id: string, profileId: string, mediaId: string, title: string, mainArtist: string, genreId: string, isrc: string | null, artWorkKey: string | null, artWorkUrl: string | null, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null } | null } };

export type ApiGetVideosByArtistQueryVariables = Exact<{
  profileId: string;
  userId?: string | undefined;
}>;


export type ApiGetVideosByArtistQuery = { getVideosByArtist: Array<{ id: string, userId: string, profileId: string, mediaId: string, title: string, description: string | null, coverImageUrl: string | null, coverImageKey: string | null, isExclusive: boolean, isPublished: boolean, videoUrl: string | null, videoUrlExpiresIn: number | null, createdAt: string, updatedAt: string | null }> };

export type ApiGetVideoByIdQueryVariables = Exact<{
  videoId: string;
}>;


export type ApiGetVideoByIdQuery = { getVideoById: { id: string, userId: string, profileId: string, mediaId: string, title: string, description: string | null, coverImageUrl: string | null, coverImageKey: string | null, isExclusive: boolean, isPublished: boolean, videoUrl: string | null, videoUrlExpiresIn: number | null, createdAt: string, updatedAt: string | null } | null };

export type ApiDeleteVideoMutationVariables = Exact<{
  videoId: string;
  profileId: string;
}>;


export type ApiDeleteVideoMutation = { deleteVideo: { success: boolean | null, message: string } };

export type ApiCreateVideoMutationVariables = Exact<{
  input: ApiCreateVideoInput;
}>;


export type ApiCreateVideoMutation = { createVideo: { success: boolean | null, message: string, data: { id: string, userId: string, profileId: string, mediaId: string, title: string, description: string | null, coverImageUrl: string | null, coverImageKey: string | null, isExclusive: boolean, isPublished: boolean, videoUrl: string | null, videoUrlExpiresIn: number | null, createdAt: string, updatedAt: string | null } | null } };

export type ApiUpdateVideoMutationVariables = Exact<{
  videoId: string;
  input: ApiUpdateVideoInput;
}>;


export type ApiUpdateVideoMutation = { updateVideo: { success: boolean | null, message: string, data: { id: string, userId: string, profileId: string, mediaId: string, title: string, description: string | null, coverImageUrl: string | null, coverImageKey: string | null, isExclusive: boolean, isPublished: boolean, videoUrl: string | null, videoUrlExpiresIn: number | null, createdAt: string, updatedAt: string | null } | null } };

export type ApiGetDmAccessQueryVariables = Exact<{
  artistProfileId: string;
}>;


export type ApiGetDmAccessQuery = { getDmAccess: { remainingCredits: number, requiresPayment: boolean, canSend: boolean, hasPurchased: boolean, bundles: Array<{ id: string, name: string, messageCount: number, price: number, currency: string }> } };

export type ApiInitiateDmBundlePurchaseMutationVariables = Exact<{
  bundleId: string;
  paymentMethodId?: string | undefined;
  invoice?: boolean | undefined;
}>;


export type ApiInitiateDmBundlePurchaseMutation = { initiateDmBundlePurchase: { paymentId: string, transactionId: string, checkoutUrl: string | null, invoiceUrl: string | null, status: string } };

export type ApiSendDmMessageMutationVariables = Exact<{
  recipientProfileId: string;
  messageId: string;
  input: ApiDmMessageInput;
}>;


export type ApiSendDmMessageMutation = { sendDmMessage: { messageId: string, remainingCredits: number | null } };

export type ApiGetCompetitionListQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetCompetitionListQuery = { getCompetitionList: Array<{ id: string, title: string, startDate: string | null, endDate: string, isExclusive: boolean, participants: Array<{ profileId: string, avatar: string | null }> | null }> };

export type ApiGetCompetitionDetailQueryVariables = Exact<{
  competitionId: string;
}>;


export type ApiGetCompetitionDetailQuery = { getCompetitionDetail: { id: string, userId: string, profileId: string, title: string, shortInfo: string | null, description: string | null, startDate: string | null, endDate: string, isExclusive: boolean, entryMethods: Array<ApiOwnEntryMethod> | null, imageUrl: string | null, videoUrl: string | null, audioUrl: string | null, entries: Array<{ id: string, profileId: string, avatar: string | null }> | null } | null };

export type ApiGetCompetitionEntriesQueryVariables = Exact<{
  competitionId: string;
}>;


export type ApiGetCompetitionEntriesQuery = { getCompetitionEntries: Array<{ id: string, profileId: string, serialNo: number, username: string | null, fullName: string | null, profileUrl: string | null, clapsCount: number, commentsCount: number, imageUrl: string | null, audioUrl: string | null, videoUrl: string | null }> };

export type ApiGetCompetitionEntryDetailQueryVariables = Exact<{
  competitionId: string;
  entryId: string;
}>;


export type ApiGetCompetitionEntryDetailQuery = { getCompetitionEntryDetail: { id: string, userId: string, profileId: string, competitionId: string, participantName: string | null, username: string | null, fullName: string | null, profileUrl: string | null, role: string | null, imageUrl: string | null, audioUrl: string | null, videoUrl: string | null, createdAt: string | null, clapsCount: number, commentsCount: number } | null };

export type ApiGetCompetitionWinnerQueryVariables = Exact<{
  competitionId: string;
}>;


export type ApiGetCompetitionWinnerQuery = { getCompetitionWinner: { entryId: string, profileId: string, name: string | null, imageUrl: string | null, clapsCount: number, commentsCount: number } | null };

export type ApiCreateCompetitionMutationVariables = Exact<{
  input: ApiCreateCompetitionInput;
}>;


export type ApiCreateCompetitionMutation = { createCompetition: { success: boolean | null, message: string | null, data: { id: string } | null } };

export type ApiUpdateCompetitionMutationVariables = Exact<{
  competitionId: string;
  input: ApiUpdateCompetitionInput;
}>;


export type ApiUpdateCompetitionMutation = { updateCompetition: { success: boolean | null, message: string | null } };

export type ApiCreateEntryMutationVariables = Exact<{
  input: ApiCreateEntryInput;
}>;


export type ApiCreateEntryMutation = { createEntry: { success: boolean | null, message: string | null, data: { id: string } | null } };

export type ApiDeleteEntryMutationVariables = Exact<{
  entryId: string;
  profileId: string;
}>;


export type ApiDeleteEntryMutation = { deleteEntry: { success: boolean | null, message: string | null } };

export type ApiToggleEntryClapMutationVariables = Exact<{
  input: ApiToggleEntryClapInput;
}>;


export type ApiToggleEntryClapMutation = { toggleEntryClap: { success: boolean | null, message: string | null, data: { liked: boolean, count: number } | null } };

export type ApiGetTrendingTracksQueryVariables = Exact<{
  limit?: number | undefined;
}>;


export type ApiGetTrendingTracksQuery = { getTrendingTracks: Array<{ id: string, userId: string, profileId: string, mediaId: string, title: string, mainArtist: string, genreId: string, isrc: string | null, artWorkKey: string | null, artWorkUrl: string | null, songUrl: string | null, songUrlExpiresIn: number | null, isExclusive: boolean, isPublished: boolean, isTrending: boolean | null, createdAt: string, updatedAt: string | null }> };

export type ApiGetRecentReleasedAlbumsQueryVariables = Exact<{
  limit?: number | undefined;
}>;


export type ApiGetRecentReleasedAlbumsQuery = { getRecentReleasedAlbums: Array<{ id: string, artistId: string, profileId: string, title: string, description: string | null, artworkKey: string | null, artWorkUrl: string | null, mainArtists: string | null, genreId: string, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null, likeCount: number | null, albumSongs: Array<{ id: string, albumId: string, title: string, mediaId: string, isrc: string | null, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null, songUrl: string | null, songUrlExpiresIn: number | null }> | null }> };

export type ApiGetRecommendedVideosQueryVariables = Exact<{
  limit?: number | undefined;
}>;


export type ApiGetRecommendedVideosQuery = { getRecommendedVideos: Array<{ id: string, title: string, description: string | null, coverImageUrl: string | null, videoUrl: string | null, userId: string, profileId: string, artistName: string | null, artistAvatar: string | null, createdAt: string }> };

export type ApiGetCurrentCompetitionsQueryVariables = Exact<{
  limit?: number | undefined;
}>;


export type ApiGetCurrentCompetitionsQuery = { getCurrentCompetitions: Array<{ id: string, profileId: string, title: string, shortInfo: string | null, startDate: string | null, endDate: string, isExclusive: boolean, hasAccess: boolean | null, imageUrl: string | null, artistName: string | null, artistUsername: string | null }> };

export type ApiGetArtistsByGenreQueryVariables = Exact<{
  genreId: string;
  limit?: number | undefined;
}>;


export type ApiGetArtistsByGenreQuery = { getArtistsByGenre: Array<{ id: string, userId: string, email: string | null, username: string, fullName: string, bio: string | null, profilePicture: string | null, profilePictureUrl: string | null, tier: string | null, isActive: boolean, createdAt: string }> };

export type ApiSearchQueryVariables = Exact<{
  input: ApiSearchInput;
}>;


export type ApiSearchQuery = { search: { artists: Array<{ id: string, username: string, fullName: string, profilePicture: string | null, tier: string | null, isTrending: boolean }>, songs: Array<{ id: string, profileId: string, title: string, mainArtist: string, artWorkUrl: string | null, artistUsername: string | null, isExclusive: boolean, isPublished: boolean }>, videos: Array<{ id: string, title: string, description: string | null, coverImageUrl: string | null, artistName: string | null, isExclusive: boolean, isPublished: boolean }>, albums: Array<{ id: string, title: string, description: string | null, artWorkUrl: string | null, mainArtists: string | null, isExclusive: boolean, isPublished: boolean }>, posts: Array<{ id: string, text: string | null, images: Array<string>, authorName: string | null, authorUsername: string | null, authorAvatar: string | null, isExclusive: boolean }>, events: Array<{ id: string, title: string, address: string | null, date: string, time: string | null, isExclusive: boolean, coverImage: string | null, artistName: string | null }> } | null };

export type ApiPostItemFragment = { id: string, type: string, profileId: string, text: string | null, images: Array<string> | null, isExclusive: boolean, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, counts: { likeCount: number | null, commentCount: number | null } | null };

export type ApiEventItemFragment = { id: string, type: string, profileId: string, title: string, date: string, time: string | null, address: string | null, venueName: string | null, eventDetails: string | null, ticketPurchaseLinks: Array<string> | null, coverImage: string | null, isExclusive: boolean, isBookmarked: boolean, createdAt: string, artistName: string | null, artistPicture: string | null, counts: { likeCount: number | null, commentCount: number | null } | null };

export type ApiSongItemFragment = { id: string, type: string, profileId: string, title: string, mainArtist: string | null, genreId: string | null, isrc: string | null, artWorkKey: string | null, artWorkUrl: string | null, isExclusive: boolean, isPublished: boolean | null, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, songUrl: string | null, songUrlExpiresIn: number | null, counts: { likeCount: number | null, commentCount: number | null } | null };

export type ApiAlbumItemFragment = { id: string, type: string, profileId: string, title: string, description: string | null, artworkKey: string | null, artWorkUrl: string | null, mainArtists: string | null, genreId: string | null, isExclusive: boolean, isPublished: boolean | null, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, counts: { likeCount: number | null, commentCount: number | null } | null };

export type ApiVideoItemFragment = { id: string, type: string, profileId: string, title: string, description: string | null, coverImageKey: string | null, coverImageUrl: string | null, videoUrl: string | null, videoUrlExpiresIn: number | null, isExclusive: boolean, isPublished: boolean | null, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, counts: { likeCount: number | null, commentCount: number | null } | null };

export type ApiCompetitionItemFragment = { id: string, type: string, profileId: string, title: string, shortInfo: string | null, description: string | null, startDate: string | null, endDate: string, coverImage: string | null, isExclusive: boolean, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, participantAvatars: Array<string> | null, entryCount: number | null, counts: { likeCount: number | null, commentCount: number | null } | null };

export type ApiGetFeedQueryVariables = Exact<{
  profileId: string;
  limit?: number | undefined;
  cursor?: string | undefined;
}>;


export type ApiGetFeedQuery = { getFeed: { success: boolean | null, message: string | null, data: { items: Array<
        | { id: string, type: string, profileId: string, title: string, description: string | null, artworkKey: string | null, artWorkUrl: string | null, mainArtists: string | null, genreId: string | null, isExclusive: boolean, isPublished: boolean | null, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, counts: { likeCount: number | null, commentCount: number | null } | null }
        | { id: string, type: string, profileId: string, title: string, shortInfo: string | null, description: string | null, startDate: string | null, endDate: string, coverImage: string | null, isExclusive: boolean, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, participantAvatars: Array<string> | null, entryCount: number | null, counts: { likeCount: number | null, commentCount: number | null } | null }
        | { id: string, type: string, profileId: string, title: string, date: string, time: string | null, address: string | null, venueName: string | null, eventDetails: string | null, ticketPurchaseLinks: Array<string> | null, coverImage: string | null, isExclusive: boolean, isBookmarked: boolean, createdAt: string, artistName: string | null, artistPicture: string | null, counts: { likeCount: number | null, commentCount: number | null } | null }
        | { id: string, type: string, profileId: string, text: string | null, images: Array<string> | null, isExclusive: boolean, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, counts: { likeCount: number | null, commentCount: number | null } | null }
        | { id: string, type: string, profileId: string, title: string, mainArtist: string | null, genreId: string | null, isrc: string | null, artWorkKey: string | null, artWorkUrl: string | null, isExclusive: boolean, isPublished: boolean | null, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, songUrl: string | null, songUrlExpiresIn: number | null, counts: { likeCount: number | null, commentCount: number | null } | null }
        | { id: string, type: string, profileId: string, title: string, description: string | null, coverImageKey: string | null, coverImageUrl: string | null, videoUrl: string | null, videoUrlExpiresIn: number | null, isExclusive: boolean, isPublished: boolean | null, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, counts: { likeCount: number | null, commentCount: number | null } | null }
      >, pagination: { limit: number, hasMore: boolean, nextCursor: string | null } | null } | null } };

export type ApiGetDiscoverFeedQueryVariables = Exact<{
  limit?: number | undefined;
  cursor?: string | undefined;
}>;


export type ApiGetDiscoverFeedQuery = { getDiscoverFeed: { success: boolean | null, message: string | null, data: { items: Array<
        | { id: string, type: string, profileId: string, title: string, description: string | null, artworkKey: string | null, artWorkUrl: string | null, mainArtists: string | null, genreId: string | null, isExclusive: boolean, isPublished: boolean | null, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, counts: { likeCount: number | null, commentCount: number | null } | null }
        | { id: string, type: string, profileId: string, title: string, shortInfo: string | null, description: string | null, startDate: string | null, endDate: string, coverImage: string | null, isExclusive: boolean, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, participantAvatars: Array<string> | null, entryCount: number | null, counts: { likeCount: number | null, commentCount: number | null } | null }
        | { id: string, type: string, profileId: string, title: string, date: string, time: string | null, address: string | null, venueName: string | null, eventDetails: string | null, ticketPurchaseLinks: Array<string> | null, coverImage: string | null, isExclusive: boolean, isBookmarked: boolean, createdAt: string, artistName: string | null, artistPicture: string | null, counts: { likeCount: number | null, commentCount: number | null } | null }
        | { id: string, type: string, profileId: string, text: string | null, images: Array<string> | null, isExclusive: boolean, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, counts: { likeCount: number | null, commentCount: number | null } | null }
        | { id: string, type: string, profileId: string, title: string, mainArtist: string | null, genreId: string | null, isrc: string | null, artWorkKey: string | null, artWorkUrl: string | null, isExclusive: boolean, isPublished: boolean | null, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, songUrl: string | null, songUrlExpiresIn: number | null, counts: { likeCount: number | null, commentCount: number | null } | null }
        | { id: string, type: string, profileId: string, title: string, description: string | null, coverImageKey: string | null, coverImageUrl: string | null, videoUrl: string | null, videoUrlExpiresIn: number | null, isExclusive: boolean, isPublished: boolean | null, isBookmarked: boolean, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, counts: { likeCount: number | null, commentCount: number | null } | null }
      >, pagination: { limit: number, hasMore: boolean, nextCursor: string | null } | null } | null } };

export type ApiGetPitchApplicationsQueryVariables = Exact<{
  pitchId?: string | undefined;
  status: string;
  limit?: number | undefined;
  cursor?: string | undefined;
}>;


export type ApiGetPitchApplicationsQuery = { getPitchApplications: Array<{ id: string | null, artistName: string, artistProfileImage: string | null, pitchName: string, submittedAt: string | null, status: string }> };

export type ApiGetPitchApplicationDetailsQueryVariables = Exact<{
  applicationId: string;
}>;


export type ApiGetPitchApplicationDetailsQuery = { getPitchApplicationDetails: { id: string, pitchId: string, artistName: string, artistAvatar: string | null, artistProfileId: string | null, artistUserId: string | null, artistProfileUrl: string | null, isVerified: boolean, artistUsername: string | null, address: string | null, status: string, submittedAt: string, updatedAt: string | null, pitchName: string, brandName: string, brandImage: string | null, pitchImage: string | null, honorarium: string | null, honorariumAmount: number | null, honorariumCurrency: string | null, attachments: Array<string> | null, invitationDeadline: string | null, questions: Array<{ id: string, question: string, answer: string }> | null } | null };

export type ApiGetArtistApplicationsQueryVariables = Exact<{
  profileId: string;
  filter?: ApiApplicationFilter | undefined;
}>;


export type ApiGetArtistApplicationsQuery = { getArtistApplications: Array<{ id: string, status: string, pitchId: string, pitchTitle: string, coverImage: string | null, endAt: string, invitationDeadline: string | null, brandFullName: string, createdAt: string, updatedAt: string | null }> };

export type ApiApplyToPitchMutationVariables = Exact<{
  input: ApiApplyToPitchInput;
}>;


export type ApiApplyToPitchMutation = { applyToPitch: { success: boolean | null, message: string, applicationId: string | null } };

export type ApiShortlistApplicationMutationVariables = Exact<{
  input: ApiApplicationActionInput;
}>;


export type ApiShortlistApplicationMutation = { shortlistApplication: { success: boolean | null, message: string } };

export type ApiRejectApplicationMutationVariables = Exact<{
  input: ApiApplicationActionInput;
}>;


export type ApiRejectApplicationMutation = { rejectApplication: { success: boolean | null, message: string } };

export type ApiSendInvitationMutationVariables = Exact<{
  input: ApiSendInvitationInput;
}>;


export type ApiSendInvitationMutation = { sendInvitation: { success: boolean | null, message: string } };

export type ApiCompleteApplicationMutationVariables = Exact<{
  input: ApiApplicationActionInput;
}>;


export type ApiCompleteApplicationMutation = { completeApplication: { success: boolean | null, message: string } };

export type ApiRespondToInvitationMutationVariables = Exact<{
  input: ApiRespondToInvitationInput;
}>;


export type ApiRespondToInvitationMutation = { respondToInvitation: { success: boolean | null, message: string } };

export type ApiGetOpenPitchesQueryVariables = Exact<{
  profileId: string;
  category?: string | undefined;
  searchTitle?: string | undefined;
}>;


export type ApiGetOpenPitchesQuery = { getOpenPitches: Array<{ id: string, brandName: string, title: string, honorariumAmount: number | null, honorariumCurrency: string | null, endAt: string, category: string | null, coverImage: string | null, isBookmarked: boolean | null }> };

export type ApiGetBrandPitchesByProfileIdQueryVariables = Exact<{
  b2bProfileId: string;
  filter?: ApiBrandPitchFilter | undefined;
}>;


export type ApiGetBrandPitchesByProfileIdQuery = { getBrandPitchesByProfileId: Array<{ id: string, brandName: string, title: string, honorariumAmount: number | null, honorariumCurrency: string | null, endAt: string, category: string | null, coverImage: string | null }> };

export type ApiGetPitchByIdQueryVariables = Exact<{
  pitchId: string;
  profileId?: string | undefined;
}>;


export type ApiGetPitchByIdQuery = { getPitchById: { brandFullName: string | null, profileId: string, profileImage: string | null, brandUsername: string, pitchCoverImage: string | null, pitchTitle: string, category: string | null, honorariumAmount: number | null, honorariumCurrency: string | null, endAt: string, applicationCount: number | null, shortlistedApplicationCount: number | null, description: string | null, isOwner: boolean } | null };

export type ApiGetBrandPitchStatsQueryVariables = Exact<{
  b2bProfileId: string;
}>;


export type ApiGetBrandPitchStatsQuery = { getBrandPitchStats: { totalActivePitches: number, totalApplications: number, totalShortlisted: number } | null };

export type ApiGetPitchQuestionsQueryVariables = Exact<{
  pitchId: string;
}>;


export type ApiGetPitchQuestionsQuery = { getPitchQuestions: Array<{ id: string, question: string, required: boolean }> };

export type ApiCreatePitchMutationVariables = Exact<{
  input: ApiCreatePitchInput;
}>;


export type ApiCreatePitchMutation = { createPitch: { success: boolean | null, message: string, pitchId: string | null } };

export type ApiUpdatePitchMutationVariables = Exact<{
  input: ApiUpdatePitchInput;
}>;


export type ApiUpdatePitchMutation = { updatePitch: { success: boolean | null, message: string, pitchId: string | null } };

export type ApiDeletePitchMutationVariables = Exact<{
  input: ApiPitchActionInput;
}>;


export type ApiDeletePitchMutation = { deletePitch: { success: boolean | null, message: string } };

export type ApiClosePitchMutationVariables = Exact<{
  input: ApiPitchActionInput;
}>;


export type ApiClosePitchMutation = { closePitch: { success: boolean | null, message: string } };

export type ApiGetImageUploadUrlMutationVariables = Exact<{
  input: ApiImageUploadUrlInput;
}>;


export type ApiGetImageUploadUrlMutation = { getImageUploadUrl: { uploadUrl: string, key: string, publicUrl: string } };

export type ApiConfirmImageUploadMutationVariables = Exact<{
  input: ApiConfirmImageUploadInput;
}>;


export type ApiConfirmImageUploadMutation = { confirmImageUpload: { success: boolean | null, key: string | null, publicUrl: string | null } | null };

export type ApiGenerateMediaUploadUrlMutationVariables = Exact<{
  input: ApiMediaUploadUrlInput;
}>;


export type ApiGenerateMediaUploadUrlMutation = { generateMediaUploadUrl: { mediaId: string, uploadUrl: string, objectKey: string, expiresIn: number } };

export type ApiConfirmMediaUploadMutationVariables = Exact<{
  input: ApiConfirmMediaUploadInput;
}>;


export type ApiConfirmMediaUploadMutation = { confirmMediaUpload: { success: boolean | null, mediaId: string | null, status: string | null } | null };

export type ApiGetChatAttachmentUploadUrlMutationVariables = Exact<{
  input: ApiChatAttachmentUploadUrlInput;
}>;


export type ApiGetChatAttachmentUploadUrlMutation = { getChatAttachmentUploadUrl: { uploadUrl: string, key: string, publicUrl: string } };

export type ApiSavePushTokenMutationVariables = Exact<{
  token: string;
  platform: string;
  remove?: boolean | undefined;
}>;


export type ApiSavePushTokenMutation = { savePushToken: boolean };

export type ApiPaymentMethodsQueryVariables = Exact<{ [key: string]: never; }>;


export type ApiPaymentMethodsQuery = { paymentMethods: Array<{ id: string, brand: string | null, last4: string, expMonth: number, expYear: number, name: string | null, email: string | null, isDefault: boolean | null }> };

export type ApiCreatePaymentMethodSetupMutationVariables = Exact<{ [key: string]: never; }>;


export type ApiCreatePaymentMethodSetupMutation = { createPaymentMethodSetup: { checkoutSessionId: string, checkoutUrl: string | null } };

export type ApiSetDefaultPaymentMethodMutationVariables = Exact<{
  paymentMethodId: string;
}>;


export type ApiSetDefaultPaymentMethodMutation = { setDefaultPaymentMethod: boolean };

export type ApiRemovePaymentMethodMutationVariables = Exact<{
  paymentMethodId: string;
}>;


export type ApiRemovePaymentMethodMutation = { removePaymentMethod: boolean | null };

export type ApiUpdatePaymentMethodMutationVariables = Exact<{
  input: ApiUpdatePaymentMethodInput;
}>;


export type ApiUpdatePaymentMethodMutation = { updatePaymentMethod: { id: string, brand: string | null, last4: string, expMonth: number, expYear: number, name: string | null, email: string | null, isDefault: boolean | null } };

export type ApiInitiateDonationMutationVariables = Exact<{
  input: ApiInitiateDonationInput;
}>;


export type ApiInitiateDonationMutation = { initiateDonation: { paymentId: string, transactionId: string, checkoutUrl: string | null } };

export type ApiCreateDonationLinkMutationVariables = Exact<{
  artistProfileId: string;
}>;


export type ApiCreateDonationLinkMutation = { createDonationLink: string };

export type ApiPaymentHistoryQueryVariables = Exact<{
  limit?: number | undefined;
}>;


export type ApiPaymentHistoryQuery = { paymentHistory: Array<{ id: string, transactionId: string | null, artistProfileId: string, artistName: string | null, kind: string, status: string, amountInCents: number, currency: string, paidAt: string | null, createdAt: string }> };

export type ApiGetArtistMessageBundlesQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetArtistMessageBundlesQuery = { getArtistMessageBundles: { success: boolean | null, message: string | null, bundles: Array<{ id: string, profileId: string, name: string, messageCount: number, price: number, currency: string, isActive: boolean }> | null } };

export type ApiUpdateArtistMessageBundlesMutationVariables = Exact<{
  input: ApiUpdateArtistMessageBundlesInput;
}>;


export type ApiUpdateArtistMessageBundlesMutation = { updateArtistMessageBundles: { success: boolean | null, message: string | null, bundles: Array<{ id: string, name: string, messageCount: number, price: number, currency: string, isActive: boolean }> | null } };

export type ApiMyPayoutOverviewQueryVariables = Exact<{ [key: string]: never; }>;


export type ApiMyPayoutOverviewQuery = { myCommissionBps: number, myPayoutBalance: Array<{ currency: string, availableInCents: number }>, myConnectStatus: { connected: boolean, payoutsEnabled: boolean, detailsSubmitted: boolean } };

export type ApiMyPayoutRequestsQueryVariables = Exact<{ [key: string]: never; }>;


export type ApiMyPayoutRequestsQuery = { myPayoutRequests: Array<{ id: string, amountInCents: number, currency: string, status: string, createdAt: string }> };

export type ApiOpenPayoutUrlMutationVariables = Exact<{
  isDashboard: boolean;
}>;


export type ApiOpenPayoutUrlMutation = { startConnectOnboarding?: string | null, openConnectDashboard?: string | null };

export type ApiRequestPayoutMutationVariables = Exact<{
  amountInCents: number;
  currency: string;
}>;


export type ApiRequestPayoutMutation = { requestPayout: { id: string, status: string } };

export type ApiMyArtistSubscriptionsQueryVariables = Exact<{ [key: string]: never; }>;


export type ApiMyArtistSubscriptionsQuery = { myArtistSubscriptions: Array<{ id: string, artistProfileId: string, artistName: string | null, artistUsername: string | null, artistPicture: string | null, isFree: boolean, isPaid: boolean, status: string, message: string | null, cancelAtPeriodEnd: boolean, periodStart: string | null, periodEnd: string | null, paidThrough: string | null, hasAccess: boolean, invoiceUrl: string | null }> };

export type ApiSubscribeToArtistMutationVariables = Exact<{
  artistProfileId: string;
  requestId?: string | undefined;
}>;


export type ApiSubscribeToArtistMutation = { subscribeToArtist: { id: string | null, artistProfileId: string, isFree: boolean, isPaid: boolean, status: string, message: string | null, cancelAtPeriodEnd: boolean, periodStart: string | null, periodEnd: string | null, paidThrough: string | null, hasAccess: boolean, invoiceUrl: string | null, clientSecret: string | null } };

export type ApiUnsubscribeFromArtistMutationVariables = Exact<{
  artistProfileId: string;
}>;


export type ApiUnsubscribeFromArtistMutation = { unsubscribeFromArtist: { id: string, artistProfileId: string, isFree: boolean, isPaid: boolean, status: string, message: string | null, cancelAtPeriodEnd: boolean, periodStart: string | null, periodEnd: string | null, paidThrough: string | null, hasAccess: boolean } };

export type ApiGetArtistSubscribersQueryVariables = Exact<{
  artistProfileId: string;
  search?: string | undefined;
}>;


export type ApiGetArtistSubscribersQuery = { getArtistSubscribers: { success: boolean | null, subscribers: Array<{ userName: string, fullName: string, avatar: string | null }> } };

export type ApiGetArtistSubscriptionPriceQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetArtistSubscriptionPriceQuery = { getArtistSubscriptionPrice: { success: boolean | null, message: string | null, subscriptionPrice: { id: string, profileId: string, amount: number, currency: string | null, isActive: boolean, createdAt: string | null, updatedAt: string | null } | null } };

export type ApiUpdateArtistSubscriptionPriceMutationVariables = Exact<{
  input: ApiUpdateArtistSubscriptionPriceInput;
}>;


export type ApiUpdateArtistSubscriptionPriceMutation = { updateArtistSubscriptionPrice: { success: boolean | null, message: string | null, subscriptionPrice: { id: string, profileId: string, amount: number, currency: string | null, isActive: boolean, createdAt: string | null, updatedAt: string | null } | null } };

export type ApiGetArtistListQueryVariables = Exact<{ [key: string]: never; }>;


export type ApiGetArtistListQuery = { getArtistList: Array<{ id: string, username: string, fullName: string, email: string | null, profilePicture: string | null }> };

export type ApiGetFollowedArtistListQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetFollowedArtistListQuery = { getFollowedArtistList: Array<{ id: string, username: string, fullName: string, email: string | null, profilePicture: string | null }> };

export type ApiGetUnfollowedArtistListQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetUnfollowedArtistListQuery = { getUnfollowedArtistList: Array<{ id: string, username: string, fullName: string, email: string | null, profilePicture: string | null }> };

export type ApiGetArtistFollowersQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetArtistFollowersQuery = { getArtistFollowers: Array<{ id: string, userId: string, username: string, fullName: string, profilePicture: string | null, role: string, isVerified: boolean, isFollowing: boolean }> };

export type ApiGetTrendingArtistsQueryVariables = Exact<{
  limit?: number | undefined;
}>;


export type ApiGetTrendingArtistsQuery = { getTrendingArtists: Array<{ id: string, userId: string, username: string, fullName: string, profilePictureUrl: string | null, isTrending: boolean }> };

export type ApiCreateFollowArtistMutationVariables = Exact<{
  fanId: string;
  artistProfileId: string;
}>;


export type ApiCreateFollowArtistMutation = { createFollowArtist: { success: boolean | null, message: string } };

export type ApiUnfollowArtistMutationVariables = Exact<{
  fanId: string;
  artistProfileId: string;
}>;


export type ApiUnfollowArtistMutation = { unfollowArtist: { success: boolean | null, message: string } };

export type ApiGetActivePitchesQueryVariables = Exact<{
  b2bProfileId: string;
}>;


export type ApiGetActivePitchesQuery = { getBrandPitchesByProfileId: Array<{ id: string }> };

export type ApiGetPlaySongListsQueryVariables = Exact<{
  profileId: string;
  songId: string;
}>;


export type ApiGetPlaySongListsQuery = { getPlaySongLists: { success: boolean | null, message: string | null, data: { items: Array<{ id: string, type: string, profileId: string, title: string, mainArtist: string | null, genreId: string | null, isrc: string | null, artWorkKey: string | null, artWorkUrl: string | null, isExclusive: boolean, isPublished: boolean | null, isBookmarked: boolean | null, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, songUrl: string | null, songUrlExpiresIn: number | null, position: ApiOwnPlayPosition, counts: { likeCount: number | null, commentCount: number | null } | null }> } | null } };

export type ApiGetPlayAlbumListsQueryVariables = Exact<{
  profileId: string;
  albumId: string;
  songId: string;
  shuffle?: boolean | undefined;
}>;


export type ApiGetPlayAlbumListsQuery = { getPlayAlbumLists: { success: boolean | null, message: string | null, data: { items: Array<{ id: string, type: string, profileId: string, title: string, mainArtist: string | null, genreId: string | null, isrc: string | null, artWorkKey: string | null, artWorkUrl: string | null, isExclusive: boolean, isPublished: boolean | null, isBookmarked: boolean | null, createdAt: string, updatedAt: string | null, artistName: string | null, artistPicture: string | null, songUrl: string | null, songUrlExpiresIn: number | null, position: ApiOwnPlayPosition, counts: { likeCount: number | null, commentCount: number | null } | null }> } | null } };

export type ApiGetPlayVideoListsQueryVariables = Exact<{
  profileId: string;
  videoId: string;
}>;


export type ApiGetPlayVideoListsQuery = { getPlayVideoLists: { success: boolean | null, message: string | null, data: { items: Array<{ id: string, profileId: string, title: string, coverImageUrl: string | null, videoUrl: string | null, isBookmarked: boolean, artistName: string | null, position: ApiOwnPlayPosition, counts: { likeCount: number | null, commentCount: number | null } | null }> } | null } };

export type ApiGetPledgesByFanProfileIdQueryVariables = Exact<{
  fanProfileId: string;
}>;


export type ApiGetPledgesByFanProfileIdQuery = { getPledgesByFanProfileId: Array<{ id: string, artistProfileId: string | null, fanProfileId: string, title: string, endDate: string, targetAmount: number, pledgedAmount: number, artistPicture: string | null, fanUsername: string, fanPicture: string | null, coverImage: string | null }> };

export type ApiGetPledgeByIdQueryVariables = Exact<{
  pledgeId: string;
}>;


export type ApiGetPledgeByIdQuery = { getPledgeById: { id: string, title: string, description: string, targetAmount: number, pledgedAmount: number, currency: string, endDate: string, location: string | null, artistProfileId: string | null, fanProfileId: string, status: string, artistPicture: string | null, fanUsername: string, fanPicture: string | null, coverImage: string | null, createdAt: string, updatedAt: string } | null };

export type ApiGetTopPledgesQueryVariables = Exact<{ [key: string]: never; }>;


export type ApiGetTopPledgesQuery = { getTopPledges: Array<{ id: string, title: string, endDate: string, targetAmount: number, pledgedAmount: number, fanUsername: string, coverImage: string | null }> };

export type ApiGetPledgeContributorsQueryVariables = Exact<{
  pledgeId: string;
  search?: string | undefined;
}>;


export type ApiGetPledgeContributorsQuery = { getPledgeContributors: Array<{ profileId: string, username: string, name: string, avatar: string | null }> };

export type ApiCreatePledgeMutationVariables = Exact<{
  input: ApiCreatePledgeInput;
}>;


export type ApiCreatePledgeMutation = { createPledge: { success: boolean | null, message: string } };

export type ApiUpdatePledgeMutationVariables = Exact<{
  pledgeId: string;
  fanProfileId: string;
  input: ApiUpdatePledgeInput;
}>;


export type ApiUpdatePledgeMutation = { updatePledge: { success: boolean | null, message: string } };

export type ApiCreatePledgeContributionMutationVariables = Exact<{
  pledgeId: string;
  profileId: string;
  input: ApiCreatePledgeContributionInput;
}>;


export type ApiCreatePledgeContributionMutation = { createPledgeContribution: { success: boolean | null, message: string } };

export type ApiDeletePledgeMutationVariables = Exact<{
  pledgeId: string;
  fanProfileId: string;
}>;


export type ApiDeletePledgeMutation = { deletePledge: { success: boolean | null, message: string } };

export type ApiGetProfileQueryVariables = Exact<{
  profileId: string;
  userId?: string | undefined;
}>;


export type ApiGetProfileQuery = { getProfile: { id: string, profileId: string, username: string, fullName: string, email: string | null, locationId: string | null, locationName: string | null, profilePicture: string | null, category: string, bio: string | null, link: string | null, genres: Array<string>, isVerified: boolean } };

export type ApiGetProfileStatsQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetProfileStatsQuery = { getProfileStats: { followingCount: number, subscriptionsCount: number, savedContentCount: number } };

export type ApiGetArtistProfileStatsQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetArtistProfileStatsQuery = { getArtistProfileStats: { followersCount: number, subscribersCount: number, contentUploadsCount: number } };

export type ApiUpdateProfileMutationVariables = Exact<{
  input: ApiUpdateProfileInput;
}>;


export type ApiUpdateProfileMutation = { updateProfile: { success: boolean | null, message: string, profile: { id: string, profileId: string, username: string, fullName: string, email: string | null, locationId: string | null, locationName: string | null, profilePicture: string | null, category: string, bio: string | null, link: string | null, genres: Array<string> } | null } };

export type ApiGetCommentsQueryVariables = Exact<{
  contentId: string;
  type: ApiCommentContentType;
}>;


export type ApiGetCommentsQuery = { getComments: Array<{ id: string, profileId: string, contentId: string, type: ApiCommentContentType, username: string | null, avatar: string | null, role: string | null, text: string, createdAt: string, updatedAt: string | null, replyCount: number | null }> };

export type ApiGetCommentRepliesQueryVariables = Exact<{
  commentId: string;
}>;


export type ApiGetCommentRepliesQuery = { getCommentReplies: Array<{ id: string, profileId: string, username: string | null, avatar: string | null, role: string | null, text: string, createdAt: string, updatedAt: string | null }> };

export type ApiCreateCommentMutationVariables = Exact<{
  input: ApiCreateCommentInput;
}>;


export type ApiCreateCommentMutation = { createComment: { success: boolean | null, data: { id: string, profileId: string, text: string } | null } };

export type ApiDeleteCommentMutationVariables = Exact<{
  commentId: string;
  profileId: string;
}>;


export type ApiDeleteCommentMutation = { deleteComment: { statusCode: number | null, success: boolean | null, message: string | null } };

export type ApiCreateCommentReplyMutationVariables = Exact<{
  input: ApiCreateCommentReplyInput;
}>;


export type ApiCreateCommentReplyMutation = { createCommentReply: { success: boolean | null, data: { id: string } | null } };

export type ApiDeleteCommentReplyMutationVariables = Exact<{
  replyId: string;
  profileId: string;
}>;


export type ApiDeleteCommentReplyMutation = { deleteCommentReply: { statusCode: number | null, success: boolean | null, message: string | null } };

export type ApiContentLikersQueryVariables = Exact<{
  contentId: string;
  type: ApiLikeContentType;
}>;


export type ApiContentLikersQuery = { contentLikers: Array<{ profileId: string, fullName: string | null, username: string | null, profileUrl: string | null, isVerified: boolean | null, role: string | null, isFollowing: boolean | null }> | null };

export type ApiPostLikeStatsQueryVariables = Exact<{
  contentId: string;
  type: ApiLikeContentType;
}>;


export type ApiPostLikeStatsQuery = { contentLikers: Array<{ profileId: string }> | null };

export type ApiToggleLikeMutationVariables = Exact<{
  contentId: string;
  type: ApiLikeContentType;
  profileId: string;
}>;


export type ApiToggleLikeMutation = { toggleLike: { success: boolean | null, message: string | null, liked: boolean | null, count: number | null } };

export type ApiCreateReportMutationVariables = Exact<{
  input: ApiReportInput;
}>;


export type ApiCreateReportMutation = { createReport: { success: boolean | null, message: string | null } };

export type ApiCreateChatReportMutationVariables = Exact<{
  input: ApiChatReportInput;
}>;


export type ApiCreateChatReportMutation = { createChatReport: { success: boolean | null, message: string | null } };

export type ApiCreateChatProfileReportMutationVariables = Exact<{
  input: ApiChatProfileReportInput;
}>;


export type ApiCreateChatProfileReportMutation = { createChatProfileReport: { success: boolean | null, message: string | null } };

export type ApiMyLibraryCountsQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiMyLibraryCountsQuery = { myLibraryCounts: { message: string | null, counts: { SONG: number, VIDEO: number, ALBUM: number, PLEDGE: number, POST: number, PITCH: number, total: number } | null } };

export type ApiGetLibrarySongsQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetLibrarySongsQuery = { getLibrarySongs: { message: string | null, songs: Array<{ id: string, userId: string, profileId: string, mediaId: string, title: string, mainArtist: string | null, genreId: string | null, isrc: string | null, artWorkKey: string | null, artWorkUrl: string | null, songUrl: string | null, songUrlExpiresIn: number | null, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null, savedAt: string }> } };

export type ApiGetLibraryAlbumsQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetLibraryAlbumsQuery = { getLibraryAlbums: { message: string | null, albums: Array<{ id: string, artistId: string, profileId: string, title: string, description: string | null, artworkKey: string | null, artWorkUrl: string | null, mainArtists: string | null, genreId: string | null, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null, savedAt: string }> } };

export type ApiGetLibraryVideosQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetLibraryVideosQuery = { getLibraryVideos: { message: string | null, videos: Array<{ id: string, userId: string, profileId: string, mediaId: string, title: string, description: string | null, coverImageUrl: string | null, coverImageKey: string | null, isExclusive: boolean, isPublished: boolean, videoUrl: string | null, videoUrlExpiresIn: number | null, createdAt: string, updatedAt: string | null, savedAt: string }> } };

export type ApiGetLibraryPostsQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetLibraryPostsQuery = { getLibraryPosts: { message: string | null, posts: Array<{ id: string, userId: string, profileId: string, text: string | null, images: Array<string>, isExclusive: boolean, isPublished: boolean, createdAt: string, updatedAt: string | null, savedAt: string }> } };

export type ApiGetLibraryPitchesQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetLibraryPitchesQuery = { getLibraryPitches: { message: string | null, pitches: Array<{ id: string, brandName: string, title: string, category: string | null, honorariumAmount: number | null, honorariumCurrency: string | null, endAt: string, coverImage: string | null, isBookmarked: boolean | null, savedAt: string | null }> } };

export type ApiSaveContentMutationVariables = Exact<{
  profileId: string;
  contentId: string;
  contentType: ApiSavedContentType;
}>;


export type ApiSaveContentMutation = { saveContent: { id: string, userId: string, profileId: string, contentId: string, contentType: ApiSavedContentType, createdAt: string } };

export type ApiUnsaveContentMutationVariables = Exact<{
  profileId: string;
  contentId: string;
  contentType: ApiSavedContentType;
}>;


export type ApiUnsaveContentMutation = { unsaveContent: { success: boolean | null, message: string } };

export type ApiGetNotificationStatusQueryVariables = Exact<{
  profileId: string;
}>;


export type ApiGetNotificationStatusQuery = { getNotificationStatus: { success: boolean | null, message: string | null, isEnableNotifications: boolean } };

export type ApiUpdateNotificationStatusMutationVariables = Exact<{
  input: ApiUpdateNotificationStatusInput;
}>;


export type ApiUpdateNotificationStatusMutation = { updateNotificationStatus: { success: boolean | null, message: string | null, isEnableNotifications: boolean } };

export interface ApiOperations {
  ApplyToPitch: { data: ApiApplyToPitchMutation; variables: ApiApplyToPitchMutationVariables };
  ArtistAccountValidation: { data: ApiArtistAccountValidationMutation; variables: ApiArtistAccountValidationMutationVariables };
  ArtistLogin: { data: ApiArtistLoginMutation; variables: ApiArtistLoginMutationVariables };
  ArtistSetup: { data: ApiArtistSetupMutation; variables: ApiArtistSetupMutationVariables };
  ArtistSignUp: { data: ApiArtistSignUpMutation; variables: ApiArtistSignUpMutationVariables };
  B2bLogin: { data: ApiB2bLoginMutation; variables: ApiB2bLoginMutationVariables };
  B2bSendOtp: { data: ApiB2bSendOtpMutation; variables: ApiB2bSendOtpMutationVariables };
  B2bSetup: { data: ApiB2bSetupMutation; variables: ApiB2bSetupMutationVariables };
  ClosePitch: { data: ApiClosePitchMutation; variables: ApiClosePitchMutationVariables };
  CompleteApplication: { data: ApiCompleteApplicationMutation; variables: ApiCompleteApplicationMutationVariables };
  ConfirmImageUpload: { data: ApiConfirmImageUploadMutation; variables: ApiConfirmImageUploadMutationVariables };
  ConfirmMediaUpload: { data: ApiConfirmMediaUploadMutation; variables: ApiConfirmMediaUploadMutationVariables };
  ContentLikers: { data: ApiContentLikersQuery; variables: ApiContentLikersQueryVariables };
  CreateAlbum: { data: ApiCreateAlbumMutation; variables: ApiCreateAlbumMutationVariables };
  CreateChatProfileReport: { data: ApiCreateChatProfileReportMutation; variables: ApiCreateChatProfileReportMutationVariables };
  CreateChatReport: { data: ApiCreateChatReportMutation; variables: ApiCreateChatReportMutationVariables };
  CreateComment: { data: ApiCreateCommentMutation; variables: ApiCreateCommentMutationVariables };
  CreateCommentReply: { data: ApiCreateCommentReplyMutation; variables: ApiCreateCommentReplyMutationVariables };
  CreateCompetition: { data: ApiCreateCompetitionMutation; variables: ApiCreateCompetitionMutationVariables };
  CreateContact: { data: ApiCreateContactMutation; variables: ApiCreateContactMutationVariables };
  CreateDonationLink: { data: ApiCreateDonationLinkMutation; variables: ApiCreateDonationLinkMutationVariables };
  CreateEntry: { data: ApiCreateEntryMutation; variables: ApiCreateEntryMutationVariables };
  CreateEvent: { data: ApiCreateEventMutation; variables: ApiCreateEventMutationVariables };
  CreateFollowArtist: { data: ApiCreateFollowArtistMutation; variables: ApiCreateFollowArtistMutationVariables };
  CreatePaymentMethodSetup: { data: ApiCreatePaymentMethodSetupMutation; variables: ApiCreatePaymentMethodSetupMutationVariables };
  CreatePitch: { data: ApiCreatePitchMutation; variables: ApiCreatePitchMutationVariables };
  CreatePledge: { data: ApiCreatePledgeMutation; variables: ApiCreatePledgeMutationVariables };
  CreatePledgeContribution: { data: ApiCreatePledgeContributionMutation; variables: ApiCreatePledgeContributionMutationVariables };
  CreatePost: { data: ApiCreatePostMutation; variables: ApiCreatePostMutationVariables };
  CreateReport: { data: ApiCreateReportMutation; variables: ApiCreateReportMutationVariables };
  CreateSong: { data: ApiCreateSongMutation; variables: ApiCreateSongMutationVariables };
  CreateVideo: { data: ApiCreateVideoMutation; variables: ApiCreateVideoMutationVariables };
  DeleteAlbum: { data: ApiDeleteAlbumMutation; variables: ApiDeleteAlbumMutationVariables };
  DeleteComment: { data: ApiDeleteCommentMutation; variables: ApiDeleteCommentMutationVariables };
  DeleteCommentReply: { data: ApiDeleteCommentReplyMutation; variables: ApiDeleteCommentReplyMutationVariables };
  DeleteCompetition: { data: ApiDeleteCompetitionMutation; variables: ApiDeleteCompetitionMutationVariables };
  DeleteEntry: { data: ApiDeleteEntryMutation; variables: ApiDeleteEntryMutationVariables };
  DeleteEvent: { data: ApiDeleteEventMutation; variables: ApiDeleteEventMutationVariables };
  DeletePitch: { data: ApiDeletePitchMutation; variables: ApiDeletePitchMutationVariables };
  DeletePledge: { data: ApiDeletePledgeMutation; variables: ApiDeletePledgeMutationVariables };
  DeletePost: { data: ApiDeletePostMutation; variables: ApiDeletePostMutationVariables };
  DeleteSong: { data: ApiDeleteSongMutation; variables: ApiDeleteSongMutationVariables };
  DeleteVideo: { data: ApiDeleteVideoMutation; variables: ApiDeleteVideoMutationVariables };
  FanLogin: { data: ApiFanLoginMutation; variables: ApiFanLoginMutationVariables };
  FanSetUp: { data: ApiFanSetUpMutation; variables: ApiFanSetUpMutationVariables };
  FanSignUp: { data: ApiFanSignUpMutation; variables: ApiFanSignUpMutationVariables };
  GenerateMediaUploadUrl: { data: ApiGenerateMediaUploadUrlMutation; variables: ApiGenerateMediaUploadUrlMutationVariables };
  GetActivePitches: { data: ApiGetActivePitchesQuery; variables: ApiGetActivePitchesQueryVariables };
  GetAlbumById: { data: ApiGetAlbumByIdQuery; variables: ApiGetAlbumByIdQueryVariables };
  GetAlbumsByArtist: { data: ApiGetAlbumsByArtistQuery; variables: ApiGetAlbumsByArtistQueryVariables };
  GetArtistApplications: { data: ApiGetArtistApplicationsQuery; variables: ApiGetArtistApplicationsQueryVariables };
  GetArtistFollowers: { data: ApiGetArtistFollowersQuery; variables: ApiGetArtistFollowersQueryVariables };
  GetArtistList: { data: ApiGetArtistListQuery; variables: ApiGetArtistListQueryVariables };
  GetArtistMessageBundles: { data: ApiGetArtistMessageBundlesQuery; variables: ApiGetArtistMessageBundlesQueryVariables };
  GetArtistProfileStats: { data: ApiGetArtistProfileStatsQuery; variables: ApiGetArtistProfileStatsQueryVariables };
  GetArtistSubscribers: { data: ApiGetArtistSubscribersQuery; variables: ApiGetArtistSubscribersQueryVariables };
  GetArtistSubscriptionPrice: { data: ApiGetArtistSubscriptionPriceQuery; variables: ApiGetArtistSubscriptionPriceQueryVariables };
  GetArtistsByGenre: { data: ApiGetArtistsByGenreQuery; variables: ApiGetArtistsByGenreQueryVariables };
  GetBrandPitchStats: { data: ApiGetBrandPitchStatsQuery; variables: ApiGetBrandPitchStatsQueryVariables };
  GetBrandPitchesByProfileId: { data: ApiGetBrandPitchesByProfileIdQuery; variables: ApiGetBrandPitchesByProfileIdQueryVariables };
  GetChatAttachmentUploadUrl: { data: ApiGetChatAttachmentUploadUrlMutation; variables: ApiGetChatAttachmentUploadUrlMutationVariables };
  GetCommentReplies: { data: ApiGetCommentRepliesQuery; variables: ApiGetCommentRepliesQueryVariables };
  GetComments: { data: ApiGetCommentsQuery; variables: ApiGetCommentsQueryVariables };
  GetCompetitionDetail: { data: ApiGetCompetitionDetailQuery; variables: ApiGetCompetitionDetailQueryVariables };
  GetCompetitionEntries: { data: ApiGetCompetitionEntriesQuery; variables: ApiGetCompetitionEntriesQueryVariables };
  GetCompetitionEntryDetail: { data: ApiGetCompetitionEntryDetailQuery; variables: ApiGetCompetitionEntryDetailQueryVariables };
  GetCompetitionList: { data: ApiGetCompetitionListQuery; variables: ApiGetCompetitionListQueryVariables };
  GetCompetitionWinner: { data: ApiGetCompetitionWinnerQuery; variables: ApiGetCompetitionWinnerQueryVariables };
  GetCurrentCompetitions: { data: ApiGetCurrentCompetitionsQuery; variables: ApiGetCurrentCompetitionsQueryVariables };
  GetDiscoverFeed: { data: ApiGetDiscoverFeedQuery; variables: ApiGetDiscoverFeedQueryVariables };
  GetDmAccess: { data: ApiGetDmAccessQuery; variables: ApiGetDmAccessQueryVariables };
  GetEventById: { data: ApiGetEventByIdQuery; variables: ApiGetEventByIdQueryVariables };
  GetEventsByProfileId: { data: ApiGetEventsByProfileIdQuery; variables: ApiGetEventsByProfileIdQueryVariables };
  GetFeed: { data: ApiGetFeedQuery; variables: ApiGetFeedQueryVariables };
  GetFollowedArtistList: { data: ApiGetFollowedArtistListQuery; variables: ApiGetFollowedArtistListQueryVariables };
  GetGenres: { data: ApiGetGenresQuery; variables: ApiGetGenresQueryVariables };
  GetImageUploadUrl: { data: ApiGetImageUploadUrlMutation; variables: ApiGetImageUploadUrlMutationVariables };
  GetLibraryAlbums: { data: ApiGetLibraryAlbumsQuery; variables: ApiGetLibraryAlbumsQueryVariables };
  GetLibraryPitches: { data: ApiGetLibraryPitchesQuery; variables: ApiGetLibraryPitchesQueryVariables };
  GetLibraryPosts: { data: ApiGetLibraryPostsQuery; variables: ApiGetLibraryPostsQueryVariables };
  GetLibrarySongs: { data: ApiGetLibrarySongsQuery; variables: ApiGetLibrarySongsQueryVariables };
  GetLibraryVideos: { data: ApiGetLibraryVideosQuery; variables: ApiGetLibraryVideosQueryVariables };
  GetNearbyEvents: { data: ApiGetNearbyEventsQuery; variables: ApiGetNearbyEventsQueryVariables };
  GetNotificationStatus: { data: ApiGetNotificationStatusQuery; variables: ApiGetNotificationStatusQueryVariables };
  GetOpenPitches: { data: ApiGetOpenPitchesQuery; variables: ApiGetOpenPitchesQueryVariables };
  GetPitchApplicationDetails: { data: ApiGetPitchApplicationDetailsQuery; variables: ApiGetPitchApplicationDetailsQueryVariables };
  GetPitchApplications: { data: ApiGetPitchApplicationsQuery; variables: ApiGetPitchApplicationsQueryVariables };
  GetPitchById: { data: ApiGetPitchByIdQuery; variables: ApiGetPitchByIdQueryVariables };
  GetPitchQuestions: { data: ApiGetPitchQuestionsQuery; variables: ApiGetPitchQuestionsQueryVariables };
  GetPlayAlbumLists: { data: ApiGetPlayAlbumListsQuery; variables: ApiGetPlayAlbumListsQueryVariables };
  GetPlaySongLists: { data: ApiGetPlaySongListsQuery; variables: ApiGetPlaySongListsQueryVariables };
  GetPlayVideoLists: { data: ApiGetPlayVideoListsQuery; variables: ApiGetPlayVideoListsQueryVariables };
  GetPledgeById: { data: ApiGetPledgeByIdQuery; variables: ApiGetPledgeByIdQueryVariables };
  GetPledgeContributors: { data: ApiGetPledgeContributorsQuery; variables: ApiGetPledgeContributorsQueryVariables };
  GetPledgesByFanProfileId: { data: ApiGetPledgesByFanProfileIdQuery; variables: ApiGetPledgesByFanProfileIdQueryVariables };
  GetPostByArtistProfile: { data: ApiGetPostByArtistProfileQuery; variables: ApiGetPostByArtistProfileQueryVariables };
  GetPostById: { data: ApiGetPostByIdQuery; variables: ApiGetPostByIdQueryVariables };
  GetProfile: { data: ApiGetProfileQuery; variables: ApiGetProfileQueryVariables };
  GetProfileStats: { data: ApiGetProfileStatsQuery; variables: ApiGetProfileStatsQueryVariables };
  GetRecentReleasedAlbums: { data: ApiGetRecentReleasedAlbumsQuery; variables: ApiGetRecentReleasedAlbumsQueryVariables };
  GetRecommendedVideos: { data: ApiGetRecommendedVideosQuery; variables: ApiGetRecommendedVideosQueryVariables };
  GetSongsByArtist: { data: ApiGetSongsByArtistQuery; variables: ApiGetSongsByArtistQueryVariables };
  GetTopPledges: { data: ApiGetTopPledgesQuery; variables: ApiGetTopPledgesQueryVariables };
  GetTrendingArtists: { data: ApiGetTrendingArtistsQuery; variables: ApiGetTrendingArtistsQueryVariables };
  GetTrendingTracks: { data: ApiGetTrendingTracksQuery; variables: ApiGetTrendingTracksQueryVariables };
  GetUnfollowedArtistList: { data: ApiGetUnfollowedArtistListQuery; variables: ApiGetUnfollowedArtistListQueryVariables };
  GetVideoById: { data: ApiGetVideoByIdQuery; variables: ApiGetVideoByIdQueryVariables };
  GetVideosByArtist: { data: ApiGetVideosByArtistQuery; variables: ApiGetVideosByArtistQueryVariables };
  GoogleLogin: { data: ApiGoogleLoginMutation; variables: ApiGoogleLoginMutationVariables };
  InitiateDmBundlePurchase: { data: ApiInitiateDmBundlePurchaseMutation; variables: ApiInitiateDmBundlePurchaseMutationVariables };
  InitiateDonation: { data: ApiInitiateDonationMutation; variables: ApiInitiateDonationMutationVariables };
  MyArtistSubscriptions: { data: ApiMyArtistSubscriptionsQuery; variables: ApiMyArtistSubscriptionsQueryVariables };
  MyLibraryCounts: { data: ApiMyLibraryCountsQuery; variables: ApiMyLibraryCountsQueryVariables };
  MyPayoutOverview: { data: ApiMyPayoutOverviewQuery; variables: ApiMyPayoutOverviewQueryVariables };
  MyPayoutRequests: { data: ApiMyPayoutRequestsQuery; variables: ApiMyPayoutRequestsQueryVariables };
  OpenPayoutUrl: { data: ApiOpenPayoutUrlMutation; variables: ApiOpenPayoutUrlMutationVariables };
  PaymentHistory: { data: ApiPaymentHistoryQuery; variables: ApiPaymentHistoryQueryVariables };
  PaymentMethods: { data: ApiPaymentMethodsQuery; variables: ApiPaymentMethodsQueryVariables };
  PostLikeStats: { data: ApiPostLikeStatsQuery; variables: ApiPostLikeStatsQueryVariables };
  RejectApplication: { data: ApiRejectApplicationMutation; variables: ApiRejectApplicationMutationVariables };
  RemovePaymentMethod: { data: ApiRemovePaymentMethodMutation; variables: ApiRemovePaymentMethodMutationVariables };
  RequestPayout: { data: ApiRequestPayoutMutation; variables: ApiRequestPayoutMutationVariables };
  RespondToInvitation: { data: ApiRespondToInvitationMutation; variables: ApiRespondToInvitationMutationVariables };
  SaveContent: { data: ApiSaveContentMutation; variables: ApiSaveContentMutationVariables };
  SavePushToken: { data: ApiSavePushTokenMutation; variables: ApiSavePushTokenMutationVariables };
  Search: { data: ApiSearchQuery; variables: ApiSearchQueryVariables };
  SendDmMessage: { data: ApiSendDmMessageMutation; variables: ApiSendDmMessageMutationVariables };
  SendInvitation: { data: ApiSendInvitationMutation; variables: ApiSendInvitationMutationVariables };
  SendOtp: { data: ApiSendOtpMutation; variables: ApiSendOtpMutationVariables };
  SetDefaultPaymentMethod: { data: ApiSetDefaultPaymentMethodMutation; variables: ApiSetDefaultPaymentMethodMutationVariables };
  ShortlistApplication: { data: ApiShortlistApplicationMutation; variables: ApiShortlistApplicationMutationVariables };
  SubscribeToArtist: { data: ApiSubscribeToArtistMutation; variables: ApiSubscribeToArtistMutationVariables };
  ToggleEntryClap: { data: ApiToggleEntryClapMutation; variables: ApiToggleEntryClapMutationVariables };
  ToggleLike: { data: ApiToggleLikeMutation; variables: ApiToggleLikeMutationVariables };
  UnfollowArtist: { data: ApiUnfollowArtistMutation; variables: ApiUnfollowArtistMutationVariables };
  UnsaveContent: { data: ApiUnsaveContentMutation; variables: ApiUnsaveContentMutationVariables };
  UnsubscribeFromArtist: { data: ApiUnsubscribeFromArtistMutation; variables: ApiUnsubscribeFromArtistMutationVariables };
  UpdateAlbum: { data: ApiUpdateAlbumMutation; variables: ApiUpdateAlbumMutationVariables };
  UpdateArtistMessageBundles: { data: ApiUpdateArtistMessageBundlesMutation; variables: ApiUpdateArtistMessageBundlesMutationVariables };
  UpdateArtistSubscriptionPrice: { data: ApiUpdateArtistSubscriptionPriceMutation; variables: ApiUpdateArtistSubscriptionPriceMutationVariables };
  UpdateCompetition: { data: ApiUpdateCompetitionMutation; variables: ApiUpdateCompetitionMutationVariables };
  UpdateEvent: { data: ApiUpdateEventMutation; variables: ApiUpdateEventMutationVariables };
  UpdateNotificationStatus: { data: ApiUpdateNotificationStatusMutation; variables: ApiUpdateNotificationStatusMutationVariables };
  UpdatePaymentMethod: { data: ApiUpdatePaymentMethodMutation; variables: ApiUpdatePaymentMethodMutationVariables };
  UpdatePitch: { data: ApiUpdatePitchMutation; variables: ApiUpdatePitchMutationVariables };
  UpdatePledge: { data: ApiUpdatePledgeMutation; variables: ApiUpdatePledgeMutationVariables };
  UpdatePost: { data: ApiUpdatePostMutation; variables: ApiUpdatePostMutationVariables };
  UpdateProfile: { data: ApiUpdateProfileMutation; variables: ApiUpdateProfileMutationVariables };
  UpdateSong: { data: ApiUpdateSongMutation; variables: ApiUpdateSongMutationVariables };
  UpdateVideo: { data: ApiUpdateVideoMutation; variables: ApiUpdateVideoMutationVariables };
}