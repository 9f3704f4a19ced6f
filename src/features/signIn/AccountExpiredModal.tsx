import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { setIsUnlinkedAccount } from '@/store/user/authSlice';
import { SignInNotice } from './SignInNotice';

const clearUnlinkedAccountAction = setIsUnlinkedAccount(false);

export const AccountExpiredModal = () => {
  const translate = useTranslate();
  return (
    <SignInNotice
      route="AccountExpiredModal"
      title={translate('login.accountExpiredTitle')}
      clearFlagAction={clearUnlinkedAccountAction}
    >
      <Body size="large">{translate('login.accountExpired')}</Body>
    </SignInNotice>
  );
};
