import { GameStatus } from '@/constants/games';
import { FootballPositions, LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import type { SportWorld } from '../sportWorld';
import { createStagedGames } from '../stagedGames';
import { getFootballGameState } from './clock';
import { countGoalsUntil, outcomeOf } from './outcome';
import { calculateScore, getPlayerGameStats } from './playerStats';
import { scheduleOf } from './schedule';
import { GAME_MINUTES, scriptOf } from './script';

const { Goalkeeper, Defender, Midfielder, Forward } = FootballPositions;

export const football: SportWorld = {
  slots: [
    ...[Goalkeeper, Defender, Midfielder, Forward].map((name) => ({ name, positions: [name] })),
    { name: LineupBuilderPlayerPositions.Extra, positions: [Defender, Midfielder, Forward] },
  ],
  ...createStagedGames({
    sport: Sports.VexaloFootball,
    letter: 'f',
    run: 20 * ONE_MINUTE_AS_MS,
    offset: 15 * ONE_MINUTE_AS_MS,
    length: 105 * ONE_MINUTE_AS_MS,
    rest: 50 * ONE_MINUTE_AS_MS,
    schedule: scheduleOf,
  }),
  state: getFootballGameState,
  points: (game, moment = GAME_MINUTES) =>
    moment < GAME_MINUTES ? countGoalsUntil(scriptOf(game), game, moment) : outcomeOf(game).goals,
  results: (game) => outcomeOf(game).results,
  score: (game, player, now) => {
    const { status, moment } = getFootballGameState(game, now);
    if (status === GameStatus.played) return outcomeOf(game).results.of(player)?.total ?? 0;
    return calculateScore(getPlayerGameStats(game, player, moment), player.position).total;
  },
};
