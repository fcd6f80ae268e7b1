export const Notifications = {
  title: 'Kom tæt på dine yndlingskunstnere',
  subtitle:
    'Få besked, når kunstnere, du følger, udgiver ny musik, deler eksklusivt indhold, annoncerer events eller skriver til dig.',
  artist: {
    title: 'Hold dig opdateret',
    subtitle: 'Slå notifikationer til, og få besked om nye abonnenter, beskeder og aktivitet på din profil.',
  },
  brand: {
    title: 'Gå ikke glip af noget',
    subtitle:
      'Få besked om nye ansøgninger fra kunstnere, nyt om dine kampagner og vigtige beskeder fra Tolvenrik.',
  },
  actions: {
    enable: 'Slå notifikationer til',
    maybeLater: 'Måske senere',
    cancel: 'Annuller',
    openSettings: 'Åbn indstillinger',
  },
  alert: {
    disabledTitle: 'Notifikationer slået fra',
    disabledMessage: 'Notifikationer er slået fra. Slå dem til i telefonens indstillinger.',
  },
  errorSave: 'Dit valg om notifikationer kunne ikke gemmes.',
};
