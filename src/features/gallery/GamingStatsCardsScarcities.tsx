import { UppercaseScarcities, UPPERCASE_SCARCITIES_FOR_LIST_WITH_CUSTOM_SERIES } from '@/constants/scarcities';
import type { CountsByScarcity } from '@/records/managerStats';
import { ScarcityCounts } from './ScarcityCounts';

/** How many cards of each scarcity a figure stands for. Without a limited card there are none to tell. */
export const GamingStatsCardsScarcities = ({ cards }: { cards: CountsByScarcity }) =>
  cards[UppercaseScarcities.Limited] ? (
    <ScarcityCounts
      small
      counts={UPPERCASE_SCARCITIES_FOR_LIST_WITH_CUSTOM_SERIES.map((scarcity) => ({
        scarcity,
        count: cards[scarcity] ?? 0,
      }))}
    />
  ) : null;
