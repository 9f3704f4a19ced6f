import { BasicError } from '@/constants/apiErrors';
import { Currencies } from '@/constants/currencies';
import { Locales } from '@/constants/locales';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { SessionTokensRecord, SignInAnswer, UserProfileRecord } from '@/records/user';
import { managerOf } from '../core/accounts';
import { refuse } from '../core/refusal';
import { open, serve } from '../core/route';
import { SIGN_IN } from '../pages/signIn';
import { managerEntry } from '../views/manager';

const missing = (name: string) => refuse(BasicError.RequestBodyInvalid, `"${name}" is missing`);

/** The landing page asks often; a manager is asked to rate the app at this time, and never again. */
const RATING_TIME = 3;

export default [
  open(
    serve('GET', 'GET_MOBILE_LOGIN_URL_ENDPOINT', '', ({ origin, appOrigin }) => {
      const query = appOrigin && `?${new URLSearchParams({ back: appOrigin })}`;
      return `${origin}${SIGN_IN}${query}`;
    }),
  ),
  open(
    serve('POST', 'POST_AUTH_VEXALO_MOBILE_LOGIN_ENDPOINT', '', ({ body, signIns }): SignInAnswer =>
      signIns.withCode(body.text('code')),
    ),
  ),
  open(
    serve('POST', 'POST_AUTH_QUILLBIT_LOGIN_ENDPOINT', '', ({ body, signIns }): SignInAnswer =>
      signIns.withPassword(body.text('username'), body.text('password')),
    ),
  ),
  open(
    serve('POST', 'POST_AUTH_REFRESH_TOKENS_ENDPOINT', '', ({ body, signIns }): SessionTokensRecord =>
      signIns.renew(body.text('refreshToken')),
    ),
  ),
  open(
    serve('POST', 'ASK_PASSWORD_RESET', '', ({ body }) => {
      if (!body.text('username')) missing('username');
    }),
  ),
  serve('POST', 'POST_AUTH_LOGOUT_ENDPOINT', '', ({ signOut }) => {
    signOut();
    return { success: true };
  }),

  serve('GET', 'GET_AUTH_PROFILE_ENDPOINT', '', ({ account }): UserProfileRecord => {
    const manager = managerOf(account);
    return {
      user: {
        Email: account.email,
        Lang: account.locale,
        MobileFiat: account.secondCurrency,
        MobileScarcity: account.scarcity,
        TermsAccepted: account.termsAccepted,
      },
      vexaloUser: manager && { ...managerEntry(manager), VexaloId: manager.vexaloId, Slug: manager.slug },
      currency: account.currency,
    };
  }),
  serve('POST', 'POST_VALIDATE_REGISTRATION_ENDPOINT', '', ({ account, body }) => {
    if (!body.flag('termsAccepted')) refuse(BasicError.ForbiddenValues, 'The terms must be accepted');
    account.email = body.text('email');
    account.termsAccepted = true;
  }),
  serve('POST', 'VERIFY_EMAIL', '', ({ account, body }) => {
    account.email = body.text('email');
  }),
  serve('POST', 'POST_DELETE_ACCOUNT_ENDPOINT', '', ({ account, signIns }) => signIns.remove(account)),
  serve('POST', 'POST_UPDATE_MAIN_CURRENCY_ENDPOINT', '', ({ account, body }) => {
    const second = body.choice('secondary', Currencies) ?? '';
    account.currency = body.choice('currency', Currencies) ?? missing('currency');
    if (body.has('secondary')) account.secondCurrency = second;
  }),
  serve('POST', 'POST_UPDATE_LOCALE_ENDPOINT', '', ({ account, body }) => {
    account.locale = body.choice('value', Locales) ?? missing('value');
  }),
  serve('POST', 'POST_UPDATE_SCARCITY_ENDPOINT', '', ({ account, body }) => {
    account.scarcity = body.choice('value', TradableUppercaseScarcities) ?? missing('value');
  }),
  serve('GET', 'ASK_APP_RATING', '', ({ saved }) => {
    const rating = saved('appRating', () => ({ asked: 0 }));
    rating.asked++;
    return { shouldAsk: rating.asked === RATING_TIME };
  }),
];
