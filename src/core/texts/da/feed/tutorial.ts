/**
 * Supplies Danish texts for the app tour. The six steps directly under steps speak to someone
 * following artists; the artist and brand groups hold seven steps each, adding marketplace. Not
 * all steps have the same fields: note and accessBody occur only among the general steps, so a
 * reader must allow for their absence. accessBody is a body without talk of subscribing: for
 * profile it drops "dine abonnementer", and for artistProfiles it drops the closing invitation to
 * subscribe. Facts shared by both versions must be edited in both. The as const keeps the texts
 * readonly and typed as literals.
 */
export const tutorial = {
  actions: {
    exit: 'Afslut tutorial',
    next: 'Næste',
    gotIt: 'Forstået!',
  },
  steps: {
    feed: {
      title: 'Dit Feed',
      body: 'Musik, videoer og nyt fra de kunstnere, du følger, samlet ét sted.',
      note: 'Eksklusivt indhold vises som låst, indtil du abonnerer på en kunstner.',
    },
    explore: {
      title: 'Udforsk',
      body: 'Find nye kunstnere, hør de populære sange, og gå på opdagelse i genrerne.',
    },
    artistProfiles: {
      accessBody: 'Hver kunstner har en profil med musik, videoer og kommende events.',
      title: 'Kom tættere på kunstnere',
      body: 'Hver kunstner har en profil med musik, videoer og kommende events. Abonnér, så får du også det eksklusive indhold.',
      note: 'Hver kunstner bestemmer, hvad der er gratis eller eksklusivt.',
    },
    chats: {
      title: 'Chat med kunstnere',
      body: 'Skriv direkte til de kunstnere, du abonnerer på. Du finder deres svar her.',
      note: 'Adgang til beskeder afhænger af kunstnerens medlemskab.',
    },
    activity: {
      title: 'Gå aldrig glip af nyt',
      body: 'Ny musik, nye events og svar på dine kommentarer. Du ser det først her.',
    },
    profile: {
      accessBody: 'Her har du de kunstnere, du følger, og alt det, du har gemt.',
      title: 'Din Profil',
      body: 'Her har du de kunstnere, du følger, dine abonnementer og alt det, du har gemt.',
    },
    artist: {
      feed: {
        title: 'Dit Feed',
        body: 'Følg med i, hvad andre kunstnere deler, og bland dig i snakken.',
      },
      explore: {
        title: 'Opdag kunstnere',
        body: 'Hør, hvad der er populært, og find nogen at lave musik sammen med.',
      },
      artistProfiles: {
        title: 'Få kontakt til andre kunstnere',
        body: 'Besøg andre kunstnere, hør deres musik, følg dem, og sig hej.',
      },
      chats: {
        title: 'Forbind med dit fællesskab',
        body: 'Svar dine abonnenter, og skriv med andre kunstnere.',
      },
      activity: {
        title: 'Hold dig opdateret',
        body: 'Nye følgere, likes og kommentarer dukker op her, så du ved, hvad dine fans er glade for.',
      },
      marketplace: {
        title: 'Gør din kreativitet til muligheder',
        body: 'Her slår brands samarbejder op. Søg dem, der passer til dig.',
      },
      profile: {
        title: 'Administrer din kunstnerprofil',
        body: 'Herfra deler du din musik, dine videoer, events og konkurrencer. Det er også den side, dine fans ser.',
      },
    },
    brand: {
      feed: {
        title: 'Hold dig opdateret',
        body: 'Følg de kunstnere, du kan lide, og se, hvad de deler lige nu.',
      },
      explore: {
        title: 'Find nye talenter',
        body: 'Se de populære kunstnere, gå på opdagelse i genrerne, og find dem, der passer til dit brand.',
      },
      artistProfiles: {
        title: 'Lær kunstneren at kende',
        body: 'Hør musikken, og se videoerne, før du skriver til kunstneren.',
      },
      chats: {
        title: 'Samarbejd med tryghed',
        body: 'Skriv med kunstnerne, og få aftalerne på plads ét sted.',
      },
      activity: {
        title: 'Gå aldrig glip af en opdatering',
        body: 'Nye ansøgninger og svar på dine invitationer dukker op her.',
      },
      marketplace: {
        title: 'Find dit næste samarbejde',
        body: 'Slå et pitch op, fortæl, hvad du leder efter, og lad kunstnerne komme til dig.',
      },
      profile: {
        title: 'Administrer dit brand',
        body: 'Hold styr på dine pitches og ansøgninger, og vælg de kunstnere, du vil arbejde sammen med.',
      },
    },
  },
} as const;
