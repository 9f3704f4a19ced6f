import { GameStatus } from '@/constants/games';
import { FootballPositions, LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import type { SportWorld } from '../sportWorld';
import { makeStage } from '../stage';
import { footballState } from './clock';
import { goalsUntil, outcomeOf } from './outcome';
import { scheduleOf } from './schedule';
import { GAME_LENGTH, scriptOf } from './script';
import { scoreOf, sheetOf } from './sheet';

const { Goalkeeper, Defender, Midfielder, Forward } = FootballPositions;

export const football: SportWorld = {
  slots: [
    ...[Goalkeeper, Defender, Midfielder, Forward].map((name) => ({ name, positions: [name] })),
    { name: LineupBuilderPlayerPositions.Extra, positions: [Defender, Midfielder, Forward] },
  ],
  ...makeStage({
    sport: Sports.VexaloFootball,
    letter: 'f',
    run: 20 * ONE_MINUTE_AS_MS,
    offset: 15 * ONE_MINUTE_AS_MS,
    length: 105 * ONE_MINUTE_AS_MS,
    rest: 50 * ONE_MINUTE_AS_MS,
    schedule: scheduleOf,
  }),
  state: footballState,
  points: (game, moment = GAME_LENGTH) =>
    moment < GAME_LENGTH ? goalsUntil(scriptOf(game), game, moment) : outcomeOf(game).goals,
  results: (game) => outcomeOf(game).results,
  score: (game, player, now) => {
    const { status, moment } = footballState(game, now);
    if (status === GameStatus.played) return outcomeOf(game).results.of(player)?.total ?? 0;
    return scoreOf(sheetOf(game, player, moment), player.position).total;
  },
};
