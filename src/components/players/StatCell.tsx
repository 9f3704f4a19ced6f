import type { ReactNode } from 'react';
import { TitledValue } from '@/kit/text/TitledValue';
import { lineupSelectionItemStyles as rowStyles } from './lineupSelectionItemStyles';

interface StatCellProps {
  title: string;
  large?: boolean;
  children: ReactNode;
}

/** A stat in a player's row. The title is only for screen readers, because the column header already shows it. */
export const StatCell = ({ title, large = false, children }: StatCellProps) => (
  <TitledValue title={title} style={[rowStyles.statsColumn, large && rowStyles.largeStatsColumn]}>
    {children}
  </TitledValue>
);
