/*
 * Serves the screen of a competition's entries, wrapped once by editable.
 */
import { CompetitionEntriesScreen } from '#/features/competitions/entries/CompetitionEntriesScreen';
import { editable } from '#/shell/editable';

export default editable(CompetitionEntriesScreen);
