import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { MEDAL_ICONS } from '@/theme/icons/medals';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';

export interface RewardRankProps {
  rank: number;
  small?: boolean;
}

/** Shows a medal for the first three ranks, and text such as "4th" for all others. */
export const RewardRank = ({ rank, small = false }: RewardRankProps) => {
  const addOrdinalSuffix = useWithOrdinalSuffix();
  const medal = MEDAL_ICONS[rank];
  return medal ? (
    <Icon name={medal} width={small ? SMALL_ICON_WIDTH : undefined} />
  ) : (
    <Label {...singleLine}>{addOrdinalSuffix(rank)}</Label>
  );
};
