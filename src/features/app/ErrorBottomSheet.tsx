import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { NoticeModal } from '@/kit/sheets/NoticeModal';
import { Body } from '@/kit/text/Body';
import type { ScreenProps } from '@/navigation/routeParameters';
import { upperFirst } from '@/utils/upperFirst';

/** Tells of a failure, in the words of whoever opens it. */
export const ErrorBottomSheet = ({ route }: ScreenProps<'ErrorBottomSheet'>) => {
  const { title = '', label, noContact = false } = route.params;
  const translate = useTranslate();
  const goBack = useGoBack();
  return (
    <NoticeModal
      title={title}
      buttonTitle={upperFirst(translate('buttons.okGotIt'))}
      close={() => goBack('ErrorBottomSheet')}
    >
      <Body size="large">{label}</Body>
      {!noContact && (
        <Body size="large" colorRef="onSurfaceVariant">
          {upperFirst(translate('errors.contact'))}
        </Body>
      )}
    </NoticeModal>
  );
};
