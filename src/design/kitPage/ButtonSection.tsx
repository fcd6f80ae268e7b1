/*
 * Shows the buttons, icon buttons and toggles in their variants, sizes and states, and lets a few
 * of them be tried. A press counter and one on/off flag are the whole state. Several controls
 * share the flag, so switching one moves the others too, which shows that they follow their props.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonSize, type ButtonVariant } from '../components/Button';
import { IconButton, type IconButtonLook } from '../components/IconButton';
import { SettingsToggle } from '../components/SettingsToggle';
import { BookmarkIcon } from '../icons/BookmarkIcon';
import { MailIcon } from '../icons/MailIcon';
import { ThreeDotsIcon } from '../icons/ThreeDotsIcon';
import { palette, radius, spacing } from '../tokens';
import { Outcome, Specimen } from './Specimen';

/**
 * The order here is the order of the rows. The 'glassGradient' variant is not in the list, because
 * it gets a specimen of its own over a gradient.
 */
const VARIANTS: ButtonVariant[] = ['primary', 'secondary', 'tertiary', 'outline', 'ghost'];
const SIZES: ButtonSize[] = ['sm', 'md', 'lg'];
const ICON_LOOKS: IconButtonLook[] = ['plain', 'round', 'onPicture'];

export function ButtonSection() {
  const [presses, setPresses] = useState(0);
  // Starts with the bookmarks and Notifications on and Autoplay off, since Autoplay shows the
  // opposite of the flag. Switching Autoplay on passes true, which stores false here and so turns
  // Notifications off.
  const [isOn, setIsOn] = useState(true);
  // The updater form matters for the double-press specimen: two calls before the next render add
  // 2. With presses + 1 both calls would store the same number, and a second press that got
  // through would stay hidden.
  const press = () => setPresses((count) => count + 1);

  // The three states of a variant are keyed by their property names, which gives '', 'loading' and
  // 'disabled'. A further state needs a different set of names, or two siblings would share a key.
  // The state is spread last, so it wins over the props written before it. The long label appears
  // twice to compare the default with numberOfLines={2}.
  return (
    <>
      <Specimen caption="Press twice fast: one press counts">
        <Button title="Subscribe" onPress={press} />
        <Outcome name="Presses" value={presses} />
      </Specimen>
      <Specimen caption="Ready, waiting, not possible">
        {VARIANTS.map((variant) => (
          <View key={variant} style={styles.row}>
            {[{}, { loading: true }, { disabled: true }].map((state) => (
              <Button
                key={Object.keys(state).join()}
                title={variant}
                variant={variant}
                textVariant="p2SemiBold"
                style={styles.share}
                {...state}
              />
            ))}
          </View>
        ))}
      </Specimen>
      <Specimen caption="Over pictures">
        <LinearGradient
          colors={[palette.orange900, palette.purple100, palette.blue100]}
          style={styles.picture}
        >
          <Button title="Listen" variant="glassGradient" style={styles.glass} />
          <Button title="Listen" variant="glassGradient" loading style={styles.glass} />
        </LinearGradient>
      </Specimen>
      <Specimen caption="Sizes, an icon, a long label">
        {SIZES.map((size) => (
          <Button key={size} title={`Size ${size}`} size={size} style={styles.hugging} />
        ))}
        <Button
          title="Write"
          variant="outline"
          icon={<MailIcon width={18} height={18} color={palette.orange500} />}
        />
        <Button title="Godkend betingelserne og fortsæt til betaling" />
        <Button title="Godkend betingelserne og fortsæt til betaling" numberOfLines={2} />
      </Specimen>
      <Specimen caption="Icons: to press, on, not possible">
        <View style={styles.icons}>
          {ICON_LOOKS.map((look) => (
            <View key={look} style={[styles.icons, look === 'onPicture' && styles.dark]}>
              <IconButton Icon={ThreeDotsIcon} label={`Options, ${look}`} look={look} onPress={press} />
              <IconButton
                Icon={BookmarkIcon}
                label={`Save, ${look}`}
                look={look}
                isOn={isOn}
                onPress={() => setIsOn(!isOn)}
              />
              <IconButton Icon={MailIcon} label={`Write, ${look}`} look={look} disabled />
            </View>
          ))}
        </View>
      </Specimen>
      <Specimen caption="Toggle: on, off, not possible">
        <View style={styles.row}>
          <SettingsToggle accessibilityLabel="Notifications" value={isOn} onValueChange={setIsOn} />
          <SettingsToggle
            accessibilityLabel="Autoplay"
            value={!isOn}
            onValueChange={(value) => setIsOn(!value)}
            activeColor={palette.orange500}
          />
          <SettingsToggle accessibilityLabel="Offline" value disabled onValueChange={setIsOn} />
        </View>
      </Specimen>
    </>
  );
}

/**
 * The share style splits a row evenly between the three states of a variant, whatever the length
 * of the label. The hugging style stops the sized buttons from stretching across the column, so
 * that their own widths can be compared.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s2 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s3 },
  dark: { padding: spacing.s2, borderRadius: radius.r4, backgroundColor: palette.orange800 },
  share: { flex: 1, paddingHorizontal: spacing.s2 },
  hugging: { alignSelf: 'flex-start' },
  picture: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.s4,
    padding: spacing.s6,
    borderRadius: radius.r6,
  },
  glass: { width: 111, height: 46 },
});
