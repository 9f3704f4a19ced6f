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

const getGameResults = (game: Game) => {
  const results = getWorld(game.sport).results(game);
  return [game, results.players.map((player) => [player.id, results.of(player)])];
};
const getPlayerValuations = (player: Player, now: number) =>
  getPriceGroups(player).map((priceGroup) => getValuation(priceGroup, now));

/**
 * Returns a hash for each kind of record, to show whether the generated data has changed. Only some of the games,
 * results, moves and lineups are included.
 */
export const getDigests = (now: number) => {
  const hashAllSports = (getRecords: (sport: Sport) => unknown[]) => hash(SPORTS.map(getRecords));
  const getSampleGameweekNumbers = (sport: Sport) =>
    [-60, -20, -1, 0, 1].map((offset) => getCurrentGameweek(sport, now).number + offset);
  return {
    players: hashAllSports((sport) => playersOf(sport).map((player) => [player, averagesOf(player, 5, now)])),
    prices: hashAllSports((sport) => playersOf(sport).map((player) => getPlayerValuations(player, now))),
    games: hashAllSports((sport) => getSampleGameweekNumbers(sport).map((number) => gamesOf(sport, number, now))),
    results: hashAllSports((sport) =>
      getSampleGameweekNumbers(sport).map((number) => getWorld(sport).schedule(number).map(getGameResults)),
    ),
    managers: hash(getManagers()),
    cards: hashAllSports((sport) =>
      galleryCards(sport).map(({ owner, player, ...card }) => [owner?.slug, player.id, card]),
    ),
    market: hashAllSports((sport) =>
      Object.values(ListingKinds).flatMap((kind) =>
        listingsOf(kind, sport, now).map((listing) => [
          listing.id,
          listing.cards.map(({ id }) => id),
          getCurrentPrice(listing, now),
        ]),
      ),
    ),
    ledger: hash(ledgerOf(findManager(MAIN_ACCOUNT_SLUG), now).map(({ card, date, price }) => [card.id, date, price])),
    lineups: hashAllSports((sport) =>
      entriesOf(getCurrentGameweek(sport, now), now).map(({ lineup, score, rank }) => [lineup.id, score, rank]),
    ),
  };
};
