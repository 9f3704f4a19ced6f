import { GameStatus } from '@/constants/games';
import { GameEventTypes } from '@/constants/liveEvents';
import { FootballPositions, LineupBuilderPlayerPositions } from '@/constants/positions';
import type { Game } from '../games';
import type { SportWorld } from '../sports';
import { footballState } from './clock';
import { participantsOf, resultOf } from './results';
import { scheduleOf } from './schedule';
import { scriptOf } from './script';
import { scoreOf, sheetOf } from './sheet';
import { findStageGame, gamesOnStage, RUN_LENGTH, runBefore, runStart } from './stage';

const GOALS = new Set<string>([GameEventTypes.G, GameEventTypes.PG, GameEventTypes.OG]);

const { Goalkeeper, Defender, Midfielder, Forward } = FootballPositions;

const goalsOf = (game: Game, now = Infinity) => {
  const minute = now === Infinity ? Infinity : footballState(game, now).minute;
  const goals = minute < 0 ? [] : scriptOf(game).events.filter((one) => GOALS.has(one.kind) && one.minute <= minute);
  const count = (team: string) => goals.filter((goal) => goal.team === team).length;
  return { home: count(game.home), away: count(game.away) };
};

export const football: SportWorld = {
  slots: [
    ...[Goalkeeper, Defender, Midfielder, Forward].map((name) => ({ name, positions: [name] })),
    { name: LineupBuilderPlayerPositions.Extra, positions: [Defender, Midfielder, Forward] },
  ],
  schedule: scheduleOf,
  games: gamesOnStage,
  justLeft: runBefore,
  findGame: (gameweek, index, now) => scheduleOf(gameweek)[index] ?? findStageGame(gameweek, index, now),
  state: footballState,
  points: goalsOf,
  participants: participantsOf,
  result: resultOf,
  nextRun: (now) => runStart(now) + RUN_LENGTH,
  score: (game, player, now) => {
    const { status, minute } = footballState(game, now);
    if (status === GameStatus.played) return resultOf(game, player)?.total ?? 0;
    return scoreOf(sheetOf(game, player, minute), player.position).total;
  },
};
