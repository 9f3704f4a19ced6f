import type { SignIns } from '../core/signIns';
import { escape, pageOf } from './html';

/** Where the outside game would ask a manager to sign in. */
export const SIGN_IN = '/sign-in';

const ODD = { refused: 'refused code', none: 'no code' };

/** Where to go back to: a page on the same machine that asked for it, else the app on the phone. */
const backTo = (asked: string | null, host: string, phone: string) =>
  asked && URL.canParse(asked) && new URL(asked).hostname === new URL(`http://${host}`).hostname ? asked : phone;

export const signInPage = (signIns: SignIns, query: URLSearchParams) => {
  const rest = query.size ? `?${query}` : '';
  const link = (name: string, text: string) =>
    `<p><a class="button" href="${escape(`${SIGN_IN}/${name}${rest}`)}">${escape(text)}</a>`;
  const accounts = signIns.accounts().map(({ login }) => link(login, login));
  return pageOf('Sign in', [...accounts, ...Object.entries(ODD).map(([name, text]) => link(name, text))].join(''));
};

/** The address that follows a press on the page: the app's, with a code that it exchanges for tokens. */
export const afterSignIn = (signIns: SignIns, name: string, query: URLSearchParams, host: string, phone: string) => {
  const back = backTo(query.get('back'), host, phone);
  const code = signIns.account(name) ? signIns.codeFor(name) : name;
  return code === 'none' ? back : `${back}${back.includes('?') ? '&' : '?'}code=${encodeURIComponent(code)}`;
};
