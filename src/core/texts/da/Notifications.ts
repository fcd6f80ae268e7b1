/**
 * Supplies Danish texts for asking to turn on notifications. The artist and brand groups replace
 * only the title and subtitle, so actions, alert and save error must suit all three audiences. The
 * disabled alert sends the user to the device settings, which is where the openSettings label has
 * to lead for the two to make sense together.
 */
export const Notifications = {
  title: 'Hold dig tæt på dine yndlingskunstnere',
  subtitle:
    'Få besked, når kunstnere du følger udgiver ny musik, deler eksklusivt indhold, annoncerer events eller sender dig beskeder.',
  artist: {
    title: 'Hold dig opdateret',
    subtitle:
      'Aktiver notifikationer for at få opdateringer om nye abonnenter, beskeder og aktivitet på din profil.',
  },
  brand: {
    title: 'Gå aldrig glip af en opdatering',
    subtitle: 'Få besked om nye kunstneransøgninger, kampagneopdateringer og vigtige beskeder fra Tolvenrik.',
  },
  actions: {
    enable: 'Aktiver notifikationer',
    maybeLater: 'Måske senere',
    cancel: 'Annuller',
    openSettings: 'Åbn indstillinger',
  },
  alert: {
    disabledTitle: 'Notifikationer slået fra',
    disabledMessage: 'Notifikationer er slået fra. Slå dem til i enhedens indstillinger.',
  },
  errorSave: 'Kunne ikke gemme notifikationsindstillinger.',
};
