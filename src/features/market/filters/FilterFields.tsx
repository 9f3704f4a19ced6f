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
import type { ListFilters } from '@/store/filters/listFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { AdvancedPriceSelector } from './AdvancedPriceSelector';
import { PresetsFilters } from './PresetsFilters';

interface FilterFieldsProps {
  list: ListFilters<MarketFiltersRecord>;
  /** Opens a list of options inside the sheet. */
  open: (listName: FilterListName) => void;
  forAuctions: boolean;
  playingStatus: ReactNode;
  withWatchlists: boolean;
  // Only offers have these filters.
  sortOrder?: ReactNode;
  withSeasons?: boolean;
}

/** First page of the filter sheets for auctions and offers. */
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
  const renderRow = (listName: FilterListName) => <FilterRow list={list} name={listName} open={open} />;
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        selectedItemSelector={select.sport}
        onPress={(pressedSport) => pressedSport !== sport && dispatch(change.update({ sport: pressedSport }))}
      />
      {sortOrder}
      {sport === Sports.VexaloFootball && <PresetsFilters forAuctions={forAuctions} />}
      <PositionFilter list={list} />
      {playingStatus}
      {renderRow('competitions')}
      {renderRow('leagues')}
      {renderRow('teams')}
      <AgeFilter list={list} />
      {renderRow('gameweeks')}
      {withWatchlists && renderRow('watchlists')}
      {withSeasons && renderRow('seasons')}
      <ScarcityFilter list={list} />
      <AdvancedPriceSelector list={list} underFloorLabel={forAuctions} />
      <ScoreFilters list={list} Selectors={ScoreSelectors} />
    </ScrollViewInDynamicList>
  );
};
