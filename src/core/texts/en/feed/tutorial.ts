/**
 * Wording for a guided tour. The steps directly below "steps" speak to listeners; "artist" and
 * "brand" beside them hold their own versions under the same step names. These two are groups, not
 * steps: they have no title or body, so code that goes through "steps" must leave them out.
 * "marketplace" exists just for artists and brands. "note" is present in some listener steps, so a
 * caller must know which before asking for it. Where there is an accessBody, it says the same as
 * the body without mentioning subscriptions.
 */
export const tutorial = {
  actions: {
    exit: 'Exit tutorial',
    next: 'Next',
    gotIt: 'Got it!',
  },
  steps: {
    feed: {
      title: 'Your Feed',
      body: 'Music, videos and news from the artists you follow, all in one place.',
      note: 'Exclusive content will appear locked until you subscribe to an artist.',
    },
    explore: {
      title: 'Explore',
      body: "Find new artists, hear what's trending and browse by genre.",
    },
    artistProfiles: {
      accessBody: 'Every artist has a profile with their music, videos and upcoming events.',
      title: 'Get closer to artists',
      body: 'Every artist has a profile with their music, videos and upcoming events. Subscribe to get the exclusive content too.',
      note: 'Each artist chooses what content is free or exclusive.',
    },
    chats: {
      title: 'Chat with artists',
      body: 'Write directly to the artists you subscribe to. Their replies land here.',
      note: 'Messaging access depends on the artist membership.',
    },
    activity: {
      title: 'Never miss a drop',
      body: "New music, new events and replies to your comments: you'll see it here first.",
    },
    profile: {
      accessBody: "The artists you follow and everything you've saved live here.",
      title: 'Your Profile',
      body: "The artists you follow, your subscriptions and everything you've saved live here.",
    },
    artist: {
      feed: {
        title: 'Your Feed',
        body: 'See what other artists are sharing, and join the conversation.',
      },
      explore: {
        title: 'Discover artists',
        body: "Hear what's trending and find someone to make music with.",
      },
      artistProfiles: {
        title: 'Connect with other artists',
        body: 'Visit other artists to hear their music, follow them and say hello.',
      },
      chats: {
        title: 'Connect with your community',
        body: 'Answer your subscribers and write to other artists.',
      },
      activity: {
        title: 'Stay up to date',
        body: 'New followers, likes and comments show up here, so you know what your fans enjoy.',
      },
      marketplace: {
        title: 'Turn your creativity into opportunities',
        body: 'Brands post collaborations here. Apply for the ones that suit you.',
      },
      profile: {
        title: 'Manage your artist profile',
        body: 'Share your music, videos, events and competitions from here. This is the page your fans see.',
      },
    },
    brand: {
      feed: {
        title: 'Stay in the loop',
        body: "Follow artists you like and see what they're sharing right now.",
      },
      explore: {
        title: 'Discover new talent',
        body: "See who's trending, browse by genre and find artists who fit your brand.",
      },
      artistProfiles: {
        title: 'Get to know the artist',
        body: 'Hear their music and watch their videos before you write to them.',
      },
      chats: {
        title: 'Collaborate with confidence',
        body: 'Talk to artists and agree on the details in one place.',
      },
      activity: {
        title: 'Never miss an update',
        body: 'New applications and answers to your invitations show up here.',
      },
      marketplace: {
        title: 'Find your next collaboration',
        body: "Post a pitch, say what you're looking for, and let artists come to you.",
      },
      profile: {
        title: 'Manage your brand',
        body: 'Keep track of your pitches and applications, and pick the artists you want to work with.',
      },
    },
  },
} as const;
