import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { MEDALS } from '@/theme/icons/medals';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';

export interface RewardRankProps {
  rank: number;
  small?: boolean;
}

/** A medal, or a place without one. */
export const RewardRank = ({ rank, small = false }: RewardRankProps) => {
  const withOrdinalSuffix = useWithOrdinalSuffix();
  const medal = MEDALS[rank];
  return medal ? (
    <Icon name={medal} width={small ? SMALL_ICON_WIDTH : undefined} />
  ) : (
    <Label {...singleLine}>{withOrdinalSuffix(rank)}</Label>
  );
};
