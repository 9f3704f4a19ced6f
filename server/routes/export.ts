import { feature, todo } from '../core/feature';

export default feature('export', [
  todo('GET_CAN_EXPORT_LINEUPS_ENDPOINT', 'POST_EXPORT_LUB_DRAFT_ENDPOINT', 'GET_EXPORT_LUB_DRAFT_STATUS_ENDPOINT'),
]);
