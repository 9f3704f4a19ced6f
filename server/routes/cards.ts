import { feature, serve, todo } from '../core/feature';
import { ownedCards } from '../views/ownedCard';
import { cardsOf } from '../world/cards';
import { findManager } from '../world/managers';
import { findPlayer } from '../world/players';

export default feature('cards', [
  serve('GET', 'GET_CARDS_OWNED_ENDPOINT', ':player/:manager', ({ params, query, now }) => {
    const [player, manager] = [findPlayer(params.player), findManager(params.manager)];
    query.flag('withDetails'); // without them the app has no use for the cards
    return ownedCards(
      cardsOf(manager).filter((card) => card.player === player),
      manager,
      now,
    );
  }),
  todo(
    'GET_CARD_INFO_ENDPOINT',
    'GET_AUCTION_DETAILS_ENDPOINT',
    'GET_OFFER_DETAILS_ENDPOINT',
    'GET_INSTANT_BUY_INFO_ENDPOINT',
    'GET_REWARD_DETAILS_ENDPOINT',
  ),
]);
