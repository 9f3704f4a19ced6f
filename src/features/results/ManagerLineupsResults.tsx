import { useNavigation } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect, useLayoutEffect, useState } from 'react';
import { FreezeOnLeave } from '@/components/FreezeOnLeave';
import { FootballFullLineup } from '@/components/lineups/full/FootballFullLineup';
import { Sports } from '@/constants/sports';
import { MILLISECONDS_IN_A_SECOND } from '@/constants/time';
import { useOnAppReturn } from '@/hooks/useAutoRefresh';
import { useLineupsAutoRefresh } from '@/hooks/useStandingsAutoRefresh';
import { useT } from '@/hooks/useT';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import type { ScreenProps } from '@/navigation/routeParameters';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { leaveFinishedGameweek } from '@/store/gameweeks/selection';
import { resetManagerLineupsResult } from '@/store/results/managerLineupsResultsScreenSlice';
import {
  useGetManagerBasketballLineupsResultsQuery,
  useGetManagerDetailsQuery,
  useGetManagerFootballLineupsResultsQuery,
} from '@/store/results/managersApi';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { BasketballFullLineup } from './full/BasketballFullLineup';
import { BasketballLineupSummary } from './list/AmericanLineupSummary';
import { FootballSummaryTile } from './list/FootballSummaryTile';
import { LineupsResultsFlatlist } from './list/LineupsResultsFlatlist';

/** Minimum age of a response before it is refetched when the user pulls to refresh or reopens the page. */
const REFRESH_MANAGER_DELAY_SECONDS = 30;
const REFETCH_OPTIONS = { refetchOnMountOrArgChange: REFRESH_MANAGER_DELAY_SECONDS };

/** Any manager's lineups in the selected gameweek. Baseball lineups aren't available. */
export const ManagerLineupsResults = ({ route }: ScreenProps<'ManagerLineupsResults'>) => {
  const { managerSlug, manager } = route.params;
  const t = useT();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Like the gameweek, the sport comes from the gameweek center. The route's `sport` is ignored, because some pages
  // always pass football.
  const sport = useAppSelector(selectGameweekCenterSport);

  useOnAppReturn((leftAt) => dispatch(leaveFinishedGameweek(leftAt)));
  useLineupsAutoRefresh(managerSlug, useAppSelector(selectGameweekCenterSelectedGameWeek));

  const title = `${t('gwCenter.header.lineups')} : ${managerSlug}`;
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useEffect(
    () => navigation.addListener('beforeRemove', () => void dispatch(resetManagerLineupsResult())),
    [navigation, dispatch],
  );

  const isManagerInRoute = manager?.Slug === managerSlug;
  const { currentData } = useGetManagerDetailsQuery(isManagerInRoute ? skipToken : { managerSlug });
  const managerProps = { managerSlug, managerNickname: (isManagerInRoute ? manager : currentData)?.Nickname ?? '' };
  return (
    <FreezeOnLeave>
      <ListContainer>
        <CustomStatusbar />
        {sport === Sports.VexaloFootball && <ManagerFootballLineupsResults {...managerProps} />}
        {sport === Sports.VexaloBasketball && <ManagerBasketballLineupsResults {...managerProps} />}
      </ListContainer>
    </FreezeOnLeave>
  );
};

interface ManagerLineupsProps {
  managerSlug: string;
  /** Only shown in shared images. Empty until it has loaded. */
  managerNickname: string;
}

const ManagerFootballLineupsResults = (props: ManagerLineupsProps) => (
  <LineupsResultsFlatlist
    {...props}
    {...useLineupsListProps(
      useGetManagerFootballLineupsResultsQuery(useLineupsQueryArgs(props.managerSlug), REFETCH_OPTIONS),
    )}
    isUserLineups={false}
    Tile={FootballSummaryTile}
    FullLineup={FootballFullLineup}
  />
);

const ManagerBasketballLineupsResults = (props: ManagerLineupsProps) => (
  <LineupsResultsFlatlist
    {...props}
    {...useLineupsListProps(
      useGetManagerBasketballLineupsResultsQuery(useLineupsQueryArgs(props.managerSlug), REFETCH_OPTIONS),
    )}
    isUserLineups={false}
    Tile={BasketballLineupSummary}
    FullLineup={BasketballFullLineup}
  />
);

const useLineupsQueryArgs = (managerSlug: string) => {
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);
  const isOwn = useAppSelector(selectVexaloSlug) === managerSlug;
  return gameweek && managerSlug ? { gameweek, managerSlug, isOwn } : skipToken;
};

interface LineupsQuery {
  currentData?: object;
  isError: boolean;
  fulfilledTimeStamp?: number;
  refetch: () => Promise<unknown>;
}
/**
 * Converts the state of a query to props for the list of lineups. Pull to refresh does nothing while the response is
 * recent.
 */
const useLineupsListProps = ({ currentData, isError, fulfilledTimeStamp = 0, refetch }: LineupsQuery) => {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refreshIfStale = async () => {
    if (Date.now() <= fulfilledTimeStamp + REFRESH_MANAGER_DELAY_SECONDS * MILLISECONDS_IN_A_SECOND) return;
    setIsRefreshing(true);
    await refetch();
    setIsRefreshing(false);
  };
  return {
    loading: !currentData && !isError,
    failed: !currentData && isError,
    refreshing: isRefreshing,
    onRefresh: () => void refreshIfStale(),
  };
};
