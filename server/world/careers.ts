import { remembered } from '../core/memory';
import { sumOf } from '../core/numbers';
import { lastGames } from './averages';
import { worthOn, type Card } from './cards';
import { cardsOf } from './galleries';
import { currentGameweek, gameweekOf, SPORTS, type Sport } from './gameweeks';
import { entriesOfManager, type Entry } from './leaderboards';
import type { Manager } from './managers';
import type { Result } from './results';
import { worldOf } from './sports';
import type { Player } from './types';

/** So many past gameweeks of each sport count. */
const COUNTED = 8;
/** In one gameweek. */
const MOST_GAMES = 7;

/** What a manager's lineups have come to, the latest gameweek first. */
export const entriesSoFar = (manager: Manager, sport: Sport, now: number): Entry[] => {
  const { number } = currentGameweek(sport, now);
  return Array.from({ length: COUNTED }, (_, i) => gameweekOf(sport, number - 1 - i)).flatMap((gameweek) =>
    entriesOfManager(manager, gameweek, now),
  );
};

export interface Service {
  card: Card;
  /** In how many gameweeks it could be picked, its player played and started; and how often it was picked then. */
  eligible: number;
  played: number;
  started: number;
  picked: number;
  pickedPlayed: number;
  pickedStarted: number;
  /** What the lineups that held it have won: reward cards, and ETH by its share. */
  cards: number;
  eth: number;
}

/** What a player did in the gameweeks that count: those in which he had a game. */
const weeksOf = (player: Player, now: number) => {
  const first = currentGameweek(player.sport, now).number - COUNTED;
  const weeks = new Map<number, Result[]>();
  for (const game of lastGames(player, COUNTED * MOST_GAMES, now).filter(({ gameweek }) => gameweek >= first)) {
    const result = worldOf(player.sport).results(game).of(player);
    weeks.set(game.gameweek, [...(weeks.get(game.gameweek) ?? []), ...(result ? [result] : [])]);
  }
  return [...weeks].map(([gameweek, results]) => ({ gameweek, results }));
};

/** How much each card of a manager has served him. */
export const servicesOf = remembered(
  20,
  (manager: Manager, now: number): Service[] =>
    SPORTS.flatMap((sport) => {
      const entries = entriesSoFar(manager, sport, now);
      return cardsOf(manager, sport).map((card) => {
        const held = entries.filter(({ lineup }) => lineup.cards.includes(card));
        const picked = new Set(held.map(({ lineup }) => lineup.gameweek.number));
        const eligible = weeksOf(card.player, now);
        const played = eligible.filter(({ results }) => results.length);
        const started = eligible.filter(({ results }) => results.some((result) => result.started));
        const countPicked = (weeks: typeof eligible) => weeks.filter(({ gameweek }) => picked.has(gameweek)).length;
        return {
          card,
          eligible: eligible.length,
          played: played.length,
          started: started.length,
          picked: countPicked(eligible),
          pickedPlayed: countPicked(played),
          pickedStarted: countPicked(started),
          cards: sumOf(held, ({ prize }) => prize?.cards?.length ?? 0),
          eth: sumOf(held, ({ prize, lineup }) => (prize?.eth ?? 0) / lineup.cards.length),
        };
      });
    }),
  (manager, now) => `${manager.slug} ${SPORTS.map((sport) => currentGameweek(sport, now).number).join(' ')}`,
);

/** What a card has won, in ETH: each reward card counts as one like it. */
export const wonBy = ({ card, cards, eth }: Service, now: number) => eth + cards * worthOn(card, now);
