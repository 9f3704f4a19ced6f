import { upperFirst } from '@/utils/upperFirst';
import { useBottomSnackbar } from './useBottomSnackbar';
import { useTranslate } from './useTranslate';

/** False, at once or later, says that the server refused. */
export type HideAction = () => Promise<boolean> | boolean | void;

interface HideActions {
  hideLineup?: HideAction;
  unhideLineup?: HideAction;
}

/** Hides a lineup or brings it back. Once that is done a notice says so, and offers to undo it. */
export const useHideWithUndo = ({ hideLineup, unhideLineup }: HideActions) => {
  const translate = useTranslate();
  const showSnackbar = useBottomSnackbar();
  const run = async (action: HideAction | undefined, undoAction: HideAction | undefined, text: string) => {
    if ((await action?.()) !== false) showSnackbar({ text: upperFirst(text), undoAction });
  };
  return {
    hide: () => run(hideLineup, unhideLineup, translate('gwCenter.lineups.hideLineup')),
    unhide: () => run(unhideLineup, hideLineup, translate('gwCenter.lineups.unHideLineup')),
  };
};
