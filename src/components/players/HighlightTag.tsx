import { DefaultTag, type DefaultTagProps } from '@/components/buttons/DefaultTag';

export const HighlightTag = (props: DefaultTagProps) => (
  <DefaultTag {...props} graphicBackgroundColorRef="tertiaryFixed" graphicColorRef="onTertiaryFixed" />
);
