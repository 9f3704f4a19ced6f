import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { NoticeModal } from '@/kit/sheets/NoticeModal';
import { Body } from '@/kit/text/Body';
import { upperFirst } from '@/utils/upperFirst';

export const DiscardPlayersHelp = () => {
  const translate = useTranslate();
  const goBack = useGoBack();
  return (
    <NoticeModal
      title={upperFirst(translate('buttons.help'))}
      buttonTitle={upperFirst(translate('buttons.okGotIt'))}
      close={() => goBack('DiscardPlayersHelp')}
    >
      <Body size="large">{upperFirst(translate('lineupBuilder.suggestion.discardPlayersHelp'))}</Body>
    </NoticeModal>
  );
};
