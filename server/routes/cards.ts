import { feature, todo } from '../core/feature';

export default feature('cards', [
  todo(
    'GET_CARD_INFO_ENDPOINT',
    'GET_CARDS_OWNED_ENDPOINT',
    'GET_AUCTION_DETAILS_ENDPOINT',
    'GET_OFFER_DETAILS_ENDPOINT',
    'GET_INSTANT_BUY_INFO_ENDPOINT',
    'GET_REWARD_DETAILS_ENDPOINT',
  ),
]);
