import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilledButton } from '@/components/buttons/FilledButton';
import { BottomSheetHeader } from '@/components/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/components/sheets/SwipeableBottomModal';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { useAppDispatch } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';

interface SignInNoticeProps {
  route: 'LoginFailedModal' | 'AccountExpiredModal';
  title: string;
  children: ReactNode;
  /** Takes back what has opened the notice, so that the next time opens it again. */
  seen: UnknownAction;
}

/** Says why a sign-in came to nothing. Only its button closes it. */
export const SignInNotice = ({ route, title, children, seen }: SignInNoticeProps) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  // However it goes: Android's own "back" closes it as well.
  useEffect(() => () => void dispatch(seen), [dispatch, seen]);
  const close = () => goBack(route);
  return (
    <SwipeableBottomModal disabledBackdrop goBack={close}>
      <BottomSheetHeader noBorder title={title} />
      <View style={styles.content}>
        {children}
        <FilledButton primary title={translate('login.goIt')} onPress={close} />
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.l, paddingBottom: SPACING.l, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
