import { BasicError } from '@/constants/apiErrors';

const STATUS: Partial<Record<BasicError, number>> = {
  [BasicError.Unauthorized]: 401,
  [BasicError.ExpiredVexaloAuth]: 401,
  [BasicError.NotEnoughRights]: 403,
  [BasicError.NotOwned]: 403,
  [BasicError.PrivateData]: 403,
  [BasicError.NotFound]: 404,
  [BasicError.Unexisting]: 404,
  [BasicError.TechnicalError]: 500,
};

/** An answer that says no. The app decides by `error` in the body, not by the status. */
export class Refusal extends Error {
  readonly status: number;
  constructor(
    readonly errorCode: string,
    message: string,
    status?: number,
  ) {
    super(message);
    this.status = status ?? STATUS[errorCode as BasicError] ?? 400;
  }
}

/** Ends a handler. `errorCode` is one of the app's, such as `BasicError.NotFound`. */
export const refuse = (errorCode: string, message: string, status?: number): never => {
  throw new Refusal(errorCode, message, status);
};
