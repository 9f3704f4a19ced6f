import { RequestErrorMessage } from './RequestErrorMessage';

export default { 'with a retry button': <RequestErrorMessage onRetry={() => {}} /> };
