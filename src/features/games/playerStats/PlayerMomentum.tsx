import { MomentumBars } from '@/components/games/MomentumBars';
import { useWrite } from '@/hooks/useWrite';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import type { ScoringTimelineBarRecord } from '@/records/games';
import { WIDTH_WITH_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { formatPlayerMomentum } from './formatPlayerMomentum';

/** How a player's score stood, five minutes by five minutes. */
export const PlayerMomentum = ({ playerMomentum }: { playerMomentum?: readonly ScoringTimelineBarRecord[] }) => {
  const write = useWrite();
  const bars = formatPlayerMomentum(playerMomentum);
  return bars.length ? (
    <MomentumBars bars={bars} lastMin={5 * (bars.length - 1)} width={WIDTH_WITH_PADDING - 2 * SPACING.xl} height={86} />
  ) : (
    <XSEmptyState text={write('player.noTimeLine')} />
  );
};
