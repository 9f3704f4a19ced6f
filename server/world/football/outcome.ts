import { remembered } from '../../core/memory';
import { Results } from '../results';
import type { Game, Points } from '../types';
import { GAME_LENGTH, writeScript, type Script, isGoal } from './script';
import { COUNT_NAMES, scoreOf, sheetIn } from './sheet';

export const goalsUntil = ({ events }: Script, { home, away }: Game, minute: number): Points => {
  const goals = events.filter((event) => isGoal(event) && event.minute <= minute);
  const count = (team: string) => goals.filter((goal) => goal.team === team).length;
  return { home: count(home), away: count(away) };
};

/** For one sheet after the other: a new list for each of them takes longer than all the rest. */
const COUNTS = new Uint8Array(COUNT_NAMES);

/** How a game ended, for both teams and for everyone who was on the field, in his own position. */
export const outcomeOf = remembered(
  6000,
  (game: Game) => {
    const script = writeScript(game);
    const results = new Results();
    for (const { stays } of [script.home, script.away])
      for (const player of stays.keys()) {
        const sheet = sheetIn(script, game, player, GAME_LENGTH, COUNTS.fill(0));
        const { total, decisive, allAround } = scoreOf(sheet, player.position);
        results.add(player, { total, decisive, allAround, started: sheet.started, minutes: sheet.minutes });
      }
    return { results, goals: goalsUntil(script, game, GAME_LENGTH) };
  },
  ({ id }) => id,
);
