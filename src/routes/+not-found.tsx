/*
 * Answers an address that no route matches with a titled placeholder page.
 */
import { useTranslation } from '#/core/texts/I18nProvider';
import { RoomToCome } from '#/shell/RoomToCome';

export default function NotFoundRoute() {
  const t = useTranslation('Common');
  return <RoomToCome name={t('pageNotFound')} />;
}
