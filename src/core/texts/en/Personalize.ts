/**
 * Wording for the start of personalization, for listeners at the top level and for artists and
 * brands in groups of their own. The three share the keys title and subtitle, and one button
 * label. Double quotes surround the texts that contain an apostrophe, so it needs no escape.
 */
export const Personalize = {
  title: "Let's personalize your experience",
  subtitle: 'Tell us what you love so we can recommend artists, music, and content tailored to your taste.',
  artist: {
    title: "Let's set up your profile",
    subtitle:
      'A few quick steps will help us personalize your experience and connect you with the right artists and community.',
  },
  brand: {
    title: 'Welcome to Tolvenrik Marketplace',
    subtitle:
      "Let's set up your brand profile so artists can learn more about your company and collaboration opportunities.",
  },
  actions: { continue: 'Continue' },
} as const;
