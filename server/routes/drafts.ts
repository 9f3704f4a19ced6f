import { feature, todo } from '../core/feature';

export default feature('drafts', [
  todo(
    'GET_LINEUP_BUILDER_DRAFTS_ENDPOINT',
    'GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS',
    'GET_DRAFT_LINEUPS_ENDPOINT',
    'GET_CAN_CREATE_DRAFT',
    'POST_CREATE_DRAFT',
    'POST_EDIT_DRAFT',
    'POST_DUPLICATE_DRAFT',
    'DELETE_DRAFT',
    'REMOVE_ALL_LINEUPS',
  ),
]);
