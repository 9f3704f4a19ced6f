import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { NoticeModal } from '@/kit/sheets/NoticeModal';
import { Body } from '@/kit/text/Body';
import type { ScreenProps } from '@/navigation/routeParameters';

/** Explains that a suggested card is already in another lineup. */
export const PickedPlayerHelp = ({ route: { params } }: ScreenProps<'PickedPlayerHelp'>) => {
  const { playerName = '', lineupName = '' } = params;
  const t = useT();
  const goBack = useGoBack();
  return (
    <NoticeModal
      title={t('lineupBuilder.suggestion.pickedPlayer')}
      buttonTitle={t('buttons.okGotIt')}
      close={() => goBack()}
    >
      <Body size="large" colorRef="onSurfaceVariant">
        {t('lineupBuilder.suggestion.pickedPlayerDescription', { playerName, lineupName })}
      </Body>
    </NoticeModal>
  );
};
