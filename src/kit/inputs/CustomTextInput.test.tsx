import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { render } from '@/testing/render';
import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput';

const StatefulInput = (props: Partial<CustomTextInputProps>) => {
  const [input, setInput] = useState(props.input ?? '');
  return <CustomTextInput placeholder="Name" {...props} input={input} setInput={setInput} />;
};
const enterText = (text: string) => fireEvent.changeText(screen.getByLabelText('Name'), text);
const hasErrorIcon = () => screen.queryByRole('img', { name: 'Error' }) !== null;

test.each<[string, Partial<CustomTextInputProps>, string[], boolean]>([
  ['shows an error after a required field is emptied', { isRequired: true }, ['a', ''], true],
  ['accepts required text of the maximum length', { isRequired: true, maxLength: 3 }, ['abc'], false],
  [
    'shows an error for required text that exceeds the maximum length',
    { isRequired: true, maxLength: 3 },
    ['abcd'],
    true,
  ],
  ['hides the error after the text is shortened', { maxLength: 3 }, ['abcd', 'abc'], false],
  ['shows no error if the initial text is too long', { maxLength: 3, input: 'abcd' }, [], false],
  [
    'ignores the maximum length if there is custom validation',
    { maxLength: 1, customCheckError: () => false },
    ['ab'],
    false,
  ],
  ['shows an error if the custom validation fails', { customCheckError: (text) => text === 'no' }, ['no'], true],
])('%s', (_, props, enteredTexts, isErrorExpected) => {
  render(<StatefulInput {...props} />);
  enteredTexts.forEach(enterText);
  expect(hasErrorIcon()).toBe(isErrorExpected);
});

test('shows an error when a required field is cleared', () => {
  render(<StatefulInput isRequired input="Wonderkids" />);
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(screen.getByLabelText('Name').props.value).toBe('');
  expect(hasErrorIcon()).toBe(true);
  expect(screen.queryByRole('button', { name: 'Clear' })).toBeNull();
});

test('lets the user show a password, but not clear it', () => {
  render(<StatefulInput secureTextEntry input="secret" />);
  expect(screen.queryByRole('button', { name: 'Clear' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Show characters' }));
  expect(screen.getByLabelText('Name').props.secureTextEntry).toBe(false);
});

test('replaces a comma in a number with a period', () => {
  render(<StatefulInput isNumbersInput />);
  enterText('12,5');
  expect(screen.getByLabelText('Name').props.value).toBe('12.5');
});

test('keeps the keyboard open when "next" moves to another field', () => {
  render(<StatefulInput returnKeyType="next" />);
  expect(screen.getByLabelText('Name').props.submitBehavior).toBe('submit');
});
