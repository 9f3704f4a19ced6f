import { randomUUID } from 'node:crypto';
import { BasicError } from '@/constants/apiErrors';
import { MILLISECONDS_IN_A_SECOND, ONE_MINUTE_AS_MS } from '@/constants/time';
import { createAccounts, type Account } from './accounts';
import type { Clock } from './clock';
import { refuse } from './refusal';
import { ACCOUNT_PASSWORD } from './settings';
import { readToken, createToken, type TokenClaims } from './tokens';

const HOUR_IN_SECONDS = 3600;
const YEAR_IN_SECONDS = 365 * 24 * HOUR_IN_SECONDS;
/** How long a refresh token still works after its first use, because the app repeats requests that timed out. */
const REFRESH_TOKEN_REUSE_PERIOD_MS = ONE_MINUTE_AS_MS;

/** Creates the server's accounts and manages who is signed in. */
export const createSignIns = (clock: Clock) => {
  let accounts = createAccounts();
  let accessTokenLifetime = HOUR_IN_SECONDS;
  const loginsByCode = new Map<string, string>();
  const endedSignIns = new Set<string>();
  const firstRenewalTimes = new Map<string, number>();

  const nowInSeconds = () => Math.floor(clock.now() / MILLISECONDS_IN_A_SECOND);
  const findAccount = (login: string) => accounts.find((account) => account.login === login);

  const createTokens = (sub: string, sid: string) => {
    const iat = nowInSeconds();
    return {
      accessToken: createToken({ kind: 'access', sub, sid, iat, exp: iat + accessTokenLifetime }),
      refreshToken: createToken({ kind: 'refresh', sub, sid, iat, exp: iat + YEAR_IN_SECONDS }),
    };
  };

  const readValidClaims = (token: string, kind: TokenClaims['kind']) => {
    const claims = readToken(token);
    return claims?.kind === kind && claims.exp > nowInSeconds() && !endedSignIns.has(claims.sid) ? claims : undefined;
  };

  const startSignIn = (account: Account | undefined) => {
    if (!account) return refuse(BasicError.Unauthorized, 'Wrong user name or password');
    if (account.locked) return refuse(BasicError.NotEnoughRights, 'This account is locked', 400);
    return { ...createTokens(account.login, randomUUID()), vexaloSlug: account.managerSlug };
  };

  return {
    accounts: () => accounts,
    account: findAccount,

    signInWithPassword: (login: string, password: string) =>
      startSignIn(password === ACCOUNT_PASSWORD ? findAccount(login) : undefined),
    /** Signs in with a code, which works only once. */
    signInWithCode: (code: string) => {
      const account = findAccount(loginsByCode.get(code) ?? '');
      loginsByCode.delete(code);
      return account
        ? startSignIn(account)
        : refuse(BasicError.ExpiredVexaloAuth, 'The sign-in code is invalid or was already used', 400);
    },
    createCode: (login: string) => {
      const code = randomUUID();
      loginsByCode.set(code, login);
      return code;
    },

    renew: (refreshToken: string) => {
      const claims = readValidClaims(refreshToken, 'refresh');
      const firstRenewalTime = claims && firstRenewalTimes.get(claims.jti);
      if (
        !claims ||
        !findAccount(claims.sub) ||
        (firstRenewalTime !== undefined && clock.now() > firstRenewalTime + REFRESH_TOKEN_REUSE_PERIOD_MS)
      )
        return refuse(BasicError.Unauthorized, 'The refresh token is invalid or has expired');
      firstRenewalTimes.set(claims.jti, firstRenewalTime ?? clock.now());
      return createTokens(claims.sub, claims.sid);
    },

    /** Returns the account and the sign-in id of an access token, or `undefined` if the token is invalid. */
    read: (accessToken: string) => {
      const claims = readValidClaims(accessToken, 'access');
      const account = claims && claims.iat + accessTokenLifetime > nowInSeconds() ? findAccount(claims.sub) : undefined;
      return claims && account && { account, signIn: claims.sid };
    },
    end: (signIn: string) => void endedSignIns.add(signIn),
    remove: ({ login }: Account) => {
      accounts = accounts.filter((account) => account.login !== login);
    },

    /** Sets how many seconds access tokens are valid. A shorter time also applies to those that were already issued. */
    tokenLife: (seconds: number) => void (accessTokenLifetime = seconds),
    reset: () => {
      accounts = createAccounts();
      accessTokenLifetime = HOUR_IN_SECONDS;
      for (const collection of [loginsByCode, endedSignIns, firstRenewalTimes]) collection.clear();
    },
  };
};
export type SignIns = ReturnType<typeof createSignIns>;
