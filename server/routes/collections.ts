import { feature, todo } from '../core/feature';

export default feature('collections', [
  todo('GET_COLLECTIONS', 'GET_COLLECTION_DETAIL', 'GET_COLLECTION_CARDS', 'GET_COLLECTION_OFFERS_ENDPOINT'),
]);
