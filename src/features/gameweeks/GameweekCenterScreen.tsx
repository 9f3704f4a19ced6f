import { useEffect } from 'react';
import { Sports } from '@/constants/sports';
import { useOnAppReturn } from '@/hooks/useAutoRefresh';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useThemeColor } from '@/hooks/useThemeColor';
import { MainContainer } from '@/kit/lists/MainContainer';
import {
  selectCurrentGameweek,
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
  selectNextGameweek,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { leaveFinishedGameweek, showCurrentGameweek } from '@/store/gameweeks/selection';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FootballLandingPage } from './FootballLandingPage';
import { GameweekCenterPages } from './GameweekCenterPages';

/** Start screen of the app. Shows the selected gameweek of the selected sport, which is football by default. */
export const GameweekCenterScreen = () => {
  const dispatch = useAppDispatch();
  const sport = useAppSelector(selectGameweekCenterSport);
  const hasCurrentGameweek = useAppSelector((state) => selectCurrentGameweek(state) !== undefined);
  const hasSelectedGameweek = useAppSelector((state) => selectGameweekCenterSelectedGameWeek(state) !== null);
  const hasNext = useAppSelector((state) => selectNextGameweek(state)?.id !== selectCurrentGameweek(state)?.id);
  useNavigationBar(useThemeColor('surfaceContainer'));

  useEffect(() => {
    // If the user signs in again after some days, a finished gameweek may still be selected. After some weeks, even the
    // stored calendar is outdated, so the selection is checked again when a new calendar arrives.
    if (hasCurrentGameweek) void dispatch(hasSelectedGameweek ? leaveFinishedGameweek() : showCurrentGameweek());
  }, [dispatch, hasCurrentGameweek, hasSelectedGameweek, hasNext]);

  useOnAppReturn((leftAt) => dispatch(leaveFinishedGameweek(leftAt)));

  return (
    <MainContainer>{sport === Sports.VexaloFootball ? <FootballLandingPage /> : <GameweekCenterPages />}</MainContainer>
  );
};
