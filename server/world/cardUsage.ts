import { memoize } from '../core/memory';
import { sumBy } from '../core/numbers';
import { lastGames } from './averages';
import { getCardValue, type Card } from './cards';
import { cardsOf } from './galleries';
import { getCurrentGameweek, getGameweek, SPORTS, type Sport } from './gameweeks';
import { entriesOfManager, type LeaderboardEntry } from './leaderboards';
import type { Manager } from './managers';
import type { PlayerResult } from './results';
import { getWorld } from './sports';
import type { Player } from './types';

/** Number of past gameweeks that card usage covers in each sport. */
const USAGE_GAMEWEEK_COUNT = 8;
const MAX_GAMES_PER_GAMEWEEK = 7;

/** Returns a manager's entries in the last `USAGE_GAMEWEEK_COUNT` gameweeks, latest first. */
export const getPastEntries = (manager: Manager, sport: Sport, now: number): LeaderboardEntry[] => {
  const { number } = getCurrentGameweek(sport, now);
  return Array.from({ length: USAGE_GAMEWEEK_COUNT }, (_, i) => getGameweek(sport, number - 1 - i)).flatMap(
    (gameweek) => entriesOfManager(manager, gameweek, now),
  );
};

export interface CardUsage {
  card: Card;
  /**
   * Number of gameweeks in which the player had a game (`eligible`), played and started. The `picked` fields only count
   * gameweeks in which the card was in a lineup.
   */
  eligible: number;
  played: number;
  started: number;
  picked: number;
  pickedPlayed: number;
  pickedStarted: number;
  /** What the lineups with the card have won: the number of reward cards, and the card's share of the ETH. */
  cards: number;
  eth: number;
}

/**
 * Returns a player's results in each of the last `USAGE_GAMEWEEK_COUNT` gameweeks, except for those in which they had
 * no game.
 */
const getGameweekResults = (player: Player, now: number) => {
  const firstGameweek = getCurrentGameweek(player.sport, now).number - USAGE_GAMEWEEK_COUNT;
  const gameweeks = new Map<number, PlayerResult[]>();
  for (const game of lastGames(player, USAGE_GAMEWEEK_COUNT * MAX_GAMES_PER_GAMEWEEK, now).filter(
    ({ gameweek }) => gameweek >= firstGameweek,
  )) {
    const result = getWorld(player.sport).results(game).of(player);
    gameweeks.set(game.gameweek, [...(gameweeks.get(game.gameweek) ?? []), ...(result ? [result] : [])]);
  }
  return [...gameweeks].map(([gameweek, results]) => ({ gameweek, results }));
};

/** Returns how often a manager has used each of their cards, and what each card has won. */
export const getCardUsages = memoize(
  20,
  (manager: Manager, now: number): CardUsage[] =>
    SPORTS.flatMap((sport) => {
      const entries = getPastEntries(manager, sport, now);
      return cardsOf(manager, sport).map((card) => {
        const cardEntries = entries.filter(({ lineup }) => lineup.cards.includes(card));
        const pickedGameweeks = new Set(cardEntries.map(({ lineup }) => lineup.gameweek.number));
        const eligibleGameweeks = getGameweekResults(card.player, now);
        const playedGameweeks = eligibleGameweeks.filter(({ results }) => results.length);
        const startedGameweeks = eligibleGameweeks.filter(({ results }) => results.some((result) => result.started));
        const countPicked = (gameweeks: typeof eligibleGameweeks) =>
          gameweeks.filter(({ gameweek }) => pickedGameweeks.has(gameweek)).length;
        return {
          card,
          eligible: eligibleGameweeks.length,
          played: playedGameweeks.length,
          started: startedGameweeks.length,
          picked: countPicked(eligibleGameweeks),
          pickedPlayed: countPicked(playedGameweeks),
          pickedStarted: countPicked(startedGameweeks),
          cards: sumBy(cardEntries, ({ prize }) => prize?.cards?.length ?? 0),
          eth: sumBy(cardEntries, ({ prize, lineup }) => (prize?.eth ?? 0) / lineup.cards.length),
        };
      });
    }),
  (manager, now) => `${manager.slug} ${SPORTS.map((sport) => getCurrentGameweek(sport, now).number).join(' ')}`,
);

/**
 * Returns the total value that a card has won, in ETH. Each reward card is assumed to be worth as much as the card
 * itself.
 */
export const getTotalWinnings = ({ card, cards, eth }: CardUsage, now: number) => eth + cards * getCardValue(card, now);
