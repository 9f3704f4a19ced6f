import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { useFilterOptionsRequest } from '@/components/filters/useFilterOptionsRequest';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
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
import { selectAllFootballSeasonsValues, selectLeagues } from '@/store/leagues/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';

const CollectionFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const t = useT();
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
        title={t('filters.seasons')}
        subtitleSelector={selectCollectionsSeasonsLabel}
        onPress={() => openList({ listIndex: 0 })}
      />
      <SubModalButton
        title={t('leagues.leagues')}
        subtitleSelector={selectCollectionsLeaguesLabel}
        onPress={() => openList({ listIndex: 1 })}
      />
    </ScrollViewInDynamicList>
  );
};

const selectHasSelectedLeagues = (state: RootState) => selectCollectionsLeagues(state).length > 0;

export const CollectionsFilters = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const seasons = useAppSelector(selectAllFootballSeasonsValues);
  const leagues = useAppSelector((state) => selectLeagues(state, Sports.VexaloFootball));
  const seasonsRequest = useFilterOptionsRequest('seasons', seasons);
  const leaguesRequest = useFilterOptionsRequest('leagues', leagues);
  return (
    <DynamicBottomSheetList
      mainTitle={t('gallery.collections.collectionsFilters')}
      MainComponent={CollectionFiltersMainComponent}
      lists={[
        {
          id: 'seasons',
          title: t('filters.selectSeasons'),
          multiChoice: true,
          items: [{ name: t('filters.allSeasons'), value: 'all' }, ...seasons.map((value) => ({ name: value, value }))],
          selectorFunction: selectCollectionsSeasons,
          onPressItem: (season: string) => dispatch(toggleCollectionsFilter('seasons', season)),
          request: seasonsRequest,
        },
        {
          id: 'leagues',
          title: t('filters.selectLeague'),
          multiChoice: true,
          items: getLeaguesForFilterFromStore(
            leagues.map(({ name }) => ({ name, value: name })),
            () => dispatch(toggleCollectionsSelectAllLeagues()),
            selectHasSelectedLeagues,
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
