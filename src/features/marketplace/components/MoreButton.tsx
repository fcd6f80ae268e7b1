import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';

interface MoreButtonProps {
  /** What was chosen there is on its way. */
  isBusy?: boolean;
  onPress: () => void;
}

/** Opens what else can be done, from the header. */
export function MoreButton(button: MoreButtonProps) {
  const t = useTranslation('BrandProfile.applicationDetails');
  return <IconButton Icon={ThreeDotsIcon} label={t('moreOptions')} size={24} {...button} />;
}
