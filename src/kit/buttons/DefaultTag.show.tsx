import { DefaultTag } from './DefaultTag';

export default {
  'by color': (
    <>
      <DefaultTag emphasizedOpaque label="Opaque" />
      <DefaultTag emphasizedTransparent label="Transparent" />
      <DefaultTag live label="Live" />
      <DefaultTag neutral label="Neutral" />
      <DefaultTag dim label="Dim" />
      <DefaultTag label="24/25" graphicBackgroundColorRef="tertiaryFixed" graphicColorRef="onTertiaryFixed" />
    </>
  ),
  'with icons, small, disabled': (
    <>
      <DefaultTag neutral icon="Add" label="12" rightIcon="ChevronRight" />
      <DefaultTag neutral icon="Add" />
      <DefaultTag neutral small label="12" />
      <DefaultTag neutral disabled label="12" />
    </>
  ),
};
