import { randomUUID } from 'node:crypto';
import { BasicError } from '@/constants/apiErrors';
import { MILLISECONDS_IN_A_SECOND, ONE_MINUTE_AS_MS } from '@/constants/time';
import { createAccounts, type Account } from './accounts';
import type { Clock } from './clock';
import { refuse } from './refusal';
import { PASSWORD } from './settings';
import { readToken, writeToken, type Claims } from './tokens';

const HOUR = 3600;
const YEAR = 365 * 24 * HOUR;
/** How long a renewed refresh token still works: the app repeats a request that timed out. */
const GRACE = ONE_MINUTE_AS_MS;

/** The accounts of one server, and who is signed in. */
export const createSignIns = (clock: Clock) => {
  let accounts = createAccounts();
  let life = HOUR;
  const codes = new Map<string, string>();
  const ended = new Set<string>();
  const renewed = new Map<string, number>();

  const nowInSeconds = () => Math.floor(clock.now() / MILLISECONDS_IN_A_SECOND);
  const accountOf = (login: string) => accounts.find((account) => account.login === login);

  const tokens = (sub: string, sid: string) => {
    const iat = nowInSeconds();
    return {
      accessToken: writeToken({ kind: 'access', sub, sid, iat, exp: iat + life }),
      refreshToken: writeToken({ kind: 'refresh', sub, sid, iat, exp: iat + YEAR }),
    };
  };

  const claimsOf = (token: string, kind: Claims['kind']) => {
    const claims = readToken(token);
    return claims?.kind === kind && claims.exp > nowInSeconds() && !ended.has(claims.sid) ? claims : undefined;
  };

  const open = (account: Account | undefined) => {
    if (!account) return refuse(BasicError.Unauthorized, 'Wrong user name or password');
    if (account.locked) return refuse(BasicError.NotEnoughRights, 'This account is locked', 400);
    return { ...tokens(account.login, randomUUID()), vexaloSlug: account.managerSlug };
  };

  return {
    accounts: () => accounts,
    account: accountOf,

    withPassword: (login: string, password: string) => open(password === PASSWORD ? accountOf(login) : undefined),
    /** A code works once. */
    withCode: (code: string) => {
      const account = accountOf(codes.get(code) ?? '');
      codes.delete(code);
      return account ? open(account) : refuse(BasicError.ExpiredVexaloAuth, 'This code is refused', 400);
    },
    codeFor: (login: string) => {
      const code = randomUUID();
      codes.set(code, login);
      return code;
    },

    renew: (refreshToken: string) => {
      const claims = claimsOf(refreshToken, 'refresh');
      const before = claims && renewed.get(claims.jti);
      if (!claims || !accountOf(claims.sub) || (before !== undefined && clock.now() > before + GRACE))
        return refuse(BasicError.Unauthorized, 'This sign-in has ended');
      renewed.set(claims.jti, before ?? clock.now());
      return tokens(claims.sub, claims.sid);
    },

    /** Who sends a request, and with which sign-in. */
    read: (accessToken: string) => {
      const claims = claimsOf(accessToken, 'access');
      const account = claims && claims.iat + life > nowInSeconds() ? accountOf(claims.sub) : undefined;
      return claims && account && { account, signIn: claims.sid };
    },
    end: (signIn: string) => void ended.add(signIn),
    remove: ({ login }: Account) => {
      accounts = accounts.filter((account) => account.login !== login);
    },

    /** For how many seconds an access token works, also one that was given before. */
    tokenLife: (seconds: number) => void (life = seconds),
    reset: () => {
      accounts = createAccounts();
      life = HOUR;
      for (const memory of [codes, ended, renewed]) memory.clear();
    },
  };
};
export type SignIns = ReturnType<typeof createSignIns>;
