/**
 * Maps each answer type to its fields and their types in GraphQL notation, where `!` means never
 * null and brackets mean a list. "data" is the entry point, with queries and mutations side by
 * side; from there, a type's bare name is the next key. `getFeed` gives `FeedAnswer!`, whose
 * `data` is a `FeedItemPage`, whose `items` are `[FeedItem!]!`. Scalars, and names such as
 * `PlayPosition`, have no entry, so a lookup can give undefined though the type doesn't say so.
 * `FeedItem` joins fields of several kinds: `date` from `FeedEvent`, `endDate` from
 * `FeedCompetition`.
 */
export const ANSWER_FIELDS: Record<string, Record<string, string>> = {
 "data": {
  "contentLikers": "[ContentLiker!]",
  "getAlbumById": "Album",
  "getAlbumsByArtist": "[Album!]!",
  "getArtistApplications": "[ArtistApplication!]!",
  "getArtistFollowers": "[ArtistFollower!]!",
  "getArtistList": "[ArtistSummary!]!",
  "getArtistMessageBundles": "MessageBundlesAnswer!",
  "getArtistProfileStats": "ArtistProfileStats!",
  "getArtistSubscribers": "ArtistSubscribersAnswer!",
  "getArtistSubscriptionPrice": "SubscriptionPriceAnswer!",
  "getArtistsByGenre": "[GenreArtist!]!",
  "getBrandPitchStats": "BrandPitchStats",
  "getBrandPitchesByProfileId": "[PitchSummary!]!",
  "getCommentReplies": "[CommentReply!]!",
  "getComments": "[Comment!]!",
  "getCompetitionDetail": "Competition",
  "getCompetitionEntries": "[CompetitionEntry!]!",
  "getCompetitionEntryDetail": "CompetitionEntryDetail",
  "getCompetitionList": "[CompetitionSummary!]!",
  "getCompetitionWinner": "CompetitionWinner",
  "getCurrentCompetitions": "[CurrentCompetition!]!",
  "getDiscoverFeed": "FeedAnswer!",
  "getDmAccess": "DmAccess!",
  "getEventById": "EventDetail",
  "getEventsByProfileId": "[ArtistEvent!]!",
  "getFeed": "FeedAnswer!",
  "getFollowedArtistList": "[ArtistSummary!]!",
  "getGenres": "[Genre!]!",
  "getLibraryAlbums": "LibraryAlbumsAnswer!",
  "getLibraryPitches": "LibraryPitchesAnswer!",
  "getLibraryPosts": "LibraryPostsAnswer!",
  "getLibrarySongs": "LibrarySongsAnswer!",
  "getLibraryVideos": "LibraryVideosAnswer!",
  "getNearbyEvents": "[NearbyEvent!]!",
  "getNotificationStatus": "NotificationStatus!",
  "getOpenPitches": "[PitchSummary!]!",
  "getPitchApplicationDetails": "PitchApplicationDetails",
  "getPitchApplications": "[PitchApplicationSummary!]!",
  "getPitchById": "PitchDetail",
  "getPitchQuestions": "[PitchQuestion!]!",
  "getPlayAlbumLists": "PlaySongLists!",
  "getPlaySongLists": "PlaySongLists!",
  "getPlayVideoLists": "PlayVideoLists!",
  "getPledgeById": "Pledge",
  "getPledgeContributors": "[PledgeContributor!]!",
  "getPledgesByFanProfileId": "[Pledge!]!",
  "getPostByArtistProfile": "[Post!]!",
  "getPostById": "Post",
  "getProfile": "Profile!",
  "getProfileStats": "FanProfileStats!",
  "getRecentReleasedAlbums": "[Album!]!",
  "getRecommendedVideos": "[Video!]!",
  "getSongsByArtist": "[Song!]!",
  "getTopPledges": "[Pledge!]!",
  "getTrendingArtists": "[TrendingArtist!]!",
  "getTrendingTracks": "[Song!]!",
  "getUnfollowedArtistList": "[ArtistSummary!]!",
  "getVideoById": "Video",
  "getVideosByArtist": "[Video!]!",
  "myArtistSubscriptions": "[ArtistSubscription!]!",
  "myCommissionBps": "Int!",
  "myConnectStatus": "ConnectStatus!",
  "myLibraryCounts": "LibraryCountsAnswer!",
  "myPayoutBalance": "[PayoutBalance!]!",
  "myPayoutRequests": "[PayoutRequest!]!",
  "paymentHistory": "[PaymentRecord!]!",
  "paymentMethods": "[PaymentMethod!]!",
  "search": "SearchAnswer",
  "applyToPitch": "ApplyToPitchAnswer!",
  "artistAccountValidation": "Answer!",
  "artistLogin": "LoginAnswer",
  "artistSetup": "Answer!",
  "artistSignUp": "SignUpAnswer!",
  "b2bLogin": "LoginAnswer",
  "b2bSendOtp": "OtpAnswer!",
  "b2bSetup": "Answer!",
  "closePitch": "Answer!",
  "completeApplication": "Answer!",
  "confirmImageUpload": "ConfirmedImage",
  "confirmMediaUpload": "ConfirmedMedia",
  "createAlbum": "AlbumAnswer!",
  "createChatProfileReport": "ReportAnswer!",
  "createChatReport": "ReportAnswer!",
  "createComment": "CreateCommentAnswer!",
  "createCommentReply": "CreateCommentReplyAnswer!",
  "createCompetition": "CreateCompetitionAnswer!",
  "createContact": "CreateContactAnswer!",
  "createDonationLink": "String!",
  "createEntry": "CreateEntryAnswer!",
  "createEvent": "EventAnswer!",
  "createFollowArtist": "Answer!",
  "createPaymentMethodSetup": "PaymentMethodSetup!",
  "createPitch": "PitchAnswer!",
  "createPledge": "Answer!",
  "createPledgeContribution": "Answer!",
  "createPost": "PostAnswer!",
  "createReport": "ReportAnswer!",
  "createSong": "SongAnswer!",
  "createVideo": "VideoAnswer!",
  "deleteAlbum": "Answer!",
  "deleteComment": "DeleteCommentAnswer!",
  "deleteCommentReply": "DeleteCommentAnswer!",
  "deleteCompetition": "CompetitionAnswer!",
  "deleteEntry": "CompetitionAnswer!",
  "deleteEvent": "Answer!",
  "deletePitch": "Answer!",
  "deletePledge": "Answer!",
  "deletePost": "Answer!",
  "deleteSong": "Answer!",
  "deleteVideo": "Answer!",
  "fanLogin": "LoginAnswer",
  "fanSetUp": "Answer!",
  "fanSignUp": "SignUpAnswer!",
  "generateMediaUploadUrl": "MediaUploadTarget!",
  "getChatAttachmentUploadUrl": "UploadTarget!",
  "getImageUploadUrl": "UploadTarget!",
  "googleLogin": "LoginAnswer",
  "initiateDmBundlePurchase": "DmBundlePurchase!",
  "initiateDonation": "DonationCheckout!",
  "otpSend": "OtpAnswer!",
  "rejectApplication": "Answer!",
  "requestPayout": "PayoutRequest!",
  "respondToInvitation": "Answer!",
  "saveContent": "SavedContentRecord!",
  "savePushToken": "Boolean!",
  "sendDmMessage": "SentDmMessage!",
  "sendInvitation": "Answer!",
  "setDefaultPaymentMethod": "Boolean!",
  "shortlistApplication": "Answer!",
  "subscribeToArtist": "SubscribeAnswer!",
  "toggleEntryClap": "ToggleEntryClapAnswer!",
  "toggleLike": "ToggleLikeAnswer!",
  "unfollowArtist": "Answer!",
  "unsaveContent": "Answer!",
  "unsubscribeFromArtist": "ArtistSubscription!",
  "updateAlbum": "AlbumAnswer!",
  "updateArtistMessageBundles": "MessageBundlesAnswer!",
  "updateArtistSubscriptionPrice": "SubscriptionPriceAnswer!",
  "updateCompetition": "CompetitionAnswer!",
  "updateEvent": "Answer!",
  "updateNotificationStatus": "NotificationStatus!",
  "updatePaymentMethod": "PaymentMethod!",
  "updatePitch": "PitchAnswer!",
  "updatePledge": "Answer!",
  "updatePost": "PostAnswer!",
  "updateProfile": "UpdateProfileAnswer!",
  "updateSong": "SongAnswer!",
  "updateVideo": "VideoAnswer!"
 },
 "AccountUser": {
  "email": "String!",
  "id": "ID!",
  "role": "String!"
 },
 "Album": {
  "albumSongs": "[AlbumSong!]",
  "artistId": "ID!",
  "createdAt": "String!",
  "genreId": "ID!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "isPublished": "Boolean!",
  "profileId": "ID!",
  "title": "String!"
 },
 "AlbumAnswer": {
  "data": "Album",
  "message": "String!"
 },
 "AlbumSong": {
  "albumId": "ID!",
  "createdAt": "String!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "isPublished": "Boolean!",
  "mediaId": "ID!",
  "title": "String!"
 },
 "Answer": {
  "message": "String!"
 },
 "ApplyToPitchAnswer": {
  "message": "String!"
 },
 "ArtistApplication": {
  "brandFullName": "String!",
  "createdAt": "String!",
  "endAt": "String!",
  "id": "ID!",
  "pitchId": "ID!",
  "pitchTitle": "String!",
  "status": "String!"
 },
 "ArtistEvent": {
  "date": "String!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "title": "String!"
 },
 "ArtistFollower": {
  "fullName": "String!",
  "id": "ID!",
  "isFollowing": "Boolean!",
  "isVerified": "Boolean!",
  "role": "String!",
  "userId": "ID!",
  "username": "String!"
 },
 "ArtistProfileStats": {
  "contentUploadsCount": "Int!",
  "followersCount": "Int!",
  "subscribersCount": "Int!"
 },
 "ArtistSubscriber": {
  "fullName": "String!",
  "userName": "String!"
 },
 "ArtistSubscribersAnswer": {
  "subscribers": "[ArtistSubscriber!]!"
 },
 "ArtistSubscription": {
  "artistProfileId": "ID!",
  "cancelAtPeriodEnd": "Boolean!",
  "hasAccess": "Boolean!",
  "id": "ID!",
  "isFree": "Boolean!",
  "isPaid": "Boolean!",
  "status": "String!"
 },
 "ArtistSummary": {
  "fullName": "String!",
  "id": "ID!",
  "username": "String!"
 },
 "BrandPitchStats": {
  "totalActivePitches": "Int!",
  "totalApplications": "Int!",
  "totalShortlisted": "Int!"
 },
 "Comment": {
  "contentId": "ID!",
  "createdAt": "String!",
  "id": "ID!",
  "profileId": "ID!",
  "text": "String!",
  "type": "CommentContentType!"
 },
 "CommentReply": {
  "createdAt": "String!",
  "id": "ID!",
  "profileId": "ID!",
  "text": "String!"
 },
 "Competition": {
  "endDate": "String!",
  "entries": "[CompetitionEntrant!]",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "profileId": "ID!",
  "title": "String!",
  "userId": "ID!"
 },
 "CompetitionAnswer": {},
 "CompetitionEntrant": {
  "id": "ID!",
  "profileId": "ID!"
 },
 "CompetitionEntry": {
  "clapsCount": "Int!",
  "commentsCount": "Int!",
  "id": "ID!",
  "profileId": "ID!",
  "serialNo": "Int!"
 },
 "CompetitionEntryDetail": {
  "clapsCount": "Int!",
  "commentsCount": "Int!",
  "competitionId": "ID!",
  "id": "ID!",
  "profileId": "ID!",
  "userId": "ID!"
 },
 "CompetitionParticipant": {
  "profileId": "ID!"
 },
 "CompetitionSummary": {
  "endDate": "String!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "participants": "[CompetitionParticipant!]",
  "title": "String!"
 },
 "CompetitionWinner": {
  "clapsCount": "Int!",
  "commentsCount": "Int!",
  "entryId": "ID!",
  "profileId": "ID!"
 },
 "ConfirmedImage": {},
 "ConfirmedMedia": {},
 "ConnectStatus": {
  "connected": "Boolean!",
  "detailsSubmitted": "Boolean!",
  "payoutsEnabled": "Boolean!"
 },
 "Contact": {
  "createdAt": "String!",
  "id": "ID!",
  "profileId": "ID!",
  "status": "String!",
  "text": "String!",
  "updatedAt": "String!",
  "userId": "ID!"
 },
 "ContentCounts": {},
 "ContentLiker": {
  "profileId": "ID!"
 },
 "CreateCommentAnswer": {
  "data": "CreatedComment"
 },
 "CreateCommentReplyAnswer": {
  "data": "CreatedComment"
 },
 "CreateCompetitionAnswer": {
  "data": "Competition"
 },
 "CreateContactAnswer": {
  "contact": "Contact"
 },
 "CreateEntryAnswer": {
  "data": "CreatedEntry"
 },
 "CreatedComment": {
  "id": "ID!",
  "profileId": "ID!",
  "text": "String!"
 },
 "CreatedEntry": {
  "id": "ID!"
 },
 "CurrentCompetition": {
  "endDate": "String!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "profileId": "ID!",
  "title": "String!"
 },
 "DeleteCommentAnswer": {},
 "DmAccess": {
  "bundles": "[DmBundle!]!",
  "canSend": "Boolean!",
  "hasPurchased": "Boolean!",
  "remainingCredits": "Int!",
  "requiresPayment": "Boolean!"
 },
 "DmBundle": {
  "currency": "String!",
  "id": "ID!",
  "messageCount": "Int!",
  "name": "String!",
  "price": "Float!"
 },
 "DmBundlePurchase": {
  "paymentId": "ID!",
  "status": "String!",
  "transactionId": "String!"
 },
 "DonationCheckout": {
  "paymentId": "ID!",
  "transactionId": "String!"
 },
 "EntryClap": {
  "count": "Int!",
  "liked": "Boolean!"
 },
 "EventAnswer": {
  "data": "PublishedEvent",
  "message": "String!"
 },
 "EventDetail": {
  "date": "String!",
  "id": "ID!",
  "profileId": "ID!",
  "ticketPurchaseLinks": "[String!]!",
  "title": "String!"
 },
 "FanProfileStats": {
  "followingCount": "Int!",
  "savedContentCount": "Int!",
  "subscriptionsCount": "Int!"
 },
 "FeedAlbum": {
  "counts": "ContentCounts",
  "createdAt": "String!",
  "id": "ID!",
  "isBookmarked": "Boolean!",
  "isExclusive": "Boolean!",
  "profileId": "ID!",
  "title": "String!",
  "type": "String!"
 },
 "FeedAnswer": {
  "data": "FeedItemPage"
 },
 "FeedCompetition": {
  "counts": "ContentCounts",
  "createdAt": "String!",
  "endDate": "String!",
  "id": "ID!",
  "isBookmarked": "Boolean!",
  "isExclusive": "Boolean!",
  "profileId": "ID!",
  "title": "String!",
  "type": "String!"
 },
 "FeedEvent": {
  "counts": "ContentCounts",
  "createdAt": "String!",
  "date": "String!",
  "id": "ID!",
  "isBookmarked": "Boolean!",
  "isExclusive": "Boolean!",
  "profileId": "ID!",
  "title": "String!",
  "type": "String!"
 },
 "FeedItem": {
  "counts": "ContentCounts",
  "createdAt": "String!",
  "id": "ID!",
  "isBookmarked": "Boolean!",
  "isExclusive": "Boolean!",
  "profileId": "ID!",
  "title": "String!",
  "type": "String!",
  "endDate": "String!",
  "date": "String!"
 },
 "FeedItemPage": {
  "items": "[FeedItem!]!",
  "pagination": "FeedPagination"
 },
 "FeedPagination": {
  "hasMore": "Boolean!",
  "limit": "Int!"
 },
 "FeedPost": {
  "counts": "ContentCounts",
  "createdAt": "String!",
  "id": "ID!",
  "isBookmarked": "Boolean!",
  "isExclusive": "Boolean!",
  "profileId": "ID!",
  "type": "String!"
 },
 "FeedSong": {
  "counts": "ContentCounts",
  "createdAt": "String!",
  "id": "ID!",
  "isBookmarked": "Boolean!",
  "isExclusive": "Boolean!",
  "profileId": "ID!",
  "title": "String!",
  "type": "String!"
 },
 "FeedVideo": {
  "counts": "ContentCounts",
  "createdAt": "String!",
  "id": "ID!",
  "isBookmarked": "Boolean!",
  "isExclusive": "Boolean!",
  "profileId": "ID!",
  "title": "String!",
  "type": "String!"
 },
 "FoundArtist": {
  "fullName": "String!",
  "id": "ID!",
  "isTrending": "Boolean!",
  "username": "String!"
 },
 "FoundPost": {
  "id": "ID!",
  "images": "[String!]!",
  "isExclusive": "Boolean!"
 },
 "Genre": {
  "id": "ID!",
  "name": "String!"
 },
 "GenreArtist": {
  "createdAt": "String!",
  "fullName": "String!",
  "id": "ID!",
  "isActive": "Boolean!",
  "userId": "ID!",
  "username": "String!"
 },
 "LibraryAlbum": {
  "artistId": "ID!",
  "createdAt": "String!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "isPublished": "Boolean!",
  "profileId": "ID!",
  "savedAt": "String!",
  "title": "String!"
 },
 "LibraryAlbumsAnswer": {
  "albums": "[LibraryAlbum!]!"
 },
 "LibraryCounts": {
  "ALBUM": "Int!",
  "PITCH": "Int!",
  "PLEDGE": "Int!",
  "POST": "Int!",
  "SONG": "Int!",
  "VIDEO": "Int!",
  "total": "Int!"
 },
 "LibraryCountsAnswer": {
  "counts": "LibraryCounts"
 },
 "LibraryPitchesAnswer": {
  "pitches": "[PitchSummary!]!"
 },
 "LibraryPost": {
  "createdAt": "String!",
  "id": "ID!",
  "images": "[String!]!",
  "isExclusive": "Boolean!",
  "isPublished": "Boolean!",
  "profileId": "ID!",
  "savedAt": "String!",
  "userId": "ID!"
 },
 "LibraryPostsAnswer": {
  "posts": "[LibraryPost!]!"
 },
 "LibrarySong": {
  "createdAt": "String!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "isPublished": "Boolean!",
  "mediaId": "ID!",
  "profileId": "ID!",
  "savedAt": "String!",
  "title": "String!",
  "userId": "ID!"
 },
 "LibrarySongsAnswer": {
  "songs": "[LibrarySong!]!"
 },
 "LibraryVideo": {
  "createdAt": "String!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "isPublished": "Boolean!",
  "mediaId": "ID!",
  "profileId": "ID!",
  "savedAt": "String!",
  "title": "String!",
  "userId": "ID!"
 },
 "LibraryVideosAnswer": {
  "videos": "[LibraryVideo!]!"
 },
 "LoginAnswer": {
  "isAccountValidation": "Boolean!",
  "isNewUser": "Boolean!",
  "isSetup": "Boolean!",
  "isSignUp": "Boolean!",
  "isVerified": "Boolean!",
  "tokens": "SessionTokens",
  "user": "AccountUser"
 },
 "MediaUploadTarget": {
  "expiresIn": "Int!",
  "mediaId": "ID!",
  "objectKey": "String!",
  "uploadUrl": "String!"
 },
 "MessageBundle": {
  "currency": "String!",
  "id": "ID!",
  "isActive": "Boolean!",
  "messageCount": "Int!",
  "name": "String!",
  "price": "Float!",
  "profileId": "ID!"
 },
 "MessageBundlesAnswer": {
  "bundles": "[MessageBundle!]"
 },
 "NearbyEvent": {
  "date": "String!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "title": "String!"
 },
 "NotificationStatus": {
  "isEnableNotifications": "Boolean!"
 },
 "OtpAnswer": {
  "email": "String!",
  "message": "String!"
 },
 "PaymentMethod": {
  "expMonth": "Int!",
  "expYear": "Int!",
  "id": "ID!",
  "last4": "String!"
 },
 "PaymentMethodSetup": {
  "checkoutSessionId": "ID!"
 },
 "PaymentRecord": {
  "amountInCents": "Int!",
  "artistProfileId": "ID!",
  "createdAt": "String!",
  "currency": "String!",
  "id": "ID!",
  "kind": "String!",
  "status": "String!"
 },
 "PayoutBalance": {
  "availableInCents": "Int!",
  "currency": "String!"
 },
 "PayoutRequest": {
  "amountInCents": "Int!",
  "createdAt": "String!",
  "currency": "String!",
  "id": "ID!",
  "status": "String!"
 },
 "PitchAnswer": {
  "message": "String!"
 },
 "PitchAnswerToQuestion": {
  "answer": "String!",
  "id": "ID!",
  "question": "String!"
 },
 "PitchApplicationDetails": {
  "artistName": "String!",
  "brandName": "String!",
  "id": "ID!",
  "isVerified": "Boolean!",
  "pitchId": "ID!",
  "pitchName": "String!",
  "questions": "[PitchAnswerToQuestion!]",
  "status": "String!",
  "submittedAt": "String!"
 },
 "PitchApplicationSummary": {
  "artistName": "String!",
  "pitchName": "String!",
  "status": "String!"
 },
 "PitchDetail": {
  "brandUsername": "String!",
  "endAt": "String!",
  "isOwner": "Boolean!",
  "pitchTitle": "String!",
  "profileId": "ID!"
 },
 "PitchQuestion": {
  "id": "ID!",
  "question": "String!",
  "required": "Boolean!"
 },
 "PitchSummary": {
  "brandName": "String!",
  "endAt": "String!",
  "id": "ID!",
  "title": "String!"
 },
 "PlaySongItem": {
  "counts": "ContentCounts",
  "createdAt": "String!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "position": "PlayPosition!",
  "profileId": "ID!",
  "title": "String!",
  "type": "String!"
 },
 "PlaySongItems": {
  "items": "[PlaySongItem!]!"
 },
 "PlaySongLists": {
  "data": "PlaySongItems"
 },
 "PlayVideoItem": {
  "counts": "ContentCounts",
  "id": "ID!",
  "isBookmarked": "Boolean!",
  "position": "PlayPosition!",
  "profileId": "ID!",
  "title": "String!"
 },
 "PlayVideoItems": {
  "items": "[PlayVideoItem!]!"
 },
 "PlayVideoLists": {
  "data": "PlayVideoItems"
 },
 "Pledge": {
  "createdAt": "String!",
  "currency": "String!",
  "description": "String!",
  "endDate": "String!",
  "fanProfileId": "ID!",
  "fanUsername": "String!",
  "id": "ID!",
  "pledgedAmount": "Float!",
  "status": "String!",
  "targetAmount": "Float!",
  "title": "String!",
  "updatedAt": "String!"
 },
 "PledgeContributor": {
  "name": "String!",
  "profileId": "ID!",
  "username": "String!"
 },
 "Post": {
  "createdAt": "String!",
  "id": "ID!",
  "images": "[String!]!",
  "isExclusive": "Boolean!",
  "profileId": "ID!",
  "userId": "ID!"
 },
 "PostAnswer": {
  "data": "Post",
  "message": "String!"
 },
 "Profile": {
  "category": "String!",
  "fullName": "String!",
  "genres": "[String!]!",
  "id": "ID!",
  "isVerified": "Boolean!",
  "profileId": "ID!",
  "username": "String!"
 },
 "PublishedEvent": {
  "address": "String!",
  "createdAt": "String!",
  "date": "String!",
  "eventDetails": "String!",
  "id": "ID!",
  "images": "[String!]!",
  "isExclusive": "Boolean!",
  "isPublished": "Boolean!",
  "latitude": "Float!",
  "longitude": "Float!",
  "profileId": "ID!",
  "ticketPurchaseLinks": "[String!]!",
  "time": "String!",
  "title": "String!",
  "userId": "ID!",
  "venueName": "String!"
 },
 "ReportAnswer": {},
 "SavedContentRecord": {
  "contentId": "ID!",
  "contentType": "SavedContentType!",
  "createdAt": "String!",
  "id": "ID!",
  "profileId": "ID!",
  "userId": "ID!"
 },
 "SavedSong": {
  "createdAt": "String!",
  "genreId": "ID!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "isPublished": "Boolean!",
  "mainArtist": "String!",
  "mediaId": "ID!",
  "profileId": "ID!",
  "title": "String!"
 },
 "SearchAnswer": {
  "albums": "[Album!]!",
  "artists": "[FoundArtist!]!",
  "events": "[ArtistEvent!]!",
  "posts": "[FoundPost!]!",
  "songs": "[Song!]!",
  "videos": "[Video!]!"
 },
 "SentDmMessage": {
  "messageId": "ID!"
 },
 "SessionTokens": {
  "accessToken": "String!",
  "refreshToken": "String!"
 },
 "SignUpAnswer": {
  "message": "String!"
 },
 "Song": {
  "createdAt": "String!",
  "genreId": "ID!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "isPublished": "Boolean!",
  "mainArtist": "String!",
  "mediaId": "ID!",
  "profileId": "ID!",
  "title": "String!",
  "userId": "ID!"
 },
 "SongAnswer": {
  "data": "SavedSong",
  "message": "String!"
 },
 "SubscribeAnswer": {
  "artistProfileId": "ID!",
  "cancelAtPeriodEnd": "Boolean!",
  "hasAccess": "Boolean!",
  "isFree": "Boolean!",
  "isPaid": "Boolean!",
  "status": "String!"
 },
 "SubscriptionPrice": {
  "amount": "Float!",
  "id": "ID!",
  "isActive": "Boolean!",
  "profileId": "ID!"
 },
 "SubscriptionPriceAnswer": {
  "subscriptionPrice": "SubscriptionPrice"
 },
 "ToggleEntryClapAnswer": {
  "data": "EntryClap"
 },
 "ToggleLikeAnswer": {},
 "TrendingArtist": {
  "fullName": "String!",
  "id": "ID!",
  "isTrending": "Boolean!",
  "userId": "ID!",
  "username": "String!"
 },
 "UpdateProfileAnswer": {
  "message": "String!",
  "profile": "Profile"
 },
 "UploadTarget": {
  "key": "String!",
  "publicUrl": "String!",
  "uploadUrl": "String!"
 },
 "Video": {
  "createdAt": "String!",
  "id": "ID!",
  "isExclusive": "Boolean!",
  "isPublished": "Boolean!",
  "mediaId": "ID!",
  "profileId": "ID!",
  "title": "String!",
  "userId": "ID!"
 },
 "VideoAnswer": {
  "data": "Video",
  "message": "String!"
 }
};
