/*
 * Tests the code field through a small form that stores the digits as a real caller would. The
 * mocks see what the field reports, and the form feeds it back as the value, on which completion
 * depends.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { OTPInput } from './OTPInput';

const onChange = jest.fn();
const onComplete = jest.fn();

function CodeForm() {
  const [code, setCode] = useState('');
  const change = (digits: string) => {
    onChange(digits);
    setCode(digits);
  };
  // A fresh function at every render, as callers pass it.
  return (
    <OTPInput
      accessibilityLabel="Code"
      value={code}
      onChange={change}
      onComplete={(completed) => onComplete(completed)}
      error={code === '1234'}
    />
  );
}

const enter = (text: string) => fireEvent.changeText(screen.getByLabelText('Code'), text);

beforeEach(() => {
  jest.clearAllMocks();
  render(<CodeForm />);
});

// Neither a new render with a fresh `onComplete` nor a fifth digit, cut off to the same "1234",
// reports the code again. Going back to "123" ends that completion, so the next "1234" counts as
// the second.
test('reports every digit, and each completed code once', () => {
  for (const text of ['1', '12', '123', '1234']) enter(text);
  expect(onChange.mock.calls.flat()).toEqual(['1', '12', '123', '1234']);
  expect(onComplete.mock.calls).toEqual([['1234']]);

  screen.rerender(<CodeForm />);
  enter('12345');
  expect(onComplete).toHaveBeenCalledTimes(1);

  enter('123');
  enter('1234');
  expect(onComplete).toHaveBeenCalledTimes(2);
});

// Covers spaces, other scripts' digits, surrounding words and too many digits. "1a2b" leaves only
// two, so nothing is completed.
test.each([
  ['1234', '1234'],
  ['12 34', '1234'],
  ['٧٥٦١', '7561'],
  ['۷۵۶۱', '7561'],
  ['Your code: 123456', '1234'],
  ['1a2b', '12'],
])('takes the digits of a pasted "%s"', (text, digits) => {
  enter(text);
  expect(onChange).toHaveBeenLastCalledWith(digits);
  expect(onComplete).toHaveBeenCalledTimes(digits.length === 4 ? 1 : 0);
});
