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
  /** Clears the flag that opened the notice, so that the notice can be opened again. */
  clearFlagAction: UnknownAction;
}

/** Tells the user why signing in failed. */
export const SignInNotice = ({ route, title, children, clearFlagAction }: SignInNoticeProps) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  // Dispatched on unmount, because Android's back button also closes the notice.
  useEffect(() => () => void dispatch(clearFlagAction), [dispatch, clearFlagAction]);
  return (
    <NoticeModal disabledBackdrop title={title} buttonTitle={translate('login.goIt')} close={() => goBack(route)}>
      {children}
    </NoticeModal>
  );
};
