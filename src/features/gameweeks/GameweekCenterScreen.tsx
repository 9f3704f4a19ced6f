import { useEffect, useRef } from 'react';
import { Sports } from '@/constants/sports';
import { useFreshPage } from '@/hooks/useFresh';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useThemeColor } from '@/hooks/useThemeColor';
import { MainContainer } from '@/kit/lists/MainContainer';
import {
  selectCurrentGameweek,
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { changeGameweekCenterSport, followCalendar } from '@/store/gameweeks/selection';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FootballLandingPage } from './FootballLandingPage';
import { GameweekCenterPages } from './GameweekCenterPages';

/** The first thing that a manager sees: the current gameweek, at first football's, once the calendar is known. */
export const GameweekCenterScreen = () => {
  const dispatch = useAppDispatch();
  const sport = useAppSelector(selectGameweekCenterSport);
  const hasCurrent = useAppSelector((state) => selectCurrentGameweek(state) !== undefined);
  const hasSelected = useAppSelector((state) => selectGameweekCenterSelectedGameWeek(state) !== null);
  useNavigationBar(useThemeColor('surfaceContainer'));

  const hasEntered = useRef(false);
  useEffect(() => {
    if (hasEntered.current || !hasCurrent || hasSelected) return;
    hasEntered.current = true;
    void dispatch(changeGameweekCenterSport(sport));
  }, [dispatch, hasCurrent, hasSelected, sport]);

  useFreshPage((since) => dispatch(followCalendar(since)));

  return (
    <MainContainer>{sport === Sports.VexaloFootball ? <FootballLandingPage /> : <GameweekCenterPages />}</MainContainer>
  );
};
