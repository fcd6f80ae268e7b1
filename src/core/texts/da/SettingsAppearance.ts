/**
 * Supplies Danish labels for theme, video autoplay and data saving options.
 */
export const SettingsAppearance = {
  title: 'Udseende',
  darkMode: 'Mørkt tema',
  videoAutoplay: 'Afspil videoer automatisk',
  autoplayWifiOnly: 'Kun automatisk på wi-fi',
  dataSaver: 'Spar på data',
};
