import type { ReactNode } from 'react';
import { AgeFilter } from '@/components/filters/AgeFilter';
import { FilterRow } from '@/components/filters/FilterRow';
import { PositionFilter } from '@/components/filters/PositionFilter';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { ScoreFilters } from '@/components/filters/ScoreFilters';
import { ScoreSelectors } from '@/components/filters/ScoreSelectors';
import { SportSelector } from '@/components/filters/SportSelector';
import type { FilterListName } from '@/components/filters/useFilterLists';
import { Sports } from '@/constants/sports';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import type { MarketFiltersRecord } from '@/records/market';
import type { GameFilters } from '@/store/filters/gameFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { AdvancedPriceSelector } from './AdvancedPriceSelector';
import { PresetsFilters } from './PresetsFilters';

interface FilterFieldsProps {
  list: GameFilters<MarketFiltersRecord>;
  /** Opens a list of the sheet. */
  open: (list: FilterListName) => void;
  forAuctions: boolean;
  playingStatus: ReactNode;
  withWatchlists: boolean;
  // For offers alone
  sortOrder?: ReactNode;
  withSeasons?: boolean;
}

/** The main page of a filter sheet of the market. */
export const FilterFields = ({
  list,
  open,
  forAuctions,
  playingStatus,
  withWatchlists,
  sortOrder,
  withSeasons = false,
}: FilterFieldsProps) => {
  const { select, change } = list;
  const dispatch = useAppDispatch();
  const sport = useAppSelector(select.sport);
  const row = (name: FilterListName) => <FilterRow list={list} name={name} open={open} />;
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        selectedItemSelector={select.sport}
        onPress={(pressed) => pressed !== sport && dispatch(change.update({ sport: pressed }))}
      />
      {sortOrder}
      {sport === Sports.VexaloFootball && <PresetsFilters forAuctions={forAuctions} />}
      <PositionFilter list={list} />
      {playingStatus}
      {row('competitions')}
      {row('leagues')}
      {row('teams')}
      <AgeFilter list={list} />
      {row('gameweeks')}
      {withWatchlists && row('watchlists')}
      {withSeasons && row('seasons')}
      <ScarcityFilter list={list} />
      <AdvancedPriceSelector list={list} underFloorLabel={forAuctions} />
      <ScoreFilters list={list} Selectors={ScoreSelectors} />
    </ScrollViewInDynamicList>
  );
};
