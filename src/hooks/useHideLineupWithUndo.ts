import { upperFirst } from '@/utils/upperFirst';
import { useBottomSnackbar } from './useBottomSnackbar';
import { useTranslate } from './useTranslate';

/** Hides a lineup or shows it again. Returns or resolves to `false` if that fails. */
export type HideAction = () => Promise<boolean> | boolean | void;

interface HideActions {
  hideLineup?: HideAction;
  unhideLineup?: HideAction;
}

/** Returns functions that hide a lineup and show it again. Each then shows a snackbar with an undo button. */
export const useHideLineupWithUndo = ({ hideLineup, unhideLineup }: HideActions) => {
  const translate = useTranslate();
  const showSnackbar = useBottomSnackbar();
  const runWithUndo = async (action: HideAction | undefined, undoAction: HideAction | undefined, text: string) => {
    if ((await action?.()) !== false) showSnackbar({ text: upperFirst(text), undoAction });
  };
  return {
    hide: () => runWithUndo(hideLineup, unhideLineup, translate('gwCenter.lineups.hideLineup')),
    unhide: () => runWithUndo(unhideLineup, hideLineup, translate('gwCenter.lineups.unHideLineup')),
  };
};
