import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';

/** Opens what else can be done, from the header. */
export function MoreButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation('BrandProfile.applicationDetails');
  return <IconButton Icon={ThreeDotsIcon} label={t('moreOptions')} size={24} onPress={onPress} />;
}
