import { palette } from '#/design/tokens';

interface StatusColors {
  background: string;
  color: string;
}

/** In the light theme, in the dark one. */
type Pair = [StatusColors, StatusColors];

const GREEN: Pair = [
  { background: palette.green300, color: palette.green400 },
  { background: palette.badgeGreenDark, color: palette.green100 },
];
const BLUE: Pair = [
  { background: palette.blue200, color: palette.blue300 },
  { background: palette.badgeBlueDark, color: palette.blue300 },
];
const RED: Pair = [
  { background: palette.badgeRedLight, color: palette.badgeRed },
  { background: palette.badgeRedDark, color: palette.badgeRed },
];
const YELLOW: Pair = [
  { background: palette.white150, color: palette.yellow200 },
  { background: palette.badgeYellowDark, color: palette.yellow200 },
];
const PURPLE: Pair = [
  { background: palette.badgePurpleLight, color: palette.badgePurple },
  { background: palette.badgePurpleDark, color: palette.badgePurple },
];
const ORANGE: Pair = [
  { background: palette.badgeOrangeLight, color: palette.orange500 },
  { background: palette.badgeOrangeDark, color: palette.orange500 },
];

const COLORS = new Map([
  ['confirmed', GREEN],
  ['completed', GREEN],
  ['shortlisted', BLUE],
  ['declined', RED],
  ['rejected', RED],
  ['submitted', YELLOW],
  ['active', YELLOW],
  ['invited', PURPLE],
]);

/** Of a pitch or an application; orange for what has ended, and for words that we don't know. */
export function getMarketplaceStatusColors(status: string | undefined, isDark: boolean): StatusColors {
  return (COLORS.get(status ?? '') ?? ORANGE)[isDark ? 1 : 0];
}
