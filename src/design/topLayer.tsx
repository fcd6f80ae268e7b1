import { createContext, type ReactNode, useContext, useId, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBack } from '#/core/navigation/back';
import { OnScreen, useIsInFront, useIsOnScreen } from '#/core/navigation/inFront';
import { useFocusAfterDialogs } from '#/platform/dialogFocus';
import { outOfReach } from '#/platform/outOfReach';
import { EarlyPressShield } from './components/EarlyPressShield';
import { useCoverPlayer } from './playerCover';
import { FootContext } from './roomAtFoot';
import { ThemeContext } from './theme/ThemeProvider';

interface Layer {
  /** Among the others on top, the higher one covers the lower one. */
  height: number;
  /** One has to deal with it before anything that lies behind: that isn't read out, and the mini player is hidden. */
  isDialog?: boolean;
  /** What going back does. Left out while a dialog is on its way out. */
  onBack?: () => void;
  children: ReactNode;
}

interface PlacedLayer extends Layer {
  theme: React.ContextType<typeof ThemeContext>;
  isOnScreen: boolean;
}

type Layers = ReadonlyMap<string, PlacedLayer>;

const NO_LAYERS: Layers = new Map();

const PutLayerContext = createContext<((change: (layers: Layers) => Layers) => void) | null>(null);

/** A screen or a window: what lies `OnTop` in any part of it is drawn over all of it, a tab bar included. */
export function WithTopLayer({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState(NO_LAYERS);
  const dialogs = [...layers].filter(
    ([, { isDialog, isOnScreen, onBack }]) => isDialog && isOnScreen && onBack,
  );
  const frontDialogId = dialogs.sort(([, a], [, b]) => a.height - b.height).at(-1)?.[0];
  const isCovered = frontDialogId !== undefined;
  const focus = useFocusAfterDialogs(isCovered);
  return (
    <PutLayerContext value={setLayers}>
      <View {...focus} collapsable={false} aria-hidden={isCovered} style={styles.screen}>
        {children}
        <EarlyPressShield isThere={!isCovered} />
      </View>
      {[...layers].map(([id, layer]) => (
        <LayerView key={id} {...layer} isBehind={layer.isDialog && id !== frontDialogId} />
      ))}
    </PutLayerContext>
  );
}

/**
 * Sheets, windows and notices lie here by themselves. What is inside reads the contexts of the screen's top layer:
 * provide a context of your own inside again.
 */
export function OnTop({ height, isDialog, onBack, children }: Layer) {
  const putLayer = useContext(PutLayerContext);
  const theme = useContext(ThemeContext);
  const isOnScreen = useIsOnScreen();
  const id = useId();
  const layer = { height, isDialog, onBack, children, theme, isOnScreen };

  // Before anything is painted: a text field inside would lose its cursor if its text came later.
  useLayoutEffect(() => putLayer?.((layers) => new Map(layers).set(id, layer)));

  useLayoutEffect(
    () => () => putLayer?.((layers) => new Map([...layers].filter(([other]) => other !== id))),
    [putLayer, id],
  );

  return putLayer ? null : <LayerView {...layer} />;
}

interface LayerViewProps extends PlacedLayer {
  /** Another dialog lies over it, or it is on its way out. */
  isBehind?: boolean;
}

function LayerView({ height, isDialog, onBack, theme, isOnScreen, isBehind, children }: LayerViewProps) {
  return (
    <ThemeContext value={theme}>
      <OnScreen when={isOnScreen}>
        <View
          aria-hidden={!isOnScreen || isBehind}
          style={[styles.layer, { zIndex: height, elevation: height }, !isOnScreen && styles.hidden]}
        >
          {/* Before its content: whatever opens in there is asked first. */}
          {isDialog && <DialogDuties onBack={onBack} />}
          {isDialog ? <FootContext value="window">{children}</FootContext> : children}
          {isDialog && <EarlyPressShield isThere={!isBehind} />}
        </View>
      </OnScreen>
    </ThemeContext>
  );
}

function DialogDuties({ onBack }: Pick<Layer, 'onBack'>) {
  useCoverPlayer(useIsInFront());
  useBack(onBack !== undefined, () => onBack?.());
  return null;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  hidden: { opacity: 0, ...outOfReach },
});
