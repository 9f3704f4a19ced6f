import { GameweekStatus } from '@/constants/gameweeks';
import { getGameweekLabelRef } from '@/i18n/gameweekTexts';
import type { ExtendedListOption } from '@/i18n/listItems';
import type { GameweekRecord } from '@/records/gameweeks';
import { getFullGameweekStatus } from '@/utils/gameweeks';
import { useGetDisplayableGameweekText } from './useGetDisplayableGameweekText';
import { useT } from './useT';

interface Calendar {
  gameweeks: readonly GameweekRecord[];
  currentGameweekNumber: number;
  nextGameweekNumber: number;
  previousGameweekNumber: number;
  selectedGameweekNumber: number;
}

/** Returns gameweeks as picker options. The picker opens on the selected one. */
export const useFormatGameweekForPicker = (calendar: Calendar): ExtendedListOption<number>[] => {
  const t = useT();
  const getGameweekTexts = useGetDisplayableGameweekText();
  const { currentGameweekNumber, nextGameweekNumber, previousGameweekNumber, selectedGameweekNumber } = calendar;
  return calendar.gameweeks.map((gameweek) => {
    const { gameweekText, datesText } = getGameweekTexts(gameweek);
    const status = getFullGameweekStatus(gameweek, currentGameweekNumber, nextGameweekNumber, previousGameweekNumber);
    const isLive = status === GameweekStatus.current;
    return {
      value: gameweek.GwNumber,
      name: gameweekText,
      secondaryLabel: datesText,
      isInitialValue: gameweek.GwNumber === selectedGameweekNumber,
      tagProps: { label: t(getGameweekLabelRef(status)), live: isLive, dim: !isLive },
    };
  });
};
