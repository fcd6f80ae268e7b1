/**
 * Labels for dark mode, video autoplay and saving data.
 */
export const SettingsAppearance = {
  title: 'Appearance',
  darkMode: 'Dark mode',
  videoAutoplay: 'Autoplay videos',
  autoplayWifiOnly: 'Autoplay on Wi-Fi only',
  dataSaver: 'Data saver',
} as const;
