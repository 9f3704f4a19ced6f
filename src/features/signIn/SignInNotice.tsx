import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, type ReactNode } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { NoticeModal } from '@/kit/sheets/NoticeModal';
import { useAppDispatch } from '@/store/store';

interface SignInNoticeProps {
  route: 'LoginFailedModal' | 'AccountExpiredModal';
  title: string;
  children: ReactNode;
  /** Takes back what has opened the notice, so that the next time opens it again. */
  seen: UnknownAction;
}

/** Says why a sign-in came to nothing. */
export const SignInNotice = ({ route, title, children, seen }: SignInNoticeProps) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  // However it goes: Android's own "back" closes it as well.
  useEffect(() => () => void dispatch(seen), [dispatch, seen]);
  return (
    <NoticeModal disabledBackdrop title={title} buttonTitle={translate('login.goIt')} close={() => goBack(route)}>
      {children}
    </NoticeModal>
  );
};
