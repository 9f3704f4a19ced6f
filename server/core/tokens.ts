import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import { SIGNING_KEY } from './settings';

export interface Claims {
  kind: 'access' | 'refresh';
  /** Whose it is. */
  sub: string;
  /** The sign-in that it belongs to: renewed tokens share it. */
  sid: string;
  /** Its own id. */
  jti: string;
  /** When it was written and when it ends, in seconds. */
  iat: number;
  exp: number;
}

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const signatureOf = (text: string) => createHmac('sha256', SIGNING_KEY).update(text).digest();
const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

export const writeToken = (claims: Omit<Claims, 'jti'>) => {
  const text = `${HEADER}.${encode({ ...claims, jti: randomUUID() })}`;
  return `${text}.${signatureOf(text).toString('base64url')}`;
};

/** Nothing for a token that is not ours. Whether it still counts is for others to say. */
export const readToken = (token: string): Claims | undefined => {
  const [header, body = '', signature = ''] = token.split('.');
  const right = signatureOf(`${header}.${body}`);
  const given = Buffer.from(signature, 'base64url');
  if (given.length !== right.length || !timingSafeEqual(given, right)) return undefined;
  return JSON.parse(Buffer.from(body, 'base64url').toString()) as Claims;
};
