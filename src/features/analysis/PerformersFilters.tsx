import { useFilterOptionsRequest } from '@/components/filters/useFilterOptionsRequest';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import { setPerformersLeague, toggleOwnPerformersOnly, togglePerformersU23Only } from '@/store/analysis/choices';
import {
  selectGameweekPerformersLoading,
  selectGameweekPerformersU23Only,
  selectGWPerformersLeaguesForFilter,
  selectPerformersLeague,
  selectPerformersLeagueLabel,
  selectPerformersResultsCount,
  selectUserPlayersOnly,
} from '@/store/analysis/performersSelectors';
import { selectLeagues } from '@/store/leagues/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BOTTOM_SHEET_MAX_HEIGHT } from '@/theme/sizes';

/** Bottom sheet heights for the filters and for the list of leagues. */
const SNAP_POINTS = [310, BOTTOM_SHEET_MAX_HEIGHT];

const PerformersFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <ScrollViewInDynamicList>
      <BottomSheetToggle
        title={translate('gwCenter.filters.myPlayers')}
        valueSelector={selectUserPlayersOnly}
        onToggle={() => dispatch(toggleOwnPerformersOnly())}
      />
      <BottomSheetToggle
        title={translate('gwCenter.filters.u23')}
        valueSelector={selectGameweekPerformersU23Only}
        onToggle={() => dispatch(togglePerformersU23Only())}
      />
      <SubModalButton
        title={t('filters.league')}
        subtitleSelector={selectPerformersLeagueLabel}
        onPress={() => openList({ listIndex: 0, snapIndex: 1 })}
      />
    </ScrollViewInDynamicList>
  );
};

/** Filters for the gameweek's performers. Changes take effect immediately. */
export const PerformersFilters = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const leagues = useAppSelector((state) => selectLeagues(state, Sports.VexaloFootball));
  const request = useFilterOptionsRequest('leagues', leagues);
  return (
    <DynamicBottomSheetList
      mainTitle={t('filters.advancedFilters')}
      snapPoints={SNAP_POINTS}
      MainComponent={PerformersFiltersMainComponent}
      lists={[
        {
          id: 'leagues',
          title: t('filters.selectLeague'),
          itemsSelector: selectGWPerformersLeaguesForFilter,
          selectorFunction: selectPerformersLeague,
          onPressItem: (league: string) => dispatch(setPerformersLeague(league)),
          request,
        },
      ]}
      resultsSelector={selectPerformersResultsCount}
      resultsLoadingSelector={selectGameweekPerformersLoading}
    />
  );
};
