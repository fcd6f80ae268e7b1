import type { GraphQLResolveInfo } from 'graphql';
import type { RequestContext } from './context';
export type Maybe<T> = T | null | undefined;
export type InputMaybe<T> = T | null | undefined;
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

export type Answer = {
  __typename?: 'Answer';
  message: Scalars['String']['output'];
  success: Scalars['Boolean']['output'];
};

export type ArtistAccountValidationInput = {
  phone_number: Scalars['String']['input'];
  profileId: Scalars['ID']['input'];
  verification_links: Array<Scalars['String']['input']>;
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

export type ArtistSummary = {
  __typename?: 'ArtistSummary';
  /** Only on the caller's own profiles. */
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

export type Genre = {
  __typename?: 'Genre';
  id: Scalars['ID']['output'];
  imageUrl?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
};

export type GoogleLoginInput = {
  idToken: Scalars['String']['input'];
  userType?: InputMaybe<Scalars['String']['input']>;
};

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
  tokens: SessionTokens;
  user: AccountUser;
};

export type MessageBundleSetupInput = {
  messageCount: Scalars['Float']['input'];
  name: Scalars['String']['input'];
  price: Scalars['Float']['input'];
};

export type Mutation = {
  __typename?: 'Mutation';
  artistAccountValidation: Answer;
  artistLogin: LoginAnswer;
  artistSetup: Answer;
  artistSignUp: SignUpAnswer;
  b2bLogin: LoginAnswer;
  b2bSendOtp: OtpAnswer;
  b2bSetup: Answer;
  createFollowArtist: Answer;
  fanLogin: LoginAnswer;
  fanSetUp: Answer;
  fanSignUp: SignUpAnswer;
  googleLogin: LoginAnswer;
  otpSend: OtpAnswer;
  unfollowArtist: Answer;
  updateProfile: UpdateProfileAnswer;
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


export type MutationCreateFollowArtistArgs = {
  artistProfileId: Scalars['ID']['input'];
  fanId: Scalars['ID']['input'];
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


export type MutationGoogleLoginArgs = {
  input: GoogleLoginInput;
};


export type MutationOtpSendArgs = {
  input: OtpInput;
};


export type MutationUnfollowArtistArgs = {
  artistProfileId: Scalars['ID']['input'];
  fanId: Scalars['ID']['input'];
};


export type MutationUpdateProfileArgs = {
  input: UpdateProfileInput;
};

export type OtpAnswer = {
  __typename?: 'OtpAnswer';
  email: Scalars['String']['output'];
  message: Scalars['String']['output'];
  success: Scalars['Boolean']['output'];
};

export type OtpInput = {
  email: Scalars['String']['input'];
  /** What the person says they are. The sign-in that follows decides. */
  expectedRole?: InputMaybe<Scalars['String']['input']>;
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

export type Query = {
  __typename?: 'Query';
  getArtistFollowers: Array<ArtistFollower>;
  getArtistList: Array<ArtistSummary>;
  getArtistProfileStats: ArtistProfileStats;
  getFollowedArtistList: Array<ArtistSummary>;
  getGenres: Array<Genre>;
  getProfile: Profile;
  getProfileStats: FanProfileStats;
  getTrendingArtists: Array<TrendingArtist>;
  getUnfollowedArtistList: Array<ArtistSummary>;
};


export type QueryGetArtistFollowersArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetArtistProfileStatsArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetFollowedArtistListArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetProfileArgs = {
  profileId: Scalars['ID']['input'];
  userId?: InputMaybe<Scalars['ID']['input']>;
};


export type QueryGetProfileStatsArgs = {
  profileId: Scalars['ID']['input'];
};


export type QueryGetTrendingArtistsArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetUnfollowedArtistListArgs = {
  profileId: Scalars['ID']['input'];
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
  success: Scalars['Boolean']['output'];
};

export type SignUpInput = {
  /** Unused: the address is the one that the caller signed in with. */
  email?: InputMaybe<Scalars['String']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  location: Scalars['String']['input'];
  longitude?: InputMaybe<Scalars['Float']['input']>;
  username: Scalars['String']['input'];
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

export type UpdateProfileAnswer = {
  __typename?: 'UpdateProfileAnswer';
  message: Scalars['String']['output'];
  profile?: Maybe<Profile>;
  success: Scalars['Boolean']['output'];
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





/** Mapping between all available schema types and the resolvers types */
export type ResolversTypes = {
  AccountUser: ResolverTypeWrapper<AccountUser>;
  Answer: ResolverTypeWrapper<Answer>;
  ArtistAccountValidationInput: ArtistAccountValidationInput;
  ArtistFollower: ResolverTypeWrapper<ArtistFollower>;
  ArtistLoginInput: ArtistLoginInput;
  ArtistProfileStats: ResolverTypeWrapper<ArtistProfileStats>;
  ArtistSetupInput: ArtistSetupInput;
  ArtistSignUpInput: ArtistSignUpInput;
  ArtistSummary: ResolverTypeWrapper<ArtistSummary>;
  B2bLoginInput: B2bLoginInput;
  B2bSetupInput: B2bSetupInput;
  Boolean: ResolverTypeWrapper<Scalars['Boolean']['output']>;
  FanLoginInput: FanLoginInput;
  FanProfileStats: ResolverTypeWrapper<FanProfileStats>;
  FanSetUpInput: FanSetUpInput;
  Float: ResolverTypeWrapper<Scalars['Float']['output']>;
  Genre: ResolverTypeWrapper<Genre>;
  GoogleLoginInput: GoogleLoginInput;
  ID: ResolverTypeWrapper<Scalars['ID']['output']>;
  Int: ResolverTypeWrapper<Scalars['Int']['output']>;
  LocationInput: LocationInput;
  LoginAnswer: ResolverTypeWrapper<LoginAnswer>;
  MessageBundleSetupInput: MessageBundleSetupInput;
  Mutation: ResolverTypeWrapper<Record<PropertyKey, never>>;
  OtpAnswer: ResolverTypeWrapper<OtpAnswer>;
  OtpInput: OtpInput;
  Profile: ResolverTypeWrapper<Profile>;
  Query: ResolverTypeWrapper<Record<PropertyKey, never>>;
  SessionTokens: ResolverTypeWrapper<SessionTokens>;
  SignUpAnswer: ResolverTypeWrapper<SignUpAnswer>;
  SignUpInput: SignUpInput;
  String: ResolverTypeWrapper<Scalars['String']['output']>;
  TrendingArtist: ResolverTypeWrapper<TrendingArtist>;
  UpdateProfileAnswer: ResolverTypeWrapper<UpdateProfileAnswer>;
  UpdateProfileInput: UpdateProfileInput;
};

/** Mapping between all available schema types and the resolvers parents */
export type ResolversParentTypes = {
  AccountUser: AccountUser;
  Answer: Answer;
  ArtistAccountValidationInput: ArtistAccountValidationInput;
  ArtistFollower: ArtistFollower;
  ArtistLoginInput: ArtistLoginInput;
  ArtistProfileStats: ArtistProfileStats;
  ArtistSetupInput: ArtistSetupInput;
  ArtistSignUpInput: ArtistSignUpInput;
  ArtistSummary: ArtistSummary;
  B2bLoginInput: B2bLoginInput;
  B2bSetupInput: B2bSetupInput;
  Boolean: Scalars['Boolean']['output'];
  FanLoginInput: FanLoginInput;
  FanProfileStats: FanProfileStats;
  FanSetUpInput: FanSetUpInput;
  Float: Scalars['Float']['output'];
  Genre: Genre;
  GoogleLoginInput: GoogleLoginInput;
  ID: Scalars['ID']['output'];
  Int: Scalars['Int']['output'];
  LocationInput: LocationInput;
  LoginAnswer: LoginAnswer;
  MessageBundleSetupInput: MessageBundleSetupInput;
  Mutation: Record<PropertyKey, never>;
  OtpAnswer: OtpAnswer;
  OtpInput: OtpInput;
  Profile: Profile;
  Query: Record<PropertyKey, never>;
  SessionTokens: SessionTokens;
  SignUpAnswer: SignUpAnswer;
  SignUpInput: SignUpInput;
  String: Scalars['String']['output'];
  TrendingArtist: TrendingArtist;
  UpdateProfileAnswer: UpdateProfileAnswer;
  UpdateProfileInput: UpdateProfileInput;
};

export type AccountUserResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['AccountUser'] = ResolversParentTypes['AccountUser']> = {
  email?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profileId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  role?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type AnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Answer'] = ResolversParentTypes['Answer']> = {
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  success?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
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

export type ArtistSummaryResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['ArtistSummary'] = ResolversParentTypes['ArtistSummary']> = {
  email?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  fullName?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  profilePicture?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  username?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type FanProfileStatsResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['FanProfileStats'] = ResolversParentTypes['FanProfileStats']> = {
  followingCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  savedContentCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  subscriptionsCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type GenreResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Genre'] = ResolversParentTypes['Genre']> = {
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  imageUrl?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  name?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type LoginAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['LoginAnswer'] = ResolversParentTypes['LoginAnswer']> = {
  isAccountValidation?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isNewUser?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isSetup?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isSignUp?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isVerified?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  tokens?: Resolver<ResolversTypes['SessionTokens'], ParentType, ContextType>;
  user?: Resolver<ResolversTypes['AccountUser'], ParentType, ContextType>;
};

export type MutationResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Mutation'] = ResolversParentTypes['Mutation']> = {
  artistAccountValidation?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationArtistAccountValidationArgs, 'input'>>;
  artistLogin?: Resolver<ResolversTypes['LoginAnswer'], ParentType, ContextType, RequireFields<MutationArtistLoginArgs, 'input'>>;
  artistSetup?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationArtistSetupArgs, 'input'>>;
  artistSignUp?: Resolver<ResolversTypes['SignUpAnswer'], ParentType, ContextType, RequireFields<MutationArtistSignUpArgs, 'input'>>;
  b2bLogin?: Resolver<ResolversTypes['LoginAnswer'], ParentType, ContextType, RequireFields<MutationB2bLoginArgs, 'input'>>;
  b2bSendOtp?: Resolver<ResolversTypes['OtpAnswer'], ParentType, ContextType, RequireFields<MutationB2bSendOtpArgs, 'input'>>;
  b2bSetup?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationB2bSetupArgs, 'input'>>;
  createFollowArtist?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationCreateFollowArtistArgs, 'artistProfileId' | 'fanId'>>;
  fanLogin?: Resolver<ResolversTypes['LoginAnswer'], ParentType, ContextType, RequireFields<MutationFanLoginArgs, 'input'>>;
  fanSetUp?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationFanSetUpArgs, 'input'>>;
  fanSignUp?: Resolver<ResolversTypes['SignUpAnswer'], ParentType, ContextType, RequireFields<MutationFanSignUpArgs, 'input'>>;
  googleLogin?: Resolver<ResolversTypes['LoginAnswer'], ParentType, ContextType, RequireFields<MutationGoogleLoginArgs, 'input'>>;
  otpSend?: Resolver<ResolversTypes['OtpAnswer'], ParentType, ContextType, RequireFields<MutationOtpSendArgs, 'input'>>;
  unfollowArtist?: Resolver<ResolversTypes['Answer'], ParentType, ContextType, RequireFields<MutationUnfollowArtistArgs, 'artistProfileId' | 'fanId'>>;
  updateProfile?: Resolver<ResolversTypes['UpdateProfileAnswer'], ParentType, ContextType, RequireFields<MutationUpdateProfileArgs, 'input'>>;
};

export type OtpAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['OtpAnswer'] = ResolversParentTypes['OtpAnswer']> = {
  email?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  success?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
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

export type QueryResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['Query'] = ResolversParentTypes['Query']> = {
  getArtistFollowers?: Resolver<Array<ResolversTypes['ArtistFollower']>, ParentType, ContextType, RequireFields<QueryGetArtistFollowersArgs, 'profileId'>>;
  getArtistList?: Resolver<Array<ResolversTypes['ArtistSummary']>, ParentType, ContextType>;
  getArtistProfileStats?: Resolver<ResolversTypes['ArtistProfileStats'], ParentType, ContextType, RequireFields<QueryGetArtistProfileStatsArgs, 'profileId'>>;
  getFollowedArtistList?: Resolver<Array<ResolversTypes['ArtistSummary']>, ParentType, ContextType, RequireFields<QueryGetFollowedArtistListArgs, 'profileId'>>;
  getGenres?: Resolver<Array<ResolversTypes['Genre']>, ParentType, ContextType>;
  getProfile?: Resolver<ResolversTypes['Profile'], ParentType, ContextType, RequireFields<QueryGetProfileArgs, 'profileId'>>;
  getProfileStats?: Resolver<ResolversTypes['FanProfileStats'], ParentType, ContextType, RequireFields<QueryGetProfileStatsArgs, 'profileId'>>;
  getTrendingArtists?: Resolver<Array<ResolversTypes['TrendingArtist']>, ParentType, ContextType, Partial<QueryGetTrendingArtistsArgs>>;
  getUnfollowedArtistList?: Resolver<Array<ResolversTypes['ArtistSummary']>, ParentType, ContextType, RequireFields<QueryGetUnfollowedArtistListArgs, 'profileId'>>;
};

export type SessionTokensResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['SessionTokens'] = ResolversParentTypes['SessionTokens']> = {
  accessToken?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  refreshToken?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type SignUpAnswerResolvers<ContextType = RequestContext, ParentType extends ResolversParentTypes['SignUpAnswer'] = ResolversParentTypes['SignUpAnswer']> = {
  message?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  profileId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  success?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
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
  success?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
};

export type Resolvers<ContextType = RequestContext> = {
  AccountUser?: AccountUserResolvers<ContextType>;
  Answer?: AnswerResolvers<ContextType>;
  ArtistFollower?: ArtistFollowerResolvers<ContextType>;
  ArtistProfileStats?: ArtistProfileStatsResolvers<ContextType>;
  ArtistSummary?: ArtistSummaryResolvers<ContextType>;
  FanProfileStats?: FanProfileStatsResolvers<ContextType>;
  Genre?: GenreResolvers<ContextType>;
  LoginAnswer?: LoginAnswerResolvers<ContextType>;
  Mutation?: MutationResolvers<ContextType>;
  OtpAnswer?: OtpAnswerResolvers<ContextType>;
  Profile?: ProfileResolvers<ContextType>;
  Query?: QueryResolvers<ContextType>;
  SessionTokens?: SessionTokensResolvers<ContextType>;
  SignUpAnswer?: SignUpAnswerResolvers<ContextType>;
  TrendingArtist?: TrendingArtistResolvers<ContextType>;
  UpdateProfileAnswer?: UpdateProfileAnswerResolvers<ContextType>;
};

