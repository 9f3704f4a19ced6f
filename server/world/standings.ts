import { StandingsColors } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { memoize } from '../core/memory';
import { getCurrentGameweek, getGameweek, getSeason } from './gameweeks';
import { getWorld } from './sports';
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

/** Ranks that qualify for a cup or lead to relegation. They are the same in each league. */
const TABLE_ZONES = [
  { to: 2, name: 'Champions Cup', colour: StandingsColors.Color1 },
  { to: 4, name: 'Champions Cup qualification', colour: StandingsColors.Color2 },
  { to: 8, name: '', colour: undefined },
  { to: 10, name: 'Relegation', colour: StandingsColors.Color4 },
];
export const getTableZone = (rank: number) => TABLE_ZONES.find(({ to }) => rank <= to);

const footballWorld = getWorld(Sports.VexaloFootball);

const calculateStandings = (league: string, gameweek: number, season: number) => {
  const standings = new Map(
    clubsOf(league).map((team) => [
      team.id,
      { team, rank: 0, played: 0, won: 0, drawn: 0, lost: 0, scored: 0, conceded: 0, points: 0 },
    ]),
  );
  const addResult = (id: string, scored: number, conceded: number) => {
    const standing = standings.get(id);
    if (!standing) return;
    standing.played++;
    standing.scored += scored;
    standing.conceded += conceded;
    if (scored > conceded) standing.won++;
    else if (scored < conceded) standing.lost++;
    else standing.drawn++;
    standing.points = 3 * standing.won + standing.drawn;
  };
  for (let number = gameweek - 1; getSeason(getGameweek(Sports.VexaloFootball, number).end) === season; number--)
    for (const game of footballWorld.schedule(number)) {
      if (game.competition !== league || getSeason(game.kickOff) !== season) continue;
      const { home, away } = footballWorld.points(game);
      addResult(game.home, home, away);
      addResult(game.away, away, home);
    }
  return [...standings.values()];
};

const getStandings = memoize(
  60,
  (league: string, gameweek: number, season: number): Standing[] =>
    calculateStandings(league, gameweek, season)
      .sort((a, b) => b.points - a.points || b.scored - b.conceded - (a.scored - a.conceded) || b.scored - a.scored)
      .map((standing, i) => ({ ...standing, rank: i + 1 })),
  (league, gameweek, season) => `${league} ${gameweek} ${season}`,
);

/** Returns a league's standings after the last finished gameweek. */
export const standingsOf = (league: string, now: number) =>
  getStandings(league, getCurrentGameweek(Sports.VexaloFootball, now).number, getSeason(now));
