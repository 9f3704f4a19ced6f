import { createHash } from 'node:crypto';
import { averagesOf } from './averages';
import { galleryCards } from './galleries';
import { gamesOf } from './games';
import { getCurrentGameweek, SPORTS, type Sport } from './gameweeks';
import { entriesOf } from './leaderboards';
import { ledgerOf } from './ledger';
import { listingsOf } from './listings';
import { findManager, MAIN_ACCOUNT_SLUG, getManagers } from './managers';
import { playersOf } from './players';
import { getPriceGroups, getValuation } from './prices';
import { ListingKinds, getCurrentPrice } from './sales';
import { getWorld } from './sports';
import type { Game, Player } from './types';

const hash = (value: unknown) => createHash('sha256').update(JSON.stringify(value)).digest('hex').slice(0, 12);

const getResults = (game: Game) => {
  const results = getWorld(game.sport).results(game);
  return [game, results.players.map((player) => [player.id, results.of(player)])];
};
const getValuations = (player: Player, now: number) =>
  getPriceGroups(player).map((priceGroup) => getValuation(priceGroup, now));

/** Returns a hash for each kind of record. It changes when any record of that kind changes. */
export const getDigests = (now: number) => {
  const hashBySport = (getRecords: (sport: Sport) => unknown[]) => hash(SPORTS.map(getRecords));
  const getSampleGameweeks = (sport: Sport) =>
    [-60, -20, -1, 0, 1].map((offset) => getCurrentGameweek(sport, now).number + offset);
  return {
    players: hashBySport((sport) => playersOf(sport).map((player) => [player, averagesOf(player, 5, now)])),
    prices: hashBySport((sport) => playersOf(sport).map((player) => getValuations(player, now))),
    games: hashBySport((sport) => getSampleGameweeks(sport).map((number) => gamesOf(sport, number, now))),
    results: hashBySport((sport) =>
      getSampleGameweeks(sport).map((number) => getWorld(sport).schedule(number).map(getResults)),
    ),
    managers: hash(getManagers()),
    cards: hashBySport((sport) =>
      galleryCards(sport).map(({ owner, player, ...card }) => [owner?.slug, player.id, card]),
    ),
    market: hashBySport((sport) =>
      Object.values(ListingKinds).flatMap((kind) =>
        listingsOf(kind, sport, now).map((listing) => [
          listing.id,
          listing.cards.map(({ id }) => id),
          getCurrentPrice(listing, now),
        ]),
      ),
    ),
    ledger: hash(ledgerOf(findManager(MAIN_ACCOUNT_SLUG), now).map(({ card, date, price }) => [card.id, date, price])),
    lineups: hashBySport((sport) =>
      entriesOf(getCurrentGameweek(sport, now), now).map(({ lineup, score, rank }) => [lineup.id, score, rank]),
    ),
  };
};
