/*
 * Gathers the Danish texts of the namespaces into one object, which is what a lookup in Danish
 * draws on. Each module exports a plain object named after its namespace, and that name becomes
 * the first part of a full key: `title` in Activity is 'Activity.title'. The imports are static,
 * so the namespaces load together and a text is at hand without waiting. `Translated` is imported
 * as a type only and leaves nothing behind at run time.
 */
import { Activity } from './da/Activity';
import { ArtistProfileSetup } from './da/ArtistProfileSetup';
import { ArtistSubscribers } from './da/ArtistSubscribers';
import { Auth } from './da/Auth';
import { BrandProfile } from './da/BrandProfile';
import { BrowseByGenre } from './da/BrowseByGenre';
import { Chats } from './da/Chats';
import { Common } from './da/Common';
import { CreatePledge } from './da/CreatePledge';
import { DomainSelection } from './da/DomainSelection';
import { Donation } from './da/Donation';
import { EditProfile } from './da/EditProfile';
import { Events } from './da/Events';
import { Feed } from './da/Feed';
import { FollowArtist } from './da/FollowArtist';
import { Followers } from './da/Followers';
import { Following } from './da/Following';
import { Genres } from './da/Genres';
import { Likes } from './da/Likes';
import { LocationPicker } from './da/LocationPicker';
import { Marketplace } from './da/Marketplace';
import { MessagesSetup } from './da/MessagesSetup';
import { MyPledges } from './da/MyPledges';
import { Notifications } from './da/Notifications';
import { PayoutsSetup } from './da/PayoutsSetup';
import { Personalize } from './da/Personalize';
import { PledgeContribution } from './da/PledgeContribution';
import { PledgeContributors } from './da/PledgeContributors';
import { PledgeDetail } from './da/PledgeDetail';
import { Profile } from './da/Profile';
import { SavedAlbums } from './da/SavedAlbums';
import { SavedPitches } from './da/SavedPitches';
import { SavedPosts } from './da/SavedPosts';
import { SavedSongs } from './da/SavedSongs';
import { SavedVideos } from './da/SavedVideos';
import { Search } from './da/Search';
import { Settings } from './da/Settings';
import { SettingsAppearance } from './da/SettingsAppearance';
import { SettingsContact } from './da/SettingsContact';
import { SettingsEarningsAndPayouts } from './da/SettingsEarningsAndPayouts';
import { SettingsHelpCenter } from './da/SettingsHelpCenter';
import { SettingsNotifications } from './da/SettingsNotifications';
import { SettingsPaymentHistory } from './da/SettingsPaymentHistory';
import { SettingsPaymentMethods } from './da/SettingsPaymentMethods';
import { SettingsPayoutHistory } from './da/SettingsPayoutHistory';
import { SettingsRequestPayout } from './da/SettingsRequestPayout';
import { SubscriptionSetup } from './da/SubscriptionSetup';
import { Subscriptions } from './da/Subscriptions';
import { SuggestedArtists } from './da/SuggestedArtists';
import { Welcome } from './da/Welcome';
import type { Translated } from './keys';

/**
 * The annotation is where the texts are held against `Translated`. A module such as Activity has
 * no annotation of its own, so a text that doesn't fit the type is reported here and not in the
 * module. The shorthand properties tie each namespace to the name of its import: renaming an
 * export and its import here also renames the namespace that `useTranslation` is called with. The
 * order of the entries differs from that of the imports and has no effect, as texts are found by
 * name.
 */
export const da: Translated = {
  Common,
  SubscriptionSetup,
  MessagesSetup,
  PayoutsSetup,
  DomainSelection,
  Auth,
  Settings,
  SettingsHelpCenter,
  SettingsContact,
  SettingsNotifications,
  SettingsEarningsAndPayouts,
  SettingsRequestPayout,
  SettingsAppearance,
  SettingsPaymentHistory,
  SettingsPayoutHistory,
  SettingsPaymentMethods,
  BrandProfile,
  Profile,
  LocationPicker,
  Welcome,
  Notifications,
  Genres,
  FollowArtist,
  Likes,
  Following,
  Followers,
  ArtistSubscribers,
  SavedSongs,
  SavedAlbums,
  SavedVideos,
  SavedPosts,
  SavedPitches,
  BrowseByGenre,
  Subscriptions,
  Feed,
  Events,
  Personalize,
  ArtistProfileSetup,
  Chats,
  Activity,
  Marketplace,
  Donation,
  CreatePledge,
  SuggestedArtists,
  EditProfile,
  MyPledges,
  PledgeContribution,
  PledgeDetail,
  PledgeContributors,
  Search,
};
