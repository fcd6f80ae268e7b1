import { BlurTargetView } from 'expo-blur';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WithTopLayer } from '#/design/topLayer';
import { BottomTabBar, type BottomTabBarProps } from './BottomTabBar';

interface ScreenWithTabBarProps extends Omit<BottomTabBarProps, 'blurTarget'> {
  children: ReactNode;
  /** While something else needs the room, such as a text that is being written. */
  hidesBar?: boolean;
}

/** What the screen draws shows through the floating bar; its sheets and notices lie over the bar. */
export function ScreenWithTabBar({ children, hidesBar = false, ...bar }: ScreenWithTabBarProps) {
  const content = useRef<View>(null);
  return (
    <View style={styles.screen}>
      <WithTopLayer>
        <BlurTargetView ref={content} style={styles.screen}>
          {children}
        </BlurTargetView>
        {!hidesBar && <BottomTabBar blurTarget={content} {...bar} />}
      </WithTopLayer>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
