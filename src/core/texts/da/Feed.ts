/*
 * Builds the Danish feed section from texts written here and seven groups imported from the feed
 * folder. Besides the feed itself it covers the bottom tabs, album details, video player, comments
 * and reporting. The imported groups enter the object under their own names, so those names become
 * part of the text keys: inside this section the first tutorial title has the key
 * tutorial.steps.feed.title. Renaming an import without keeping the property name would therefore
 * move all the keys of that group.
 */
import { accessibility } from './feed/accessibility';
import { artistOwnerProfile } from './feed/artistOwnerProfile';
import { artistProfile } from './feed/artistProfile';
import { competitionEntries } from './feed/competitionEntries';
import { postMenu } from './feed/postMenu';
import { subscription } from './feed/subscription';
import { tutorial } from './feed/tutorial';

/**
 * Texts with {count} or {username} can place them wherever Danish grammar needs, as in "Vis
 * {count} svar mere", but the names must match the English text. The overflow label "8+" is fixed
 * text and does not follow a count. Some texts state behaviour and are only true while the app
 * acts that way: videoPlayer.unavailable says playback is skipping ahead, and report.anonymous
 * says the reporter stays anonymous. The close label for comments exists under both videoPlayer
 * and comments, so a change of wording has to be made twice.
 */
export const Feed = {
  title: 'Feed',
  tabs: {
    following: 'Følger',
    discover: 'Opdag',
  },
  sound: {
    mute: 'Slå lyden fra',
    unmute: 'Slå lyden til',
  },
  postTypes: {
    video: 'Video',
    post: 'Opslag',
    song: 'Sang',
    album: 'Album',
    competition: 'Konkurrence',
    event: 'Event',
  },
  actions: {
    seeAlbum: 'Se album',
    seeDetails: 'Se detaljer',
    subscribe: 'Abonnér',
  },
  share: { copied: 'Linket er kopieret' },
  competitionCard: {
    entriesLabel: 'Bidrag',
    participantOverflowLabel: '8+',
    overflowEntries: 'Flere bidrag',
  },
  accessibility,
  loadError: {
    title: 'Dit feed kunne ikke indlæses',
    description: 'Prøv igen for at se de nyeste opslag.',
    retry: 'Prøv igen',
  },
  emptyState: {
    title: 'Dit feed venter på dig',
    description: 'Følg nogle kunstnere, så dukker musik, videoer og eksklusivt indhold op her.',
    exploreArtists: 'Find kunstnere',
  },
  placeholder: {
    designNotReady: 'Kommer snart',
  },
  premium: {
    locked: 'Låst',
    subscribeToUnlock: 'Abonnér for at låse op',
  },
  bottomTabs: {
    feed: 'Feed',
    explore: 'Udforsk',
    chats: 'Chats',
    activity: 'Aktivitet',
    marketplace: 'Markedsplads',
    profile: 'Profil',
  },
  albumDetail: {
    loadError: 'Albummet kunne ikke indlæses.',
    goToProfile: 'Gå til profil',
    title: 'Album',
    notFound: 'Albummet blev ikke fundet',
    showMore: 'Vis mere',
    comments: 'Kommentarer',
    showAllComments: 'Vis alle ({count})',
    saveAlbum: 'Gem album',
    unsaveAlbum: 'Fjern album fra gemte',
    playAlbum: 'Afspil album',
    shuffleAlbum: 'Afspil album i tilfældig rækkefølge',
    loveAlbum: 'Giv albummet et hjerte',
    removeLoveAlbum: 'Fjern hjertet fra albummet',
  },
  videoPlayer: {
    loadError: 'Videoen kunne ikke indlæses.',
    unavailable: 'Videoen kan ikke vises. Springer videre…',
    close: 'Luk video',
    fullscreen: 'Fuld skærm',
    exitFullscreen: 'Forlad fuld skærm',
    seek: 'Spol i video',
    settings: 'Videoindstillinger',
    topReplies: 'Populære svar',
    closeComments: 'Luk kommentarer',
    replyTo: 'Svar {username}',
    notFound: 'Videoen blev ikke fundet.',
    openPlayer: 'Åbn videoafspiller',
    clickToPlay: 'Tryk her for at afspille',
    comingSoon: 'Videoafspilleren kommer snart',
  },
  comments: {
    loadError: 'Kommentarerne kunne ikke indlæses.',
    title: '{count} kommentarer',
    close: 'Luk kommentarer',
    reply: 'Svar',
    addComment: 'Skriv en kommentar...',
    replyPlaceholder: 'Svar {username}...',
    viewMoreReplies: 'Vis {count} svar mere',
    hideReplies: 'Skjul svar',
    showReplies: 'Vis svar',
    delete: 'Slet',
    send: 'Send kommentar',
    cancel: 'Annuller',
  },
  postMenu,
  report: {
    whyTitle: 'Hvorfor vil du anmelde det her?',
    anonymous: 'Du er anonym, når du anmelder noget.',
    reasons: {
      spam: 'Spam eller vildledende',
      hateSpeech: 'Hadefuldt eller krænkende indhold',
      copyright: 'Brud på ophavsretten',
      inappropriateContent: 'Upassende indhold (nøgenhed, vold osv.)',
      misleadingCompetition: 'Vildledende konkurrence eller svindel',
    },
    submit: 'Anmeld',
    done: 'Færdig',
    submissionError: 'Vi kunne ikke sende din anmeldelse. Prøv igen.',
    thanksTitle: 'Tak, fordi du siger til',
    thanksBody:
      'Vi har modtaget din anmeldelse. Vores team ser på indholdet og griber ind, hvis der er brug for det.',
  },
  subscription,
  tutorial,
  artistProfile,
  competitionEntries,
  artistOwnerProfile,
};
