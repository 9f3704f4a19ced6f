import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { displayLocalizedScoreOrDash } from '@/i18n/displayValues';
import { FigureChip } from './FigureChip';

export const Ratio = ({ ratio }: { ratio?: number }) => (
  <FigureChip
    width={36}
    text={displayLocalizedScoreOrDash(useLocalizeNumber()(ratio, 2))}
    backgroundColorRef="surfaceContainerHigh"
    colorRef="onSurfaceVariant"
  />
);
