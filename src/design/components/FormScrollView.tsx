import { createContext, type RefObject, useContext, useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { dismissKeyboardOnDrag } from '#/platform/keyboardDismissal';
import { measureView } from '#/platform/measureView';
import { spacing } from '../tokens';
import { useIsKeyboardVisible } from '../useIsKeyboardVisible';

/** The field's own label stays in sight. */
const LABEL_ROOM = spacing.s8;

type Field = RefObject<View | null>;

const RaiseContext = createContext<(field: Field | null) => void>(() => {});

/** The fields of a form. A press on a button counts while the keyboard is there, and a scroll puts it away. */
export function FormScrollView({ children, ...scrollView }: ScrollViewProps) {
  const form = useRef<ScrollView>(null);
  const start = useRef<View>(null);
  const [raised, setRaised] = useState<Field | null>(null);
  const [height, setHeight] = useState(0);

  const scrollToRaised = () => {
    if (!raised) return;
    measureView(start.current, ({ y: startY }) =>
      measureView(raised.current, ({ y }) => form.current?.scrollTo({ y: y - startY - LABEL_ROOM })),
    );
  };

  return (
    <ScrollView
      ref={form}
      keyboardShouldPersistTaps="handled"
      {...(!raised && dismissKeyboardOnDrag)}
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onContentSizeChange={scrollToRaised}
      {...scrollView}
    >
      <View ref={start} collapsable={false} style={styles.start} />
      <RaiseContext value={setRaised}>{children}</RaiseContext>
      {/* Also the last field must get to the top. */}
      {raised && <View style={{ height }} />}
    </ScrollView>
  );
}

/** Where something hangs out below a field: it stands at the top of its form then, so that the keyboard covers nothing. */
export function useRaisedField(field: Field, isOpen: boolean): void {
  const raise = useContext(RaiseContext);
  const isRaised = useIsKeyboardVisible() && isOpen;
  useEffect(() => {
    if (!isRaised) return;
    raise(field);
    return () => raise(null);
  }, [isRaised, field, raise]);
}

const styles = StyleSheet.create({ start: { position: 'absolute', top: 0 } });
