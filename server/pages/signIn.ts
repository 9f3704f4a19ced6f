import type { SignIns } from '../core/signIns';
import { escapeHtml, renderPage } from './html';

/** Path of the page that stands in for Vexalo's sign-in page. */
export const SIGN_IN_PATH = '/sign-in';

const FAILED_SIGN_INS = { refused: 'refused code', none: 'no code' };

/** Returns the requested URL if it is on the same machine, otherwise the URL of the app on the phone. */
const getReturnUrl = (requestedUrl: string | null, host: string, phoneAddress: string) =>
  requestedUrl && URL.canParse(requestedUrl) && new URL(requestedUrl).hostname === new URL(`http://${host}`).hostname
    ? requestedUrl
    : phoneAddress;

export const renderSignInPage = (signIns: SignIns, query: URLSearchParams) => {
  const search = query.size ? `?${query}` : '';
  const renderLink = (name: string, text: string) =>
    `<p><a class="button" href="${escapeHtml(`${SIGN_IN_PATH}/${name}${search}`)}">${escapeHtml(text)}</a>`;
  const accounts = signIns.accounts().map(({ login }) => renderLink(login, login));
  return renderPage(
    'Sign in',
    [...accounts, ...Object.entries(FAILED_SIGN_INS).map(([name, text]) => renderLink(name, text))].join(''),
  );
};

/**
 * Returns the URL that a button on the sign-in page leads to. It opens the app with a code, which the app exchanges for
 * tokens.
 */
export const getRedirectUrl = (
  signIns: SignIns,
  name: string,
  query: URLSearchParams,
  host: string,
  phoneAddress: string,
) => {
  const returnUrl = getReturnUrl(query.get('back'), host, phoneAddress);
  const code = signIns.account(name) ? signIns.createCode(name) : name;
  return code === 'none'
    ? returnUrl
    : `${returnUrl}${returnUrl.includes('?') ? '&' : '?'}code=${encodeURIComponent(code)}`;
};
