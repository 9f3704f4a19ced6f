import { useState } from 'react';
import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput';

const StatefulInput = ({ input = '', ...props }: Partial<CustomTextInputProps>) => {
  const [text, setText] = useState(input);
  return <CustomTextInput input={text} setInput={setText} {...props} />;
};

export default {
  empty: <StatefulInput placeholder="Search a player" leftIcon="Search" />,
  'required, with a maximum length': (
    <StatefulInput isRequired maxLength={12} placeholder="Name of the watchlist" input="Wonderkids" />
  ),
  'with custom validation': (
    <StatefulInput
      placeholder="E-mail"
      customCheckError={(text) => !text.includes('@')}
      customErrorMessage="This is no e-mail address."
    />
  ),
  password: <StatefulInput secureTextEntry placeholder="Password" textContentType="password" input="secret" />,
  disabled: <StatefulInput disabled input="Wonderkids" />,
};
