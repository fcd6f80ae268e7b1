/*
 * Renders icons through one helper that reads the size and colour off the root of the drawing,
 * then compares them with what the props lead to. The first test runs over the whole preview list,
 * and the table after it pins single rules for sizes and fallback colours.
 */
import { render } from '@testing-library/react-native';
import { PREVIEW_ICONS } from '../iconPreview/previewIcons';
import { palette } from '../tokens';
import { ClapIcon } from './ClapIcon';
import { CloseCross } from './CloseCross';
import type { IconComponent, IconProps } from './iconProps';
import { LyricsIcon } from './LyricsIcon';
import { PlayIcon } from './PlayIcon';
import { SettingsIcon } from './SettingsIcon';
import { SquarePlusIcon } from './SquarePlusIcon';

/** The box of the drawn icon, and the colour that its shapes inherit. */
async function drawn(Icon: IconComponent, props: IconProps) {
  const { toJSON } = await render(<Icon {...props} />);
  const surface = toJSON();
  // The result is null when nothing is drawn and an array when there are several roots; neither
  // has one box to measure.
  if (!surface || Array.isArray(surface)) throw new Error('An icon is one drawing');
  const { bbWidth, bbHeight, fill, stroke } = surface.props;
  // Number makes a size of '40' and one of 40 compare alike. A stroke is taken before a fill, so
  // an outlined icon reports the colour of its lines.
  return { width: Number(bbWidth), height: Number(bbHeight), colour: stroke ?? fill };
}

test('every icon fills the box that it is given', async () => {
  // Labels are gathered instead of failing in the loop, so one run names all the icons that miss
  // the box.
  const misfits = [];
  for (const { label, Icon } of PREVIEW_ICONS) {
    const { width, height } = await drawn(Icon, { width: 40, height: 30, color: 'red' });
    if (width !== 40 || height !== 30) misfits.push(label);
  }
  expect(misfits).toEqual([]);
});

// Expected values are partial: a row checks just the keys that it lists, so 'no colour' says
// nothing about the size.
test.each<[string, IconComponent, IconProps, Partial<Awaited<ReturnType<typeof drawn>>>]>([
  ['size wins over width', SquarePlusIcon, { size: 28, width: 20 }, { width: 28, height: 28 }],
  ['a width alone leaves the height', SquarePlusIcon, { width: 20 }, { width: 20, height: 22 }],
  ['a width of 0 is a width', PlayIcon, { width: 0 }, { width: 0, height: 16 }],
  ['no colour', PlayIcon, {}, { colour: palette.white100 }],
  ['an empty colour', CloseCross, { color: '' }, { colour: palette.green100 }],
  ['no colour where one must be given', SettingsIcon, {}, { colour: 'none' }],
  ['no colour where one must be given, solid', LyricsIcon, {}, { colour: 'none' }],
  ['clapped', ClapIcon, { color: palette.white100, fill: palette.orange500 }, { colour: palette.orange500 }],
  ['not clapped', ClapIcon, { color: palette.white100, fill: 'none' }, { colour: palette.white100 }],
  ['not clapped, no colour', ClapIcon, {}, { colour: palette.whiteAlpha50 }],
])('%s', async (_, Icon, props, expected) => {
  expect(await drawn(Icon, props)).toMatchObject(expected);
});
