import { Sports } from '@/constants/sports';
import type { BasketballTournamentLineup, ManagerTournamentResultsRecord } from '@/records/results';
import type { Division } from '../world/divisions';
import type { Gameweek } from '../world/gameweeks';
import { leaderboardOf, type LeaderboardEntry } from '../world/leaderboards';
import { cardScoreOf, getScoreMultiplier } from '../world/lineups';
import type { Manager } from '../world/managers';
import { toCardRecord } from './card';
import { toFootballResults } from './footballResults';
import { toManagerSummary } from './manager';
import { cardsWon } from './managersPerformance';
import { toPlayerRecord } from './player';

const basketballLineup = ({ lineup, rank, score }: LeaderboardEntry, now: number): BasketballTournamentLineup => ({
  lineup: { lineupId: lineup.id, rank, score },
  players: lineup.cards.map((card) => ({
    card: { ...toCardRecord(card, now), PlayerId: card.player.id },
    player: toPlayerRecord(card.player, now),
    lineupPlayer: { power: getScoreMultiplier(lineup, card) },
  })),
});

/** Returns the managers' results in a division. Managers without a lineup rank last. */
export const toTournamentResults = (
  managers: Manager[],
  division: Division,
  gameweek: Gameweek,
  now: number,
): ManagerTournamentResultsRecord => {
  const leaderboard = leaderboardOf(division, gameweek, now);
  const rows = managers.map((manager) => ({
    manager,
    entry: leaderboard.find(({ lineup }) => lineup.manager === manager),
  }));
  // If neither manager has a lineup, the difference is `NaN`, which counts as 0.
  const rankedRows = [...rows].sort((a, b) => (a.entry?.rank ?? Infinity) - (b.entry?.rank ?? Infinity) || 0);
  const entries = rows.flatMap(({ entry }) => entry ?? []);
  const isFootball = gameweek.sport === Sports.VexaloFootball;
  const footballResults = isFootball ? toFootballResults(entries, gameweek, now) : undefined;
  const cards = entries.flatMap(({ lineup }) => lineup.cards);
  const playerScores = cards.map((card) => [
    card.player.id,
    { playerId: card.player.id, score: cardScoreOf(card, gameweek, now) },
  ]);
  const toLineup = (entry?: LeaderboardEntry) => {
    if (!entry) return isFootball ? { lineup: { LineupId: '' } } : { lineup: { lineupId: '' } };
    const footballLineup = footballResults?.lineups?.find(({ lineup }) => lineup.LineupId === entry.lineup.id);
    return footballLineup
      ? { ...footballLineup, lineup: { ...footballLineup.lineup, PowerLeft: footballLineup.lineup.CardsLeft } }
      : basketballLineup(entry, now);
  };
  return {
    managers: rows.map((row) => ({
      manager: toManagerSummary(row.manager),
      rank: rankedRows.indexOf(row) + 1,
      rewards: cardsWon(row.entry ? [row.entry] : []),
      lineup: toLineup(row.entry),
    })),
    games: footballResults?.games,
    stats: footballResults?.stats ?? Object.fromEntries(playerScores),
  };
};
