import { createAction } from '@reduxjs/toolkit';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import { operationType } from '@/store/operation';
import type { GameweekRecord, GameweekTournamentRecord, NextGameweekGames } from './records';

export const getAllGameweeksForSport = operationType<GameweekRecord[], Sports>('fullGameweeks/gameweeksReceived');

export const updateNextGameweekGames = operationType<{ gameweekNumber: number; nextGames: NextGameweekGames }, number>(
  'gameweeks/nextFootballGameweeksReceived',
);

/** `scarcity` is the favourite one, from which listeners choose a tournament when theirs is not among the new ones. */
export const fetchGameweekTournaments = operationType<
  { scarcity: TradableUppercaseScarcities; tournaments: GameweekTournamentRecord[] },
  { gameweek: GameweekRecord; scarcity: TradableUppercaseScarcities; sport: Sports }
>('gameweekTournaments/fetchTournaments');

/** Whoever keeps something of the selected gameweek listens to it. */
export const selectedGameweekChanged = createAction<GameweekRecord>('gameweekCenter/selectedGameweekChanged');
