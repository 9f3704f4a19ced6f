export const Errors = {
  TimeoutError: 'TimeoutError',
  NetworkError: 'Network request failed',
  FailedAfterRetryError: 'FailedAfterRetryError',
  UnauthorizedError: 'UnauthorizedError',
  UnauthorizedThenFailedRequestError: 'UnauthorizedThenFailedRequestError',
  JSONParseError: 'JSONParseError',
  UnknownFetchError: 'UnknownFetchError',
  NoResponseError: 'NoResponseError',
} as const;
export type Errors = (typeof Errors)[keyof typeof Errors];
