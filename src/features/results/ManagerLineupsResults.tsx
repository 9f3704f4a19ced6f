import { useNavigation } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect, useLayoutEffect, useState } from 'react';
import { KeptOnLeaving } from '@/components/KeptOnLeaving';
import { FootballFullLineup } from '@/components/lineups/full/FootballFullLineup';
import { Sports } from '@/constants/sports';
import { MILLISECONDS_IN_A_SECOND } from '@/constants/time';
import { useAppReturn } from '@/hooks/useFresh';
import { useFreshLineups } from '@/hooks/useFreshStandings';
import { useWrite } from '@/hooks/useWrite';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import type { ScreenProps } from '@/navigation/routeParameters';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { followCalendar } from '@/store/gameweeks/selection';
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
import { FootballLineupTile } from './list/FootballLineupTile';
import { LineupsResultsFlatlist } from './list/LineupsResultsFlatlist';

/** After an answer, pulling the list or opening it anew asks for nothing for so long. */
const REFRESH_MANAGER_DELAY_SECONDS = 30;
const WHEN_OLD = { refetchOnMountOrArgChange: REFRESH_MANAGER_DELAY_SECONDS };

/** The lineups of another manager in the selected gameweek. Nobody sees those of baseball. */
export const ManagerLineupsResults = ({ route }: ScreenProps<'ManagerLineupsResults'>) => {
  const { managerSlug, manager } = route.params;
  const write = useWrite();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // The gameweek is that of the gameweek center, and so is its sport, though some pages always name football.
  const sport = useAppSelector(selectGameweekCenterSport);

  useAppReturn((leftAt) => dispatch(followCalendar(leftAt)));
  useFreshLineups(managerSlug, useAppSelector(selectGameweekCenterSelectedGameWeek));

  const title = `${write('gwCenter.header.lineups')} : ${managerSlug}`;
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useEffect(
    () => navigation.addListener('beforeRemove', () => void dispatch(resetManagerLineupsResult())),
    [navigation, dispatch],
  );

  const isNamed = manager?.Slug === managerSlug;
  const { currentData } = useGetManagerDetailsQuery(isNamed ? skipToken : { managerSlug });
  const shown = { managerSlug, managerNickname: (isNamed ? manager : currentData)?.Nickname ?? '' };
  return (
    <KeptOnLeaving>
      <ListContainer>
        <CustomStatusbar />
        {sport === Sports.VexaloFootball && <ManagerFootballLineupsResults {...shown} />}
        {sport === Sports.VexaloBasketball && <ManagerBasketballLineupsResults {...shown} />}
      </ListContainer>
    </KeptOnLeaving>
  );
};

interface ManagerLineupsProps {
  managerSlug: string;
  /** Empty until it is known: only a shared picture bears it. */
  managerNickname: string;
}

const ManagerFootballLineupsResults = (manager: ManagerLineupsProps) => (
  <LineupsResultsFlatlist
    {...manager}
    {...useAnswer(useGetManagerFootballLineupsResultsQuery(useQuestion(manager.managerSlug), WHEN_OLD))}
    isUserLineups={false}
    Tile={FootballLineupTile}
    FullLineup={FootballFullLineup}
  />
);

const ManagerBasketballLineupsResults = (manager: ManagerLineupsProps) => (
  <LineupsResultsFlatlist
    {...manager}
    {...useAnswer(useGetManagerBasketballLineupsResultsQuery(useQuestion(manager.managerSlug), WHEN_OLD))}
    isUserLineups={false}
    Tile={BasketballLineupSummary}
    FullLineup={BasketballFullLineup}
  />
);

const useQuestion = (managerSlug: string) => {
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);
  const isOwn = useAppSelector(selectVexaloSlug) === managerSlug;
  return gameweek && managerSlug ? { gameweek, managerSlug, isOwn } : skipToken;
};

interface Answer {
  currentData?: object;
  isError: boolean;
  fulfilledTimeStamp?: number;
  refetch: () => Promise<unknown>;
}
/** What the list has to know of its question. */
const useAnswer = ({ currentData, isError, fulfilledTimeStamp = 0, refetch }: Answer) => {
  const [refreshing, setRefreshing] = useState(false);
  const pull = async () => {
    if (Date.now() <= fulfilledTimeStamp + REFRESH_MANAGER_DELAY_SECONDS * MILLISECONDS_IN_A_SECOND) return;
    setRefreshing(true);
    await refetch();
    setRefreshing(false);
  };
  return {
    loading: !currentData && !isError,
    failed: !currentData && isError,
    refreshing,
    onRefresh: () => void pull(),
  };
};
