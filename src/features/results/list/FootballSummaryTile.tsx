import { FootballLineupSummary } from './FootballLineupSummary';
import { LongTermLeagueSummary } from './LongTermLeagueSummary';
import type { SummaryTileProps } from './useSummaryTileProps';

/** Row in a list of football lineups, which also contains month-long leagues. */
export const FootballSummaryTile = (props: SummaryTileProps) =>
  props.item.type === 'longTermLeague' ? <LongTermLeagueSummary {...props} /> : <FootballLineupSummary {...props} />;
