import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { CloseCross } from '#/design/icons/CloseCross';
import { palette, radius } from '#/design/tokens';

interface CloseVideoButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function CloseVideoButton({ onPress, style }: CloseVideoButtonProps) {
  const t = useTranslation('Feed.videoPlayer');
  return (
    <IconButton
      Icon={CloseCross}
      label={t('close')}
      size={18}
      color={palette.white100}
      style={[roundButton, style]}
      onPress={onPress}
    />
  );
}

/** The look of all buttons on a video but those of its bar. */
export const roundButton = StyleSheet.create({
  button: { width: 36, height: 36, borderRadius: radius.full, backgroundColor: palette.blackAlpha50 },
}).button;
