/*
 * Switches between a brand's active and past pitches. The caller holds the choice: selected and
 * onSelect go straight through to PillRow, while the options and their labels are fixed here.
 */
import { useTranslation } from '#/core/texts/I18nProvider';
import { PillRow } from '#/design/components/PillRow';
import type { BrandPitchFilter } from '../pitches/records';

interface PitchFilterRowProps {
  selected: BrandPitchFilter;
  onSelect: (filter: BrandPitchFilter) => void;
}

/** Which of a brand's own pitches are shown. */
export function PitchFilterRow(row: PitchFilterRowProps) {
  const t = useTranslation('BrandProfile.pitches');
  return (
    <PillRow
      {...row}
      label={t('filtersLabel')}
      options={['ACTIVE', 'PAST']}
      labelOf={(filter) => t(filter === 'ACTIVE' ? 'filters.active' : 'filters.past')}
    />
  );
}
