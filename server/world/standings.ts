import { StandingsColors } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { remembered } from '../core/memory';
import { currentGameweek, gameweekOf, seasonOf } from './gameweeks';
import { worldOf } from './sports';
import { clubsOf, type Team } from './teams';

interface Standing {
  team: Team;
  rank: number;
  played: number;
  won: number;
  drawn: number;
  lost: number;
  scored: number;
  conceded: number;
  points: number;
}

/** Places that mean something, in every league. */
const PLACES = [
  { to: 2, name: 'Champions Cup', colour: StandingsColors.Color1 },
  { to: 4, name: 'Champions Cup qualification', colour: StandingsColors.Color2 },
  { to: 8, name: '', colour: undefined },
  { to: 10, name: 'Relegation', colour: StandingsColors.Color4 },
];
export const placeOf = (rank: number) => PLACES.find(({ to }) => rank <= to);

const football = worldOf(Sports.VexaloFootball);

const results = (league: string, gameweek: number, season: number) => {
  const lines = new Map(
    clubsOf(league).map((team) => [
      team.id,
      { team, rank: 0, played: 0, won: 0, drawn: 0, lost: 0, scored: 0, conceded: 0, points: 0 },
    ]),
  );
  const add = (id: string, scored: number, conceded: number) => {
    const line = lines.get(id);
    if (!line) return;
    line.played++;
    line.scored += scored;
    line.conceded += conceded;
    if (scored > conceded) line.won++;
    else if (scored < conceded) line.lost++;
    else line.drawn++;
    line.points = 3 * line.won + line.drawn;
  };
  for (let number = gameweek - 1; seasonOf(gameweekOf(Sports.VexaloFootball, number).end) === season; number--)
    for (const game of football.schedule(number)) {
      if (game.competition !== league || seasonOf(game.kickOff) !== season) continue;
      const { home, away } = football.points(game);
      add(game.home, home, away);
      add(game.away, away, home);
    }
  return [...lines.values()];
};

const table = remembered(
  60,
  (league: string, gameweek: number, season: number): Standing[] =>
    results(league, gameweek, season)
      .sort((a, b) => b.points - a.points || b.scored - b.conceded - (a.scored - a.conceded) || b.scored - a.scored)
      .map((line, i) => ({ ...line, rank: i + 1 })),
  (league, gameweek, season) => `${league} ${gameweek} ${season}`,
);

/** The table of a league after the last gameweek that has ended. */
export const standingsOf = (league: string, now: number) =>
  table(league, currentGameweek(Sports.VexaloFootball, now).number, seasonOf(now));
