import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { setIsWrongAccount } from '@/store/user/authSlice';
import { SignInNotice } from './SignInNotice';

const clearWrongAccountAction = setIsWrongAccount(false);

export const LoginFailedModal = () => {
  const translate = useTranslate();
  const t = useT();
  return (
    <SignInNotice route="LoginFailedModal" title={t('login.loginErrorTitle')} clearFlagAction={clearWrongAccountAction}>
      <Body size="large">{translate('login.loginError')}</Body>
      <Body size="large" colorRef="onSurfaceVariant">
        {translate('login.loginErrorEmail')}
      </Body>
    </SignInNotice>
  );
};
