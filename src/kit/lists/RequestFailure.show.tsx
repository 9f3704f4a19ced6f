import { RequestFailure } from './RequestFailure';

export default { 'with a retry button': <RequestFailure onRetry={() => {}} /> };
