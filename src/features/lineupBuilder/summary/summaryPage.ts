import type { Cap240OddsRecord } from '@/records/lineupBuilder';

/** What every page of the football carousel is given. */
export interface SummaryPageProps {
  indicators?: Cap240OddsRecord;
}
