import { BlurTargetView } from 'expo-blur';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getBottomTabBarHeight } from '#/core/navigation/bottomNav';
import { useMiniPlayerContentInset } from '#/design/miniPlayerInset';
import { WithTopLayer } from '#/design/topLayer';
import { BottomTabBar, type BottomTabBarProps } from './BottomTabBar';

interface ScreenWithTabBarProps extends Omit<BottomTabBarProps, 'blurTarget'> {
  children: ReactNode;
  /** While something else needs the room, such as a text that is being written. */
  hidesBar?: boolean;
}

/** What the screen draws shows through the floating bar; its sheets lie over the bar, its notices above it. */
export function ScreenWithTabBar({ children, hidesBar = false, ...bar }: ScreenWithTabBarProps) {
  const content = useRef<View>(null);
  const { bottom } = useSafeAreaInsets();
  const barHeight = getBottomTabBarHeight(bottom) - bottom + useMiniPlayerContentInset();
  return (
    <View style={styles.screen}>
      <WithTopLayer barHeight={hidesBar ? 0 : barHeight}>
        <BlurTargetView ref={content} style={styles.screen}>
          {children}
        </BlurTargetView>
        {!hidesBar && <BottomTabBar blurTarget={content} {...bar} />}
      </WithTopLayer>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
