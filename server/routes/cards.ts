import { BasicError } from '@/constants/apiErrors';
import { LowercaseCardStatuses } from '@/constants/cards';
import { refuse } from '../core/refusal';
import { serve } from '../core/route';
import { cardInfo } from '../views/cardInfo';
import { toAuctionDetails, toInstantBuyDetails, offerDetails } from '../views/listing';
import { ownedCards } from '../views/ownedCard';
import { toRewardDetails } from '../views/transaction';
import { cardsOf, findCard } from '../world/galleries';
import { movesOf } from '../world/ledger';
import { findListing } from '../world/listings';
import { findManager } from '../world/managers';
import { findPlayer } from '../world/players';
import { ListingKinds } from '../world/sales';

export default [
  serve('GET', 'GET_CARDS_OWNED_ENDPOINT', ':player/:manager', ({ params, query, now }) => {
    const [player, manager] = [findPlayer(params.player), findManager(params.manager)];
    query.ignore('withDetails'); // the details are always included, because the app always requests them
    return ownedCards(
      cardsOf(manager).filter((card) => card.player === player),
      manager,
      now,
    );
  }),
  serve('GET', 'GET_CARD_INFO_ENDPOINT', ':card', ({ params, query, now }) => {
    query.ignore('manager'); // the response is the same for every manager
    return cardInfo(findCard(params.card), now);
  }),
  serve('GET', 'GET_AUCTION_DETAILS_ENDPOINT', ':auction', ({ params, now }) =>
    toAuctionDetails(findListing(ListingKinds.Auction, params.auction, now), now),
  ),
  serve('GET', 'GET_OFFER_DETAILS_ENDPOINT', ':offer', ({ params, now }) =>
    offerDetails(findListing(ListingKinds.Offer, params.offer, now), now),
  ),
  serve('GET', 'GET_INSTANT_BUY_INFO_ENDPOINT', '', ({ params, now }) =>
    toInstantBuyDetails(findListing(ListingKinds.InstantBuy, params.instantBuyId, now), now),
  ),
  serve('GET', 'GET_REWARD_DETAILS_ENDPOINT', ':card', ({ params, now }) => {
    const card = findCard(params.card);
    const reward = movesOf(card, now).find(({ kind }) => kind === LowercaseCardStatuses.Reward);
    return reward
      ? toRewardDetails(reward, now)
      : refuse(BasicError.NotFound, `The card "${params.card}" wasn't a reward`);
  }),
];
