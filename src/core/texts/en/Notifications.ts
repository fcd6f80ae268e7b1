/**
 * Wording for asking a user to turn on notifications, with a separate title and subtitle for
 * artists and brands. Those two groups use the same keys as the top level, so a screen can switch
 * group and keep its keys. The alert texts send the user to the device settings, for when
 * notifications are disabled there, and "openSettings" labels the way to them. errorSave covers a
 * different failure, that of storing the choice.
 */
export const Notifications = {
  title: 'Stay close to your favorite artists',
  subtitle:
    'Get notified when artists you follow drop new music, share exclusive content, announce events, or send you messages.',
  artist: {
    title: 'Stay in the loop',
    subtitle:
      'Enable notifications to get updates on new subscribers, messages, and activity on your profile.',
  },
  brand: {
    title: 'Never miss an update',
    subtitle:
      'Get notified about new artist applications, campaign updates, and important messages from Tolvenrik.',
  },
  actions: {
    enable: 'Enable notifications',
    maybeLater: 'Maybe later',
    cancel: 'Cancel',
    openSettings: 'Open Settings',
  },
  alert: {
    disabledTitle: 'Notifications Disabled',
    disabledMessage: 'Notifications are disabled. Please enable them from your device settings.',
  },
  errorSave: 'Unable to save notification preferences.',
} as const;
