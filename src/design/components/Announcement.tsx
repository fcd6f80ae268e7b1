import { useEffect, useRef } from 'react';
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

/**
 * On phones: says what happens on a screen while somebody listens to another part of it, once the screen is in front. What
 * happens again in the same words has another `id`.
 */
export function useAnnouncement(words: string | null, id = words): void {
  const isInFront = useIsInFront();
  const said = useRef<string>(null);
  useEffect(() => {
    if (!isInFront || said.current === id) return;
    said.current = id;
    if (words) AccessibilityInfo.announceForAccessibility(words);
  }, [isInFront, words, id]);
}
