import { Icon } from '@/components/icons/Icon';
import { Label } from '@/components/text/Label';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { singleLine } from '@/theme/fonts';
import { SMALL_ICON_WIDTH } from '@/theme/iconSizes';

export interface RewardRankProps {
  rank: number;
  small?: boolean;
}

const PODIUM = [undefined, 'FirstPlace', 'SecondPlace', 'ThirdPlace'] as const;

/** A medal, or a place without one. */
export const RewardRank = ({ rank, small = false }: RewardRankProps) => {
  const withOrdinalSuffix = useWithOrdinalSuffix();
  const medal = PODIUM[rank];
  return medal ? (
    <Icon name={medal} width={small ? SMALL_ICON_WIDTH : undefined} />
  ) : (
    <Label {...singleLine}>{withOrdinalSuffix(rank)}</Label>
  );
};
