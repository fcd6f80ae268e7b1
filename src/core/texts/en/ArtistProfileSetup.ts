/**
 * Supplies English texts for filling in a profile with photo, bio and link. The brand group
 * replaces only the title and description, so the remaining labels and errors serve brands as
 * well. The link is marked optional in both its placeholder and the descriptions. mandatoryError
 * does not say which fields are missing.
 */
export const ArtistProfileSetup = {
  headerTitle: 'Profile set up',
  title: 'Set up your profile',
  description:
    'Add a profile photo, write a short bio, and optionally include a website or social link so fans can get to know you.',
  brand: {
    title: 'Set up your brand profile',
    description:
      'Add a profile photo, short bio, and optional website or social link so artists can learn about your brand.',
  },
  addPhoto: 'Add photo',
  edit: 'Edit',
  editPhoto: 'Edit profile photo',
  avatarLabel: 'Profile photo',
  bioPlaceholder: 'Bio',
  linkPlaceholder: 'Link (optional)',
  back: 'Go back',
  mandatoryError: 'Please fill in the mandatory fields',
  errorMessage: 'Unable to save your profile. Please try again.',
  actions: { next: 'Next' },
} as const;
