import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import { TOKEN_SIGNING_KEY } from './settings';

export interface TokenClaims {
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

const toBase64UrlJson = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (text: string) => createHmac('sha256', TOKEN_SIGNING_KEY).update(text).digest();
const TOKEN_HEADER = toBase64UrlJson({ alg: 'HS256', typ: 'JWT' });

export const createToken = (claims: Omit<TokenClaims, 'jti'>) => {
  const text = `${TOKEN_HEADER}.${toBase64UrlJson({ ...claims, jti: randomUUID() })}`;
  return `${text}.${sign(text).toString('base64url')}`;
};

/**
 * Returns the token's claims, or `undefined` if the signature is wrong. Doesn't check whether the token has expired.
 */
export const readToken = (token: string): TokenClaims | undefined => {
  const [header, body = '', signature = ''] = token.split('.');
  const expectedSignature = sign(`${header}.${body}`);
  const actualSignature = Buffer.from(signature, 'base64url');
  if (actualSignature.length !== expectedSignature.length || !timingSafeEqual(actualSignature, expectedSignature))
    return undefined;
  return JSON.parse(Buffer.from(body, 'base64url').toString()) as TokenClaims;
};
