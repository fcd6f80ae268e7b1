import { IconButton } from '#/design/components/IconButton';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';

/** The round button in the corner of a saved card. */
export function CardMenuButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <IconButton Icon={ThreeDotsIcon} label={label} size={16} look="onPicture" circle={28} onPress={onPress} />
  );
}
