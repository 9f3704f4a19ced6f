import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { NoticeModal } from '@/kit/sheets/NoticeModal';
import { Body } from '@/kit/text/Body';
import type { ScreenProps } from '@/navigation/routeParameters';

/** Tells of a failure, in the words of whoever opens it. */
export const ErrorBottomSheet = ({ route }: ScreenProps<'ErrorBottomSheet'>) => {
  const { title = '', label, noContact = false } = route.params;
  const write = useWrite();
  const goBack = useGoBack();
  return (
    <NoticeModal title={title} buttonTitle={write('buttons.okGotIt')} close={() => goBack()}>
      <Body size="large">{label}</Body>
      {!noContact && (
        <Body size="large" colorRef="onSurfaceVariant">
          {write('errors.contact')}
        </Body>
      )}
    </NoticeModal>
  );
};
