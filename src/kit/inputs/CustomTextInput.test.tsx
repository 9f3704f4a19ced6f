import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { render } from '@/testing/render';
import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput';

const Field = (props: Partial<CustomTextInputProps>) => {
  const [input, setInput] = useState(props.input ?? '');
  return <CustomTextInput placeholder="Name" {...props} input={input} setInput={setInput} />;
};
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Name'), text);
const isMarked = () => screen.queryByRole('img', { name: 'Error' }) !== null;

test.each<[string, Partial<CustomTextInputProps>, string[], boolean]>([
  ['a required field that is emptied again', { isRequired: true }, ['a', ''], true],
  ['a required field at its limit', { isRequired: true, maxLength: 3 }, ['abc'], false],
  ['a required field above its limit', { isRequired: true, maxLength: 3 }, ['abcd'], true],
  ['a text cut back to the limit', { maxLength: 3 }, ['abcd', 'abc'], false],
  ['a text that was too long before', { maxLength: 3, input: 'abcd' }, [], false],
  ['a check of its own, which leaves the length alone', { maxLength: 1, customCheckError: () => false }, ['ab'], false],
  ['a check of its own that fails', { customCheckError: (text) => text === 'no' }, ['no'], true],
])('%s', (_, props, texts, expected) => {
  render(<Field {...props} />);
  texts.forEach(type);
  expect(isMarked()).toBe(expected);
});

test('the cross empties a field, and a required one is then in error', () => {
  render(<Field isRequired input="Wonderkids" />);
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(screen.getByLabelText('Name').props.value).toBe('');
  expect(isMarked()).toBe(true);
  expect(screen.queryByRole('button', { name: 'Clear' })).toBeNull();
});

test('a password can be shown, but not cleared', () => {
  render(<Field secureTextEntry input="secret" />);
  expect(screen.queryByRole('button', { name: 'Clear' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Show characters' }));
  expect(screen.getByLabelText('Name').props.secureTextEntry).toBe(false);
});

test('a comma in a number becomes a point', () => {
  render(<Field isNumbersInput />);
  type('12,5');
  expect(screen.getByLabelText('Name').props.value).toBe('12.5');
});

test('the keyboard stays while "next" leads to another field', () => {
  render(<Field returnKeyType="next" />);
  expect(screen.getByLabelText('Name').props.submitBehavior).toBe('submit');
});
