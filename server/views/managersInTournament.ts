import { Sports } from '@/constants/sports';
import type { BasketballTournamentLineup, ManagerTournamentResultsRecord } from '@/records/results';
import type { Division } from '../world/divisions';
import type { Gameweek } from '../world/gameweeks';
import { leaderboardOf, type Entry } from '../world/leaderboards';
import { cardScoreOf, multiplierOf } from '../world/lineups';
import type { Manager } from '../world/managers';
import { cardRecord } from './card';
import { footballResults } from './footballResults';
import { listedManager } from './manager';
import { cardsWon } from './managersPerformance';
import { playerRecord } from './player';

const basketballLineup = ({ lineup, rank, score }: Entry, now: number): BasketballTournamentLineup => ({
  lineup: { lineupId: lineup.id, rank, score },
  players: lineup.cards.map((card) => ({
    card: { ...cardRecord(card, now), PlayerId: card.player.id },
    player: playerRecord(card.player, now),
    lineupPlayer: { power: multiplierOf(lineup, card) },
  })),
});

/** What managers have done in one division. Who stands higher in it ranks first, and those without a lineup last. */
export const managersInTournament = (
  managers: Manager[],
  division: Division,
  gameweek: Gameweek,
  now: number,
): ManagerTournamentResultsRecord => {
  const table = leaderboardOf(division, gameweek, now);
  const rows = managers.map((manager) => ({ manager, entry: table.find(({ lineup }) => lineup.manager === manager) }));
  const ranked = [...rows].sort((a, b) => (a.entry?.rank ?? Infinity) - (b.entry?.rank ?? Infinity) || 0);
  const entries = rows.flatMap(({ entry }) => entry ?? []);
  const isFootball = gameweek.sport === Sports.VexaloFootball;
  const football = isFootball ? footballResults(entries, gameweek, now) : undefined;
  const cards = entries.flatMap(({ lineup }) => lineup.cards);
  const scores = cards.map((card) => [
    card.player.id,
    { playerId: card.player.id, score: cardScoreOf(card, gameweek, now) },
  ]);
  const lineupOf = (entry?: Entry) => {
    if (!entry) return isFootball ? { lineup: { LineupId: '' } } : { lineup: { lineupId: '' } };
    const found = football?.lineups?.find(({ lineup }) => lineup.LineupId === entry.lineup.id);
    return found
      ? { ...found, lineup: { ...found.lineup, PowerLeft: found.lineup.CardsLeft } }
      : basketballLineup(entry, now);
  };
  return {
    managers: rows.map((row) => ({
      manager: listedManager(row.manager),
      rank: ranked.indexOf(row) + 1,
      rewards: cardsWon(row.entry ? [row.entry] : []),
      lineup: lineupOf(row.entry),
    })),
    games: football?.games,
    stats: football?.stats ?? Object.fromEntries(scores),
  };
};
