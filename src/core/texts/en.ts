/*
 * Gathers the English section objects into the one tree that serves as the English dictionary.
 * Each section is imported from its own module and placed under its own name, which then becomes
 * the first part of its text keys: the title in Donation is flattened to "Donation.title". The
 * tree is also the reference for the Danish one, because the dictionary test rejects a Danish key
 * that is not found here. A new section therefore needs both an import and an entry in the object
 * before its Danish counterpart can pass.
 */
import { Activity } from './en/Activity';
import { ArtistProfileSetup } from './en/ArtistProfileSetup';
import { ArtistSubscribers } from './en/ArtistSubscribers';
import { Auth } from './en/Auth';
import { BrandProfile } from './en/BrandProfile';
import { BrowseByGenre } from './en/BrowseByGenre';
import { Chats } from './en/Chats';
import { Common } from './en/Common';
import { CreatePledge } from './en/CreatePledge';
import { DomainSelection } from './en/DomainSelection';
import { Donation } from './en/Donation';
import { EditProfile } from './en/EditProfile';
import { Events } from './en/Events';
import { Feed } from './en/Feed';
import { FollowArtist } from './en/FollowArtist';
import { Followers } from './en/Followers';
import { Following } from './en/Following';
import { Genres } from './en/Genres';
import { Likes } from './en/Likes';
import { LocationPicker } from './en/LocationPicker';
import { Marketplace } from './en/Marketplace';
import { MessagesSetup } from './en/MessagesSetup';
import { MyPledges } from './en/MyPledges';
import { Notifications } from './en/Notifications';
import { PayoutsSetup } from './en/PayoutsSetup';
import { Personalize } from './en/Personalize';
import { PledgeContribution } from './en/PledgeContribution';
import { PledgeContributors } from './en/PledgeContributors';
import { PledgeDetail } from './en/PledgeDetail';
import { Profile } from './en/Profile';
import { SavedAlbums } from './en/SavedAlbums';
import { SavedPitches } from './en/SavedPitches';
import { SavedPosts } from './en/SavedPosts';
import { SavedSongs } from './en/SavedSongs';
import { SavedVideos } from './en/SavedVideos';
import { Search } from './en/Search';
import { Settings } from './en/Settings';
import { SettingsAppearance } from './en/SettingsAppearance';
import { SettingsContact } from './en/SettingsContact';
import { SettingsEarningsAndPayouts } from './en/SettingsEarningsAndPayouts';
import { SettingsHelpCenter } from './en/SettingsHelpCenter';
import { SettingsNotifications } from './en/SettingsNotifications';
import { SettingsPaymentHistory } from './en/SettingsPaymentHistory';
import { SettingsPaymentMethods } from './en/SettingsPaymentMethods';
import { SettingsPayoutHistory } from './en/SettingsPayoutHistory';
import { SettingsRequestPayout } from './en/SettingsRequestPayout';
import { SubscriptionSetup } from './en/SubscriptionSetup';
import { Subscriptions } from './en/Subscriptions';
import { SuggestedArtists } from './en/SuggestedArtists';
import { Welcome } from './en/Welcome';

/**
 * The shorthand properties tie each key to the imported name, so renaming an import also renames
 * its texts for all users of the keys. The order of entries affects only the order in which texts
 * are listed, not how they are found. The tree has to fit TextTree, so a section may hold only
 * strings and nested records; a number as a leaf would not compile. Sections declared as const
 * keep their literal types here.
 */
export const en = {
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
