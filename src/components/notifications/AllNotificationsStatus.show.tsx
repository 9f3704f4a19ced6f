import { AllNotificationsStatus } from './AllNotificationsStatus';

export default { 'on a phone without them': <AllNotificationsStatus /> };
