import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { NoticeModal } from '@/kit/sheets/NoticeModal';
import { Body } from '@/kit/text/Body';
import type { ScreenProps } from '@/navigation/routeParameters';
import { upperFirst } from '@/utils/upperFirst';

/** A suggested card plays in another lineup already. */
export const PickedPlayerHelp = ({ route: { params } }: ScreenProps<'PickedPlayerHelp'>) => {
  const { playerName = '', lineupName = '' } = params;
  const translate = useTranslate();
  const goBack = useGoBack();
  return (
    <NoticeModal
      title={upperFirst(translate('lineupBuilder.suggestion.pickedPlayer'))}
      buttonTitle={upperFirst(translate('buttons.okGotIt'))}
      close={() => goBack('PickedPlayerHelp')}
    >
      <Body size="large" colorRef="onSurfaceVariant">
        {upperFirst(translate('lineupBuilder.suggestion.pickedPlayerDescription', { playerName, lineupName }))}
      </Body>
    </NoticeModal>
  );
};
