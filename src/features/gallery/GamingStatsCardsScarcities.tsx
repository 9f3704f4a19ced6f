import { UppercaseScarcities, UPPERCASE_SCARCITIES_FOR_LIST_WITH_CUSTOM_SERIES } from '@/constants/scarcities';
import type { CardCountsByScarcity } from '@/records/managerStats';
import { ScarcityCounts } from './ScarcityCounts';

/** Number of cards by scarcity, for a `GamingStatsCard`. Renders nothing if there are no limited cards. */
export const GamingStatsCardsScarcities = ({ cards }: { cards: CardCountsByScarcity }) =>
  cards[UppercaseScarcities.Limited] ? (
    <ScarcityCounts
      small
      counts={UPPERCASE_SCARCITIES_FOR_LIST_WITH_CUSTOM_SERIES.map((scarcity) => ({
        scarcity,
        count: cards[scarcity] ?? 0,
      }))}
    />
  ) : null;
