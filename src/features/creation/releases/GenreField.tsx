import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ChoiceField } from '#/design/components/ChoiceField';
import { DropdownMenu } from '#/design/components/DropdownMenu';
import { ChevronDown } from '#/design/icons/ChevronDown';
import { useTheme } from '#/design/theme/ThemeProvider';
import { useGenres } from '#/features/accounts/genres/queries';
import type { ReleaseNamespace } from './releaseForm';

interface GenreFieldProps {
  namespace: ReleaseNamespace;
  genreId: string;
  onChange: (genreId: string) => void;
}

export function GenreField({ namespace, genreId, onChange }: GenreFieldProps) {
  const t = useTranslation(namespace);
  const { colors } = useTheme().theme;
  const { data: genres = [], isPending } = useGenres();
  const anchor = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <ChoiceField
        ref={anchor}
        label={t('genreLabel')}
        text={genres.find(({ id }) => id === genreId)?.name}
        placeholder={t('genrePlaceholder')}
        isExpanded={isOpen}
        onPress={() => setIsOpen(true)}
        icon={<ChevronDown width={20} height={20} color={colors.textPrimary} />}
      />
      <DropdownMenu
        open={isOpen}
        anchorRef={anchor}
        options={genres.map(({ id, name }) => ({ id, label: name }))}
        selectedId={genreId}
        emptyLabel={isPending ? t('genreLoading') : t('genreEmpty')}
        onClose={() => setIsOpen(false)}
        onSelect={({ id }) => onChange(id)}
      />
    </>
  );
}
