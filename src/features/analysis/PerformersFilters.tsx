import { useListRequest } from '@/components/filters/useListRequest';
import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import { setPerformersLeague, switchPerformersOfUserOnly, switchPerformersU23Only } from '@/store/analysis/choices';
import {
  selectGameweekPerformersLoading,
  selectGameweekPerformersU23Only,
  selectGWPerformersLeaguesForFilter,
  selectPerformersLeague,
  selectPerformersLeagueLabel,
  selectPerformersResultsCount,
  selectUserPlayersOnly,
} from '@/store/analysis/performersSelectors';
import { selectLeagueItems } from '@/store/leagues/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BOTTOM_SHEET_MAX_HEIGHT } from '@/theme/sizes';

/** For the fields, and for the leagues. */
const SNAP_POINTS = [310, BOTTOM_SHEET_MAX_HEIGHT];

const PerformersFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <ScrollViewInDynamicList>
      <BottomSheetToggle
        title={translate('gwCenter.filters.myPlayers')}
        valueSelector={selectUserPlayersOnly}
        onToggle={() => dispatch(switchPerformersOfUserOnly())}
      />
      <BottomSheetToggle
        title={translate('gwCenter.filters.u23')}
        valueSelector={selectGameweekPerformersU23Only}
        onToggle={() => dispatch(switchPerformersU23Only())}
      />
      <SubModalButton
        title={write('filters.league')}
        subtitleSelector={selectPerformersLeagueLabel}
        onPress={() => openList({ listIndex: 0, snapIndex: 1 })}
      />
    </ScrollViewInDynamicList>
  );
};

/** Which performers of the gameweek are listed. Each change counts at once. */
export const PerformersFilters = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const leagues = useAppSelector((state) => selectLeagueItems(state, Sports.VexaloFootball));
  const request = useListRequest('leagues', leagues);
  return (
    <DynamicBottomSheetList
      mainTitle={write('filters.advancedFilters')}
      snapPoints={SNAP_POINTS}
      MainComponent={PerformersFiltersMainComponent}
      lists={[
        {
          id: 'leagues',
          title: write('filters.selectLeague'),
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
