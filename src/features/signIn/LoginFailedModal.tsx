import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { Body } from '@/kit/text/Body';
import { setIsWrongAccount } from '@/store/user/authSlice';
import { SignInNotice } from './SignInNotice';

const seen = setIsWrongAccount(false);

export const LoginFailedModal = () => {
  const translate = useTranslate();
  const write = useWrite();
  return (
    <SignInNotice route="LoginFailedModal" title={write('login.loginErrorTitle')} seen={seen}>
      <Body size="large">{translate('login.loginError')}</Body>
      <Body size="large" colorRef="onSurfaceVariant">
        {translate('login.loginErrorEmail')}
      </Body>
    </SignInNotice>
  );
};
