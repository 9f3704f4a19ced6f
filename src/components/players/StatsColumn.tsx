import type { ReactNode } from 'react';
import { Titled } from '@/kit/text/Titled';
import { lineupSelectionItemStyles as rowStyles } from './lineupSelectionItemStyles';

interface StatsColumnProps {
  title: string;
  large?: boolean;
  children: ReactNode;
}

/** A figure in a row of players, under the title of its column. */
export const StatsColumn = ({ title, large = false, children }: StatsColumnProps) => (
  <Titled title={title} style={[rowStyles.statsColumn, large && rowStyles.largeStatsColumn]}>
    {children}
  </Titled>
);
