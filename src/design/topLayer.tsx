import { createContext, type ReactNode, useContext, useId, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OnScreen, useIsOnScreen } from '#/core/navigation/inFront';
import { outOfReach } from '#/platform/outOfReach';
import { ThemeContext } from './theme/ThemeProvider';

type Layers = ReadonlyMap<string, ReactNode>;

const NO_LAYERS: Layers = new Map();

const PutLayerContext = createContext<((change: (layers: Layers) => Layers) => void) | null>(null);
const BarHeightContext = createContext(0);

interface WithTopLayerProps {
  /** Of what floats at the bottom, with its distance from the phone's own bar. */
  barHeight?: number;
  children: ReactNode;
}

/** A screen or a window: what lies `OnTop` in any part of it is drawn over all of it, a tab bar included. */
export function WithTopLayer({ barHeight = 0, children }: WithTopLayerProps) {
  const [layers, setLayers] = useState(NO_LAYERS);
  return (
    <PutLayerContext value={setLayers}>
      <BarHeightContext value={barHeight}>
        {children}
        {[...layers.values()]}
      </BarHeightContext>
    </PutLayerContext>
  );
}

/** What a notice keeps free, so that the tabs can be pressed. */
export function useBarHeight(): number {
  return useContext(BarHeightContext);
}

interface OnTopProps {
  /** Among the others on top, the higher one covers the lower one. */
  height: number;
  children: ReactNode;
}

/**
 * Sheets and notices lie here by themselves. What is inside reads the contexts of the screen's top layer: provide a
 * context of your own inside again.
 */
export function OnTop({ height, children }: OnTopProps) {
  const putLayer = useContext(PutLayerContext);
  const theme = useContext(ThemeContext);
  const isOnScreen = useIsOnScreen();
  const id = useId();

  const layer = (
    <ThemeContext key={id} value={theme}>
      <OnScreen when={isOnScreen}>
        <View
          aria-hidden={!isOnScreen}
          style={[styles.layer, { zIndex: height, elevation: height }, !isOnScreen && styles.hidden]}
        >
          {children}
        </View>
      </OnScreen>
    </ThemeContext>
  );

  // Before anything is painted: a text field inside would lose its cursor if its text came later.
  useLayoutEffect(() => {
    putLayer?.((layers) => new Map(layers).set(id, layer));
  }, [putLayer, id, layer]);

  useLayoutEffect(
    () => () => putLayer?.((layers) => new Map([...layers].filter(([other]) => other !== id))),
    [putLayer, id],
  );

  return putLayer ? null : layer;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  hidden: { opacity: 0, ...outOfReach },
});
