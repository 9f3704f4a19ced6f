import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { setIsWrongAccount } from '@/store/user/authSlice';
import { upperFirst } from '@/utils/upperFirst';
import { SignInNotice } from './SignInNotice';

const seen = setIsWrongAccount(false);

export const LoginFailedModal = () => {
  const translate = useTranslate();
  return (
    <SignInNotice route="LoginFailedModal" title={upperFirst(translate('login.loginErrorTitle'))} seen={seen}>
      <Body size="large">{translate('login.loginError')}</Body>
      <Body size="large" colorRef="onSurfaceVariant">
        {translate('login.loginErrorEmail')}
      </Body>
    </SignInNotice>
  );
};
