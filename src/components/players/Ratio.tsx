import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { displayLocalizedScoreOrDash } from '@/i18n/displayValues';
import { StatChip } from './StatChip';

export const Ratio = ({ ratio }: { ratio?: number }) => (
  <StatChip
    width={36}
    text={displayLocalizedScoreOrDash(useLocalizeNumber()(ratio, 2))}
    backgroundColorRef="surfaceContainerHigh"
    colorRef="onSurfaceVariant"
  />
);
