import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { useListRequest } from '@/components/filters/useListRequest';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { getLeaguesForFilterFromStore } from '@/i18n/leagueOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import {
  selectCollectionsLeagues,
  selectCollectionsLeaguesLabel,
  selectCollectionsScarcities,
  selectCollectionsSeasons,
  selectCollectionsSeasonsLabel,
  selectCollectionsTotalNumber,
  toggleCollectionsFilter,
  toggleCollectionsSelectAllLeagues,
} from '@/store/gallery/collections';
import { resetCollectionsFilters, setCollectionsFilters } from '@/store/gallery/collectionsPrefSlice';
import { selectAllFootballSeasonsValues, selectLeagueItems } from '@/store/leagues/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';

const CollectionFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const scarcities = useAppSelector(selectCollectionsScarcities);
  return (
    <ScrollViewInDynamicList>
      <BottomSheetScarcitySelector
        multiChoice
        allScarcities
        selectedItemsSelector={selectCollectionsScarcities}
        onPressItem={(scarcity) =>
          dispatch(setCollectionsFilters({ scarcities: getNewValuesOnPressItem(scarcities, scarcity) }))
        }
      />
      <SubModalButton
        title={write('filters.seasons')}
        subtitleSelector={selectCollectionsSeasonsLabel}
        onPress={() => openList({ listIndex: 0 })}
      />
      <SubModalButton
        title={write('leagues.leagues')}
        subtitleSelector={selectCollectionsLeaguesLabel}
        onPress={() => openList({ listIndex: 1 })}
      />
    </ScrollViewInDynamicList>
  );
};

const hasLeagues = (state: RootState) => selectCollectionsLeagues(state).length > 0;

/** Which collections the manager wants to see. */
export const CollectionsFilters = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const seasons = useAppSelector(selectAllFootballSeasonsValues);
  const leagues = useAppSelector((state) => selectLeagueItems(state, Sports.VexaloFootball));
  const seasonsRequest = useListRequest('seasons', seasons);
  const leaguesRequest = useListRequest('leagues', leagues);
  return (
    <DynamicBottomSheetList
      mainTitle={write('gallery.collections.collectionsFilters')}
      MainComponent={CollectionFiltersMainComponent}
      lists={[
        {
          id: 'seasons',
          title: write('filters.selectSeasons'),
          multiChoice: true,
          items: [
            { name: write('filters.allSeasons'), value: 'all' },
            ...seasons.map((value) => ({ name: value, value })),
          ],
          selectorFunction: selectCollectionsSeasons,
          onPressItem: (season: string) => dispatch(toggleCollectionsFilter('seasons', season)),
          request: seasonsRequest,
        },
        {
          id: 'leagues',
          title: write('filters.selectLeague'),
          multiChoice: true,
          items: getLeaguesForFilterFromStore(
            leagues.map(({ name }) => ({ name, value: name })),
            () => dispatch(toggleCollectionsSelectAllLeagues()),
            hasLeagues,
          ),
          selectorFunction: selectCollectionsLeagues,
          onPressItem: (league: string) => dispatch(toggleCollectionsFilter('leagues', league)),
          request: leaguesRequest,
        },
      ]}
      resultsSelector={selectCollectionsTotalNumber}
      onReset={() => dispatch(resetCollectionsFilters())}
    />
  );
};
