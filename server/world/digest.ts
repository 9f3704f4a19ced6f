import { createHash } from 'node:crypto';
import { CardSeasonTypes } from '@/constants/cards';
import { Sports } from '@/constants/sports';
import { averagesOf } from './averages';
import { CARD_SCARCITIES } from './cards';
import { cardsOf } from './galleries';
import { gamesOf } from './games';
import { currentGameweek, gameweekOf, type Gameweek } from './gameweeks';
import { entriesOf } from './leaderboards';
import { ledgerOf } from './ledger';
import { listingsOf } from './listings';
import { findManager, MAIN, managers } from './managers';
import { playersOf } from './players';
import { valuationOf } from './prices';
import { ListingKinds, priceOf } from './sales';
import { worldOf } from './sports';

const digest = (value: unknown) => createHash('sha256').update(JSON.stringify(value)).digest('hex').slice(0, 12);

/** A short text for all entities of a kind: it changes when one of them does. */
export const digestsOf = (now: number) => {
  const sport = Sports.VexaloFootball;
  const current = currentGameweek(sport, now);
  const gameweeks = [-60, -20, -1, 0, 1].map((ahead) => gameweekOf(sport, current.number + ahead));
  const resultsIn = ({ number }: Gameweek) =>
    worldOf(sport)
      .schedule(number)
      .map((game) => [
        game,
        worldOf(sport)
          .participants(game)
          .map((player) => [player.id, worldOf(sport).result(game, player)]),
      ]);
  return {
    players: digest(playersOf(sport).map((player) => [player, averagesOf(player, 5, now)])),
    prices: digest(
      playersOf(sport).map((player) =>
        CARD_SCARCITIES.map((scarcity) => valuationOf({ player, scarcity, season: CardSeasonTypes.All }, now)),
      ),
    ),
    games: digest(gameweeks.flatMap(({ number }) => gamesOf(sport, number, now))),
    results: digest(gameweeks.flatMap(resultsIn)),
    managers: digest(managers()),
    cards: digest(
      managers().flatMap((manager) =>
        cardsOf(manager).map(({ owner, player, ...card }) => [owner?.slug, player.id, card]),
      ),
    ),
    market: digest(
      Object.values(ListingKinds).flatMap((kind) =>
        listingsOf(kind, sport, now).map((one) => [one.id, one.cards.map(({ id }) => id), priceOf(one, now)]),
      ),
    ),
    ledger: digest(ledgerOf(findManager(MAIN), now).map(({ card, date, price }) => [card.id, date, price])),
    lineups: digest(entriesOf(current, now).map(({ lineup, score, rank }) => [lineup.id, score, rank])),
  };
};
