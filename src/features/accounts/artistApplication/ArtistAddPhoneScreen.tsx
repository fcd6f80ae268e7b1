/*
 * Collects a phone number as two pieces of state, the country and the national digits, and passes
 * them on as one string. Typing goes through `type`, which can change both pieces, because a text
 * with another country's code switches the country. Choosing in CountryPicker goes through
 * `chooseCountry`, which fits the digits already typed to the new country. The button opens once
 * isWholeNumber accepts the digits for that country.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, TextInput, View } from 'react-native';
import { navigateWithAddArtistFlow, useIsAddArtistFlow } from '#/core/navigation/addArtistFlow';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { ChevronDown } from '#/design/icons/ChevronDown';
import { useTheme } from '#/design/theme/ThemeProvider';
import { FIELD_HEIGHT, PRESSED_OPACITY, radius, spacing, textVariants } from '#/design/tokens';
import { ringAroundField } from '#/platform/focusRing';
import { ApplicationStep } from './ApplicationStep';
import { CountryPicker } from './CountryPicker';
import { type Country, DEFAULT_COUNTRY } from './countries';
import { Flag } from './Flag';
import { getCountryOf, getNationalDigits, isWholeNumber } from './phoneNumber';

/** Where an applicant can be reached. The number goes to the next step, which sends it. */
export function ArtistAddPhoneScreen() {
  const router = useRouter();
  const t = useTranslation('Auth.artist.addPhone');
  const isAddingArtist = useIsAddArtistFlow();
  const { colors } = useTheme().theme;
  const box = { backgroundColor: colors.pill };
  const [country, setCountry] = useState(DEFAULT_COUNTRY);
  // The national part, without the dialling code, which is shown from `country`. It can begin with
  // "+" for as long as a typed code isn't complete, as with "+4".
  const [digits, setDigits] = useState('');
  const [isChoosingCountry, setIsChoosingCountry] = useState(false);

  // Digits typed before are kept as far as the new country has room: 2079460958 typed for GB
  // becomes 20794609 for DK, whose longest number has 8 digits. The cut digits don't return when
  // GB is chosen again.
  const chooseCountry = (chosen: Country) => {
    setCountry(chosen);
    setDigits(getNationalDigits(digits, chosen));
    setIsChoosingCountry(false);
  };

  // The country has to be settled first, since getNationalDigits takes away no code but that of
  // the country it gets. "+45 20 79 46 09" under GB switches to DK and leaves 20794609; cut with
  // GB's rules, it would keep its "+45".
  const type = (text: string) => {
    const meant = getCountryOf(text, country);
    setCountry(meant);
    setDigits(getNationalDigits(text, meant));
  };

  const goOn = () => {
    Keyboard.dismiss();
    // `dialCode` brings the "+", so GB and 2079460958 make "+442079460958". The disabled button
    // keeps unfinished digits, and those with a "+" of their own, from getting here.
    const phoneNumber = country.dialCode + digits;
    navigateWithAddArtistFlow(router, 'push', ROUTES.ARTIST_VERIFICATION_LINKS, isAddingArtist, {
      phoneNumber,
    });
  };

  // With GB chosen, 7, 9 or 10 digits enable the button, while 8 leave it disabled.
  return (
    <ApplicationStep
      name={t('headerTitle')}
      title={t('title')}
      description={t('description')}
      previousRoute={ROUTES.ARTIST_SIGN_UP_SUCCESS}
      footer={
        <Button
          size="lg"
          title={t('actions.next')}
          disabled={!isWholeNumber(digits, country)}
          onPress={goOn}
        />
      }
    >
      <View style={styles.row}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${t('modalTitle')}: ${country.name}`}
          onPress={() => {
            // The keyboard belongs to the number field, so it is put away before the list of
            // countries covers that field.
            Keyboard.dismiss();
            setIsChoosingCountry(true);
          }}
          style={({ pressed }) => [styles.box, box, pressed && { opacity: PRESSED_OPACITY }]}
        >
          <Flag country={country} />
          <ChevronDown color={colors.textPrimary} />
        </Pressable>
        <View {...ringAroundField} style={[styles.box, styles.number, box]}>
          <Text variant="pSemiBold">{country.dialCode}</Text>
          <TextInput
            accessibilityLabel={t('phonePlaceholder')}
            placeholder={t('phonePlaceholder')}
            placeholderTextColor={colors.textTertiary}
            keyboardType="number-pad"
            autoComplete="tel"
            value={digits}
            onChangeText={type}
            style={[textVariants.pSemiBold, styles.digits, { color: colors.textPrimary }]}
          />
        </View>
      </View>
      <CountryPicker
        visible={isChoosingCountry}
        onChoose={chooseCountry}
        onClose={() => setIsChoosingCountry(false)}
      />
    </ApplicationStep>
  );
}

/**
 * `box` gives the country button and the number field the same height and corners. `minWidth: 0`
 * lets the input shrink inside its row, where its natural width could push it past the edge on a
 * narrow screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s3 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    height: FIELD_HEIGHT,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.r4,
  },
  number: { flex: 1 },
  digits: { flex: 1, minWidth: 0, height: '100%', padding: 0 },
});
