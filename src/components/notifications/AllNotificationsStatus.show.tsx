import { AllNotificationsStatus } from './AllNotificationsStatus';

export default { 'notifications switched off on the device': <AllNotificationsStatus /> };
