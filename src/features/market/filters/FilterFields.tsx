import type { ReactNode } from 'react';
import { AgeFilter } from '@/components/filters/AgeFilter';
import { PositionFilter } from '@/components/filters/PositionFilter';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { ScoreFilters } from '@/components/filters/ScoreFilters';
import { ScoreSelectors } from '@/components/filters/ScoreSelectors';
import { SportSelector } from '@/components/filters/SportSelector';
import type { FilterListName } from '@/components/filters/useFilterLists';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { MarketFiltersRecord } from '@/records/market';
import type { GameFilters } from '@/store/filters/gameFilters';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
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
  seasons?: ReactNode;
}

/** The main page of a filter sheet of the market. Some filters are there for football alone. */
export const FilterFields = ({
  list,
  open,
  forAuctions,
  playingStatus,
  withWatchlists,
  sortOrder,
  seasons,
}: FilterFieldsProps) => {
  const { select, change } = list;
  const dispatch = useAppDispatch();
  const write = useWrite();
  const sport = useAppSelector(select.sport);
  const isFootball = sport === Sports.VexaloFootball;
  const row = (title: TextKey, label: (state: RootState) => string, name: FilterListName) => (
    <SubModalButton title={write(title)} subtitleSelector={label} onPress={() => open(name)} />
  );
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        selectedItemSelector={select.sport}
        onPress={(pressed) => pressed !== sport && dispatch(change.update({ sport: pressed }))}
      />
      {sortOrder}
      {isFootball && <PresetsFilters forAuctions={forAuctions} />}
      <PositionFilter list={list} />
      {playingStatus}
      {isFootball && row('filters.eligibleCompetitions', select.competitionsLabel, 'competitions')}
      {isFootball && row('filters.league', select.leaguesLabel, 'leagues')}
      {row('filters.teams', select.teamsLabel, 'teams')}
      <AgeFilter list={list} />
      {isFootball && row('filters.playsGW', select.gameweekLabel, 'gameweeks')}
      {withWatchlists && row('filters.inWatchlist', select.watchlistsLabel, 'watchlists')}
      {isFootball && seasons}
      <ScarcityFilter list={list} />
      <AdvancedPriceSelector list={list} underFloorLabel={forAuctions} />
      <ScoreFilters list={list} Selectors={ScoreSelectors} />
    </ScrollViewInDynamicList>
  );
};
