import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import { SIGNING_KEY } from './settings';

export interface Claims {
  kind: 'access' | 'refresh';
  /** The account's login. */
  sub: string;
  /** Id of the sign-in. Renewed tokens keep it. */
  sid: string;
  /** The token's own id. */
  jti: string;
  /** When the token was issued (`iat`) and when it expires (`exp`), in seconds. */
  iat: number;
  exp: number;
}

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (text: string) => createHmac('sha256', SIGNING_KEY).update(text).digest();
const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

export const createToken = (claims: Omit<Claims, 'jti'>) => {
  const text = `${HEADER}.${encode({ ...claims, jti: randomUUID() })}`;
  return `${text}.${sign(text).toString('base64url')}`;
};

/** Returns `undefined` if the signature is wrong. Doesn't check whether the token has expired. */
export const readToken = (token: string): Claims | undefined => {
  const [header, body = '', signature = ''] = token.split('.');
  const expected = sign(`${header}.${body}`);
  const actual = Buffer.from(signature, 'base64url');
  if (actual.length !== expected.length || !timingSafeEqual(actual, expected)) return undefined;
  return JSON.parse(Buffer.from(body, 'base64url').toString()) as Claims;
};
