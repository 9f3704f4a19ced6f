import { GameweekStatus } from '@/constants/gameweeks';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { useT } from '@/hooks/useT';
import { getGameweekLabelRef } from '@/i18n/gameweekTexts';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import type { GameweekRecord } from '@/records/gameweeks';
import { useAppSelector, type RootState } from '@/store/store';
import { getFullGameweekStatus } from '@/utils/gameweeks';

type NumberSelector = (state: RootState) => number;

export interface NewGameweekTextProps {
  selectedGameweekSelector: (state: RootState) => GameweekRecord | null | undefined;
  currentGameweekNumberSelector: NumberSelector;
  nextGameweekNumberSelector: NumberSelector;
  previousGameweekNumberSelector: NumberSelector;
  /** Opens the gameweek picker. */
  openBottomSheet: () => void;
  disabled?: boolean;
}

/** A button with the selected gameweek and its status. */
export const NewGameweekText = ({
  selectedGameweekSelector,
  currentGameweekNumberSelector,
  nextGameweekNumberSelector,
  previousGameweekNumberSelector,
  openBottomSheet,
  disabled,
}: NewGameweekTextProps) => {
  const t = useT();
  const getGameweekTexts = useGetDisplayableGameweekText();
  const gameweek = useAppSelector(selectedGameweekSelector);
  const status = getFullGameweekStatus(
    gameweek,
    useAppSelector(currentGameweekNumberSelector),
    useAppSelector(nextGameweekNumberSelector),
    useAppSelector(previousGameweekNumberSelector),
  );
  const isLive = status === GameweekStatus.current;
  return (
    <PullDownButton
      neutralTransparentBackground
      keepColorWhenDisabled
      fullWidth
      disabled={disabled}
      onPress={openBottomSheet}
      label={getGameweekTexts(gameweek).gameweekText}
      tagProps={
        gameweek ? { label: t(getGameweekLabelRef(status)), live: isLive, emphasizedOpaque: !isLive } : undefined
      }
    />
  );
};
