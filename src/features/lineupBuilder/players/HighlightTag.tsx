import { DefaultTag, type DefaultTagProps } from '@/kit/buttons/DefaultTag';

export const HighlightTag = (props: DefaultTagProps) => (
  <DefaultTag {...props} graphicBackgroundColorRef="tertiaryFixed" graphicColorRef="onTertiaryFixed" />
);
