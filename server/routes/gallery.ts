import { feature, todo } from '../core/feature';

export default feature('gallery', [
  todo(
    'POST_MANAGER_FILTER_CARDS_ENDPOINT',
    'GET_MANAGER_CARDS_SPLIT',
    'GET_GALLERY_INJURIES_ENDPOINT',
    'GET_GALLERY_GAMING_ON_SALE_ENDPOINT',
  ),
]);
