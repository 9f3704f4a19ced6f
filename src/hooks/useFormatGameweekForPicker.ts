import { GameweekStatus } from '@/constants/gameweeks';
import { getGameweekLabelRef } from '@/i18n/gameweekTexts';
import type { ExtendedListOption } from '@/i18n/listItems';
import type { GameweekRecord } from '@/records/gameweeks';
import { getFullGameweekStatus } from '@/utils/gameweeks';
import { useGetDisplayableGameweekText } from './useGetDisplayableGameweekText';
import { useWrite } from './useWrite';

interface Calendar {
  gameweeks: readonly GameweekRecord[];
  currentGameweekNumber: number;
  nextGameweekNumber: number;
  previousGameweekNumber: number;
  selectedGameweekNumber: number;
}

/** Gameweeks as options of a picker, which opens on the selected one. */
export const useFormatGameweekForPicker = (calendar: Calendar): ExtendedListOption<number>[] => {
  const write = useWrite();
  const getText = useGetDisplayableGameweekText();
  const { currentGameweekNumber, nextGameweekNumber, previousGameweekNumber, selectedGameweekNumber } = calendar;
  return calendar.gameweeks.map((gameweek) => {
    const { gameweekText, datesText } = getText(gameweek);
    const status = getFullGameweekStatus(gameweek, currentGameweekNumber, nextGameweekNumber, previousGameweekNumber);
    const isLive = status === GameweekStatus.current;
    return {
      value: gameweek.GwNumber,
      name: gameweekText,
      secondaryLabel: datesText,
      isInitialValue: gameweek.GwNumber === selectedGameweekNumber,
      tagProps: { label: write(getGameweekLabelRef(status)), live: isLive, dim: !isLive },
    };
  });
};
