import type { Account } from '../core/accounts';
import type { SignIns } from '../core/signIns';
import { escapeHtml, renderPage } from './html';

/** Path of the page that stands in for Vexalo's sign-in page. */
export const SIGN_IN_PATH = '/sign-in';

const FAILED_SIGN_IN_LABELS = { refused: 'invalid code', none: 'no code' };

/** Returns what is special about an account. */
const describeAccount = ({ locked, managerSlug, termsAccepted }: Account) => {
  if (locked) return "can't sign in";
  if (!managerSlug) return "isn't linked to Vexalo";
  return termsAccepted ? '' : "hasn't accepted the terms of use";
};

/** Returns the requested URL if it has the same host name as this server, otherwise the app's URL on the phone. */
const getReturnUrl = (requestedUrl: string | null, host: string, phoneAddress: string) =>
  requestedUrl && URL.canParse(requestedUrl) && new URL(requestedUrl).hostname === new URL(`http://${host}`).hostname
    ? requestedUrl
    : phoneAddress;

export const renderSignInPage = (signIns: SignIns, query: URLSearchParams) => {
  const search = query.size ? `?${query}` : '';
  const renderLink = (name: string, text: string, description = '') =>
    `<p><a class="button" href="${escapeHtml(`${SIGN_IN_PATH}/${name}${search}`)}">${escapeHtml(text)}</a> ${description}`;
  const accountLinks = signIns
    .accounts()
    .map((account) => renderLink(account.login, account.login, describeAccount(account)));
  const failureLinks = Object.entries(FAILED_SIGN_IN_LABELS).map(([name, text]) => renderLink(name, text));
  return renderPage(
    'Sign in',
    `<p>This page replaces Vexalo's sign-in page. Choose an account:${accountLinks.join('')}
<h2>Simulate a failed sign-in</h2>${failureLinks.join('')}`,
  );
};

/**
 * Returns the URL that a button on the sign-in page leads to. It opens the app, usually with a code, which the app
 * exchanges for tokens.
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
