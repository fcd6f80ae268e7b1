import { Announcement } from '#/design/components/Announcement';
import { useTheme } from '#/design/theme/ThemeProvider';

/** Why a press on "Sign up" sends nothing. Right above the button, where the keyboard leaves it in sight. */
export function MissingFields({ missing }: { missing: string[] }) {
  const { colors } = useTheme().theme;
  if (missing.length === 0) return null;
  return (
    <Announcement variant="p2" align="center" color={colors.error}>
      {missing.join('. ')}
    </Announcement>
  );
}
