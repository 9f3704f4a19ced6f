import { BasicError } from '@/constants/apiErrors';
import { Currencies } from '@/constants/currencies';
import { Locales } from '@/constants/locales';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { SessionTokensRecord, SignInResponse, UserProfileRecord } from '@/records/user';
import { managerOf } from '../core/accounts';
import { refuse } from '../core/refusal';
import { withoutSignIn, serve } from '../core/route';
import { SIGN_IN_PATH } from '../pages/signIn';
import { toPublicManagerProfile } from '../views/manager';

const refuseMissingField = (name: string) => refuse(BasicError.RequestBodyInvalid, `"${name}" is missing`);

/**
 * The landing page repeatedly requests whether to show the rating prompt. Only the request with this number returns
 * `true`.
 */
const RATING_PROMPT_REQUEST_NUMBER = 3;

export default [
  withoutSignIn(
    serve('GET', 'GET_MOBILE_LOGIN_URL_ENDPOINT', '', ({ origin, appOrigin }) => {
      const query = appOrigin && `?${new URLSearchParams({ back: appOrigin })}`;
      return `${origin}${SIGN_IN_PATH}${query}`;
    }),
  ),
  withoutSignIn(
    serve('POST', 'POST_AUTH_VEXALO_MOBILE_LOGIN_ENDPOINT', '', ({ body, signIns }): SignInResponse =>
      signIns.signInWithCode(body.text('code')),
    ),
  ),
  withoutSignIn(
    serve('POST', 'POST_AUTH_QUILLBIT_LOGIN_ENDPOINT', '', ({ body, signIns }): SignInResponse =>
      signIns.signInWithPassword(body.text('username'), body.text('password')),
    ),
  ),
  withoutSignIn(
    serve('POST', 'POST_AUTH_REFRESH_TOKENS_ENDPOINT', '', ({ body, signIns }): SessionTokensRecord =>
      signIns.renew(body.text('refreshToken')),
    ),
  ),
  withoutSignIn(
    serve('POST', 'ASK_PASSWORD_RESET', '', ({ body }) => {
      if (!body.text('username')) refuseMissingField('username');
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
      vexaloUser: manager && { ...toPublicManagerProfile(manager), VexaloId: manager.vexaloId, Slug: manager.slug },
      currency: account.currency,
    };
  }),
  serve('POST', 'POST_VALIDATE_REGISTRATION_ENDPOINT', '', ({ account, body }) => {
    if (!body.flag('termsAccepted')) refuse(BasicError.ForbiddenValues, '"termsAccepted" must be true');
    account.email = body.text('email');
    account.termsAccepted = true;
  }),
  serve('POST', 'VERIFY_EMAIL', '', ({ account, body }) => {
    account.email = body.text('email');
  }),
  serve('POST', 'POST_DELETE_ACCOUNT_ENDPOINT', '', ({ account, signIns }) => signIns.remove(account)),
  serve('POST', 'POST_UPDATE_MAIN_CURRENCY_ENDPOINT', '', ({ account, body }) => {
    const secondCurrency = body.choice('secondary', Currencies) ?? '';
    account.currency = body.choice('currency', Currencies) ?? refuseMissingField('currency');
    if (body.has('secondary')) account.secondCurrency = secondCurrency;
  }),
  serve('POST', 'POST_UPDATE_LOCALE_ENDPOINT', '', ({ account, body }) => {
    account.locale = body.choice('value', Locales) ?? refuseMissingField('value');
  }),
  serve('POST', 'POST_UPDATE_SCARCITY_ENDPOINT', '', ({ account, body }) => {
    account.scarcity = body.choice('value', TradableUppercaseScarcities) ?? refuseMissingField('value');
  }),
  serve('GET', 'ASK_APP_RATING', '', ({ saved }) => {
    const rating = saved('appRating', () => ({ requestCount: 0 }));
    rating.requestCount++;
    return { shouldAsk: rating.requestCount === RATING_PROMPT_REQUEST_NUMBER };
  }),
];
