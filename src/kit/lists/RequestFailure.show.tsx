import { RequestFailure } from './RequestFailure';

export default { 'with its button': <RequestFailure onRetry={() => {}} /> };
