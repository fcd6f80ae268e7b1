import { BlurTargetView } from 'expo-blur';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { FootContext } from '#/design/roomAtFoot';
import { BottomTabBar, type BottomTabBarProps } from './BottomTabBar';

interface ScreenWithTabBarProps extends Omit<BottomTabBarProps, 'blurTarget'> {
  children: ReactNode;
  /** While something else needs the room, such as a text that is being written. */
  hidesBar?: boolean;
}

/** What the screen draws shows through the floating bar; its sheets lie over the bar, its notices above it. */
export function ScreenWithTabBar({ children, hidesBar = false, ...bar }: ScreenWithTabBarProps) {
  const content = useRef<View>(null);
  return (
    <FootContext value={hidesBar ? 'screen' : 'tabBar'}>
      <BlurTargetView ref={content} style={styles.screen}>
        {children}
      </BlurTargetView>
      {!hidesBar && <BottomTabBar blurTarget={content} {...bar} />}
    </FootContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
