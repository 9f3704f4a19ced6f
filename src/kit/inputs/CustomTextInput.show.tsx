import { useState } from 'react';
import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput';

const Typed = ({ input = '', ...props }: Partial<CustomTextInputProps>) => {
  const [text, setText] = useState(input);
  return <CustomTextInput input={text} setInput={setText} {...props} />;
};

export default {
  empty: <Typed placeholder="Search a player" leftIcon="Search" />,
  'with limits': <Typed isRequired maxLength={12} placeholder="Name of the watchlist" input="Wonderkids" />,
  'with a check of its own': (
    <Typed
      placeholder="E-mail"
      customCheckError={(text) => !text.includes('@')}
      customErrorMessage="This is no e-mail address."
    />
  ),
  password: <Typed secureTextEntry placeholder="Password" textContentType="password" input="secret" />,
  disabled: <Typed disabled input="Wonderkids" />,
};
