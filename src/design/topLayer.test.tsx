/*
 * Checks how `OnTop` hands its content to the nearest `WithTopLayer`, and what a dialog there does
 * to the page, the Back button and the player. The first tests use tabs whose text field lies on
 * top, the last a dialog whose screen is in front or not.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { InFront, OnScreen } from '#/core/navigation/inFront';
import { useSystemBack } from '#/platform/systemBack';
import { useIsPlayerCovered } from './playerCover';
import { OnTop, WithTopLayer } from './topLayer';

// The mock records its calls, from which the last test reads whether Back is taken.
jest.mock('#/platform/systemBack');

function Tab({ name }: { name: string }) {
  // The state lives in the tab while the field is drawn elsewhere, so typing shows whether changes
  // reach the layer.
  const [text, setText] = useState('');
  return (
    <View testID={name}>
      <OnTop height={1}>
        <TextInput accessibilityLabel={`Comment in ${name}`} value={text} onChangeText={setText} />
        <Text>{`${text.length} letters`}</Text>
      </OnTop>
    </View>
  );
}

/**
 * Every tab named in `tabs` is mounted, but only `shownTab` counts as on screen.
 */
const screenWith = (shownTab: string, tabs: string[]) => (
  <WithTopLayer>
    {tabs.map((name) => (
      <OnScreen key={name} when={name === shownTab}>
        <Tab name={name} />
      </OnScreen>
    ))}
    <View testID="bar" />
  </WithTopLayer>
);

test('what lies on top is drawn after the bar, follows its tab, and goes with it', () => {
  const { rerender } = render(screenWith('feed', ['feed', 'chats']));
  // The tree as text: what is drawn later stands further back in it.
  const order = JSON.stringify(screen.toJSON());
  expect(order.indexOf('Comment in feed')).toBeGreaterThan(order.indexOf('"bar"'));
  // The query passes over hidden elements, and the layer of a tab that isn't shown is
  // `aria-hidden`.
  expect(screen.queryByLabelText('Comment in chats')).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Comment in feed'), 'Hello');
  expect(screen.getByText('5 letters')).toBeTruthy();

  rerender(screenWith('chats', ['feed', 'chats']));
  expect(screen.queryByLabelText('Comment in feed')).toBeNull();
  expect(screen.getByLabelText('Comment in chats')).toBeTruthy();

  // Without `chats` in the list, that tab unmounts and its clean-up takes the layer out.
  rerender(screenWith('feed', ['feed']));
  expect(screen.getByLabelText('Comment in feed').props.value).toBe('Hello');
  // Hidden elements count here, so a layer that was merely hidden would fail this.
  expect(screen.queryByLabelText('Comment in chats', { includeHiddenElements: true })).toBeNull();
});

test('a screen without a place for it draws it where it stands', () => {
  render(<Tab name="feed" />);
  expect(screen.getByLabelText('Comment in feed')).toBeTruthy();
});

/**
 * Stands outside the screen, so it learns of the dialog only through `useIsPlayerCovered`.
 */
function Player() {
  return <Text>{useIsPlayerCovered() ? 'no player' : 'player'}</Text>;
}

test('a dialog hides what lies behind, and takes Back and the player’s place only while its screen is in front', () => {
  const takesBack = () => jest.mocked(useSystemBack).mock.lastCall?.[0];
  // `isOpen` false leaves out `onBack`, which is how a dialog on its way out looks.
  const screenUnder = (isInFront: boolean, isOpen = true) => (
    <>
      <InFront when={isInFront}>
        <WithTopLayer>
          <Text>page</Text>
          <OnTop height={1} isDialog onBack={isOpen ? () => {} : undefined}>
            <Text>sheet</Text>
          </OnTop>
        </WithTopLayer>
      </InFront>
      <Player />
    </>
  );
  const { rerender } = render(screenUnder(true));
  expect(screen.queryByText('page')).toBeNull();
  expect(screen.getByText('sheet')).toBeTruthy();
  expect(screen.getByText('no player')).toBeTruthy();
  expect(takesBack()).toBe(true);

  rerender(screenUnder(false));
  expect(screen.getByText('player')).toBeTruthy();
  expect(takesBack()).toBe(false);

  // Back is free as soon as `onBack` is gone, but the player stays away for as long as the dialog
  // is mounted in front.
  rerender(screenUnder(true, false));
  expect(screen.getByText('no player')).toBeTruthy();
  expect(takesBack()).toBe(false);
});
