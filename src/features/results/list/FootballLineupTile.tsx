import { FootballLineupSummary } from './FootballLineupSummary';
import { LongTermLeagueSummary } from './LongTermLeagueSummary';
import type { SummaryTileProps } from './useSummaryTile';

/** Row for a football lineup or a month-long league, because the list contains both. */
export const FootballLineupTile = (props: SummaryTileProps) =>
  props.item.type === 'longTermLeague' ? <LongTermLeagueSummary {...props} /> : <FootballLineupSummary {...props} />;
