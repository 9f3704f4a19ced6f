import { createHash } from 'node:crypto';
import { averagesOf } from './averages';
import { galleryCards } from './galleries';
import { gamesOf } from './games';
import { currentGameweek, SPORTS, type Sport } from './gameweeks';
import { entriesOf } from './leaderboards';
import { ledgerOf } from './ledger';
import { listingsOf } from './listings';
import { findManager, MAIN, managers } from './managers';
import { playersOf } from './players';
import { valuationOf, lotsOf } from './prices';
import { ListingKinds, priceOf } from './sales';
import { worldOf } from './sports';
import type { Game, Player } from './types';

const digest = (value: unknown) => createHash('sha256').update(JSON.stringify(value)).digest('hex').slice(0, 12);

const resultsOf = (game: Game) => {
  const results = worldOf(game.sport).results(game);
  return [game, results.players.map((player) => [player.id, results.of(player)])];
};
const pricesOf = (player: Player, now: number) => lotsOf(player).map((lot) => valuationOf(lot, now));

/** A short text for all entities of a kind: it changes when one of them does. */
export const digestsOf = (now: number) => {
  const digestAll = (make: (sport: Sport) => unknown[]) => digest(SPORTS.map(make));
  const some = (sport: Sport) => [-60, -20, -1, 0, 1].map((ahead) => currentGameweek(sport, now).number + ahead);
  return {
    players: digestAll((sport) => playersOf(sport).map((player) => [player, averagesOf(player, 5, now)])),
    prices: digestAll((sport) => playersOf(sport).map((player) => pricesOf(player, now))),
    games: digestAll((sport) => some(sport).map((number) => gamesOf(sport, number, now))),
    results: digestAll((sport) => some(sport).map((number) => worldOf(sport).schedule(number).map(resultsOf))),
    managers: digest(managers()),
    cards: digestAll((sport) =>
      galleryCards(sport).map(({ owner, player, ...card }) => [owner?.slug, player.id, card]),
    ),
    market: digestAll((sport) =>
      Object.values(ListingKinds).flatMap((kind) =>
        listingsOf(kind, sport, now).map((one) => [one.id, one.cards.map(({ id }) => id), priceOf(one, now)]),
      ),
    ),
    ledger: digest(ledgerOf(findManager(MAIN), now).map(({ card, date, price }) => [card.id, date, price])),
    lineups: digestAll((sport) =>
      entriesOf(currentGameweek(sport, now), now).map(({ lineup, score, rank }) => [lineup.id, score, rank]),
    ),
  };
};
