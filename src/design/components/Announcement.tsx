import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { useIsInFront } from '#/core/navigation/inFront';
import { Text, type TextProps } from './Text';

interface AnnouncementProps extends TextProps {
  children: string;
}

/** A text that a screen reader says as soon as it stands there, such as why something failed. */
export function Announcement({ children, ...text }: AnnouncementProps) {
  // By itself, Android says only what changes in a text that was there before. Browsers go by the role.
  useAnnouncement(children);
  return (
    <Text role="alert" {...text}>
      {children}
    </Text>
  );
}

/** On phones: says what happens on a screen while somebody listens to another part of it. */
export function useAnnouncement(words: string | null): void {
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront && words) AccessibilityInfo.announceForAccessibility(words);
  }, [isInFront, words]);
}
