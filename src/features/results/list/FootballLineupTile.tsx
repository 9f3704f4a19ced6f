import { FootballLineupSummary } from './FootballLineupSummary';
import { LongTermLeagueSummary } from './LongTermLeagueSummary';
import type { SummaryTileProps } from './useSummaryTile';

/** Football lists month-long leagues among the lineups. */
export const FootballLineupTile = (props: SummaryTileProps) =>
  props.item.type === 'longTermLeague' ? <LongTermLeagueSummary {...props} /> : <FootballLineupSummary {...props} />;
