import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { NoticeModal } from '@/kit/sheets/NoticeModal';
import { Body } from '@/kit/text/Body';
import type { ScreenProps } from '@/navigation/routeParameters';

/** Shows an error with the title and text that the caller passes. */
export const ErrorBottomSheet = ({ route }: ScreenProps<'ErrorBottomSheet'>) => {
  const { title = '', label, noContact = false } = route.params;
  const t = useT();
  const goBack = useGoBack();
  return (
    <NoticeModal title={title} buttonTitle={t('buttons.okGotIt')} close={() => goBack()}>
      <Body size="large">{label}</Body>
      {!noContact && (
        <Body size="large" colorRef="onSurfaceVariant">
          {t('errors.contact')}
        </Body>
      )}
    </NoticeModal>
  );
};
