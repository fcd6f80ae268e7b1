import Constants from 'expo-constants';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dismissToDomainSelection } from '#/core/navigation/back';
import type { AccountKind } from '#/core/session/roles';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { FormScrollView } from '#/design/components/FormScrollView';
import { IconButton } from '#/design/components/IconButton';
import { Input } from '#/design/components/Input';
import { Text } from '#/design/components/Text';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { palette, spacing, stroke } from '#/design/tokens';
import { AuthBackground } from '../AuthBackground';
import { GoogleButton } from '../google/GoogleButton';
import { useEmailForm } from './useEmailForm';

const APP_VERSION = `Version: v${Constants.expoConfig?.version ?? ''}`;

interface EmailScreenProps {
  kind: AccountKind;
  title: string;
  placeholder: string;
}

/** Signing up and logging in begin alike: with an address, to which a code is sent. */
export function EmailScreen({ kind, title, placeholder }: EmailScreenProps) {
  const t = useTranslation('Auth.signUp');
  const back = useTranslation('Auth')('back');
  const email = useTranslation('EditProfile')('email');
  const insets = useSafeAreaInsets();
  const form = useEmailForm(kind);

  return (
    <AuthBackground veil="falling">
      <FormScrollView
        contentContainerStyle={[
          styles.content,
          { paddingTop: insets.top + spacing.s4, paddingBottom: insets.bottom + spacing.s6 },
        ]}
      >
        <IconButton
          Icon={ChevronLeft}
          label={back}
          size={30}
          color={palette.white100}
          circle={39}
          style={styles.back}
          onPress={dismissToDomainSelection}
        />
        <Text variant="h1" color={palette.white100} role="heading">
          {title}
        </Text>
        <View style={styles.form}>
          <Input
            accessibilityLabel={email}
            placeholder={placeholder}
            value={form.email}
            onChangeText={form.updateEmail}
            onSubmitEditing={form.continueWithEmail}
            editable={!form.isPending}
            keyboardType="email-address"
            autoComplete="email"
            autoCapitalize="none"
            autoCorrect={false}
            style={styles.field}
          />
          <Button
            size="lg"
            title={form.isPending ? t('actions.sendingCode') : t('actions.login')}
            loading={form.isPending}
            disabled={!form.isValidEmail}
            onPress={form.continueWithEmail}
          />
        </View>
        <GoogleButton kind={kind} />
        <Text variant="p2" color={palette.whiteAlpha50} align="center" style={styles.version}>
          {APP_VERSION}
        </Text>
      </FormScrollView>
    </AuthBackground>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: spacing.s7, paddingHorizontal: spacing.s5 },
  back: {
    borderWidth: stroke.s2,
    borderColor: palette.whiteAlpha30,
    backgroundColor: palette.whiteAlpha10,
  },
  form: { gap: spacing.s4 },
  field: { height: 57 },
  version: { marginTop: 'auto' },
});
