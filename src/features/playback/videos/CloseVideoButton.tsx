import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CloseCross } from '#/design/icons/CloseCross';
import { palette, radius } from '#/design/tokens';
import { PlayerButton } from '../components/PlayerButton';

interface CloseVideoButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function CloseVideoButton({ onPress, style }: CloseVideoButtonProps) {
  const t = useTranslation('Feed.videoPlayer');
  return (
    <PlayerButton label={t('close')} onPress={onPress} style={[roundButton, style]}>
      <CloseCross width={18} height={18} color={palette.white100} />
    </PlayerButton>
  );
}

/** The look of all buttons on a video but those of its bar. */
export const roundButton = StyleSheet.create({
  button: { width: 36, height: 36, borderRadius: radius.full, backgroundColor: palette.blackAlpha50 },
}).button;
