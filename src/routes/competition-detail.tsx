/*
 * Serves the competition screen as a route, wrapped once by editable.
 */
import { CompetitionDetailScreen } from '#/features/competitions/details/CompetitionDetailScreen';
import { editable } from '#/shell/editable';

export default editable(CompetitionDetailScreen);
