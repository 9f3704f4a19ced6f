import { feature, todo } from '../core/feature';

export default feature('bundles', [todo('POST_ONGOING_BUNDLES_ENDPOINT', 'GET_BUNDLE_DETAILS_ENDPOINT')]);
