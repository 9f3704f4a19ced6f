import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { NoticeModal } from '@/kit/sheets/NoticeModal';
import { Body } from '@/kit/text/Body';
import type { ScreenProps } from '@/navigation/routeParameters';

/** A suggested card plays in another lineup already. */
export const PickedPlayerHelp = ({ route: { params } }: ScreenProps<'PickedPlayerHelp'>) => {
  const { playerName = '', lineupName = '' } = params;
  const write = useWrite();
  const goBack = useGoBack();
  return (
    <NoticeModal
      title={write('lineupBuilder.suggestion.pickedPlayer')}
      buttonTitle={write('buttons.okGotIt')}
      close={() => goBack()}
    >
      <Body size="large" colorRef="onSurfaceVariant">
        {write('lineupBuilder.suggestion.pickedPlayerDescription', { playerName, lineupName })}
      </Body>
    </NoticeModal>
  );
};
