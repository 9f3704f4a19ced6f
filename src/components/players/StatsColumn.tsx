import type { ReactNode } from 'react';
import { TitledValue } from '@/kit/text/TitledValue';
import { lineupSelectionItemStyles as rowStyles } from './lineupSelectionItemStyles';

interface StatsColumnProps {
  title: string;
  large?: boolean;
  children: ReactNode;
}

/**
 * A value in a player's row. Only screen readers read the title, because it is already visible in the column header.
 */
export const StatsColumn = ({ title, large = false, children }: StatsColumnProps) => (
  <TitledValue title={title} style={[rowStyles.statsColumn, large && rowStyles.largeStatsColumn]}>
    {children}
  </TitledValue>
);
