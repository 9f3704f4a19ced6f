import { BasicError } from '@/constants/apiErrors';

const STATUS_BY_ERROR_CODE: Partial<Record<BasicError, number>> = {
  [BasicError.Unauthorized]: 401,
  [BasicError.ExpiredVexaloAuth]: 401,
  [BasicError.NotEnoughRights]: 403,
  [BasicError.NotOwned]: 403,
  [BasicError.PrivateData]: 403,
  [BasicError.NotFound]: 404,
  [BasicError.Unexisting]: 404,
  [BasicError.TechnicalError]: 500,
};

/**
 * An error that is sent as the response. Its message is sent as `error`, which the app treats as a failure, whatever
 * the status.
 */
export class Refusal extends Error {
  readonly status: number;
  constructor(
    readonly errorCode: string,
    message: string,
    status?: number,
  ) {
    super(message);
    this.status = status ?? STATUS_BY_ERROR_CODE[errorCode as BasicError] ?? 400;
  }
}

/** Ends a handler with an error response. `errorCode` is one of the app's codes, such as `BasicError.NotFound`. */
export const refuse = (errorCode: string, message: string, status?: number): never => {
  throw new Refusal(errorCode, message, status);
};
