import { feature, todo } from '../core/feature';

export default feature('priceAlerts', [
  todo(
    'GET_PRICE_ALERTS_ENDPOINT',
    'POST_CREATE_PRICE_ALERT_ENDPOINT',
    'PRICE_ALERT_ENDPOINT',
    'DELETE_PLAYER_PRICE_ALERTS_ENDPOINT',
    'DELETE_ALL_PRICE_ALERTS_ENDPOINT',
    'PUT_CANCEL_DELETE_ALL_PRICE_ALERTS_ENDPOINT',
  ),
]);
