import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { OnScreen } from '#/core/navigation/inFront';
import { OnTop, WithTopLayer } from './topLayer';

function Tab({ name }: { name: string }) {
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
  const order = JSON.stringify(screen.toJSON());
  expect(order.indexOf('Comment in feed')).toBeGreaterThan(order.indexOf('"bar"'));
  expect(screen.queryByLabelText('Comment in chats')).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Comment in feed'), 'Hello');
  expect(screen.getByText('5 letters')).toBeTruthy();

  rerender(screenWith('chats', ['feed', 'chats']));
  expect(screen.queryByLabelText('Comment in feed')).toBeNull();
  expect(screen.getByLabelText('Comment in chats')).toBeTruthy();

  rerender(screenWith('feed', ['feed']));
  expect(screen.getByLabelText('Comment in feed').props.value).toBe('Hello');
  expect(screen.queryByLabelText('Comment in chats', { includeHiddenElements: true })).toBeNull();
});

test('a screen without a place for it draws it where it stands', () => {
  render(<Tab name="feed" />);
  expect(screen.getByLabelText('Comment in feed')).toBeTruthy();
});
