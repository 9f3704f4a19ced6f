import { SPACING } from '@/theme/sizes';
import { Title } from './Title';

export interface ScreenSectionTitleProps {
  label: string;
  withTopMargin?: boolean;
  withBottomMargin?: boolean;
}

export const ScreenSectionTitle = ({
  label,
  withTopMargin = true,
  withBottomMargin = false,
}: ScreenSectionTitleProps) => (
  <Title
    role="heading"
    size="small"
    style={{ marginTop: withTopMargin ? SPACING.l : 0, marginBottom: withBottomMargin ? SPACING.m : 0 }}
  >
    {label}
  </Title>
);
