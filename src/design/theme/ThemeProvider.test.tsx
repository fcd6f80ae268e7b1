/*
 * Renders a probe inside the provider and reads which appearance it gets, for pairs of system
 * scheme and saved choice.
 */
import { act, render, screen } from '@testing-library/react-native';
import * as ReactNative from 'react-native';
import { useAppearanceStore } from './appearanceStore';
import { ThemeProvider, useTheme } from './ThemeProvider';

function Appearance() {
  return <ReactNative.Text>{useTheme().isDark ? 'dark' : 'light'}</ReactNative.Text>;
}

// A saved `false` is a choice and beats a dark system, while null leaves the decision to the
// system.
test.each([
  { system: 'dark', saved: null, shown: 'dark' },
  { system: 'light', saved: null, shown: 'light' },
  { system: null, saved: null, shown: 'light' },
  { system: 'dark', saved: false, shown: 'light' },
  { system: 'light', saved: true, shown: 'dark' },
] as const)('system $system, saved choice $saved: $shown', async ({ system, saved, shown }) => {
  jest.spyOn(ReactNative, 'useColorScheme').mockReturnValue(system as 'light');
  useAppearanceStore.setState({ darkModeEnabled: saved });
  render(
    <ThemeProvider>
      <Appearance />
    </ThemeProvider>,
  );
  // Gives the work that the provider starts on mounting time to settle before the text is read.
  await act(async () => {});
  expect(screen.getByText(shown)).toBeTruthy();
});
