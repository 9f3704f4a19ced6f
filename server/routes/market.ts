import { feature, todo } from '../core/feature';

export default feature('market', [
  todo(
    'POST_FILTERED_AUCTIONS_ENDPOINT',
    'POST_FILTERED_OFFERS_ENDPOINT',
    'GET_FILTERS_PRESETS_LIST_ENDPOINT',
    'POST_ADD_FILTERS_PRESET_ENDPOINT',
    'POST_REMOVE_FILTERS_PRESET_ENDPOINT',
  ),
]);
