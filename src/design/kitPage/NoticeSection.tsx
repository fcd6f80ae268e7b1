/*
 * Lets an error and a success notice be called up inside a small framed screen. One state value
 * says which of the two is visible; the buttons set it and the notices clear it through their
 * dismiss callback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../components/Button';
import { ErrorToast } from '../components/ErrorToast';
import { SuccessToast } from '../components/SuccessToast';
import { useTheme } from '../theme/ThemeProvider';
import { radius, spacing, stroke } from '../tokens';
import { WithTopLayer } from '../topLayer';
import { Specimen } from './Specimen';

export function NoticeSection() {
  const { colors } = useTheme().theme;
  // One value instead of two flags means that the notices cannot both be visible: pressing Succeed
  // during an error swaps them.
  const [shown, setShown] = useState<'error' | 'success' | null>(null);
  const hide = () => setShown(null);

  return (
    <Specimen caption="Notices slide up and leave after three seconds">
      <View style={[styles.screen, { borderColor: colors.border }]}>
        <WithTopLayer>
          <Button title="Fail" variant="outline" onPress={() => setShown('error')} />
          <Button title="Succeed" variant="outline" onPress={() => setShown('success')} />
          <ErrorToast
            visible={shown === 'error'}
            message="The post could not be published. Check your connection and try again."
            onDismiss={hide}
          />
          <SuccessToast visible={shown === 'success'} message="Prices saved" onDismiss={hide} />
        </WithTopLayer>
      </View>
    </Specimen>
  );
}

/**
 * The fixed height and the hidden overflow give the frame real edges, so whatever is placed beyond
 * them is cut off.
 */
const styles = StyleSheet.create({
  screen: {
    height: 300,
    gap: spacing.s3,
    padding: spacing.s4,
    borderWidth: stroke.s2,
    borderRadius: radius.r6,
    overflow: 'hidden',
  },
});
