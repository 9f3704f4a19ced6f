import { CHARACTERS_TO_SLICE_FOR_DAY_AND_MONTH, longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { Body } from '@/kit/text/Body';
import { singleLine } from '@/theme/fonts';

interface GameGameweekAndDateProps {
  gameTime: string;
  gameweekNumber?: number;
  /** Leaves out the year. */
  shortDate?: boolean;
}

export const GameGameweekAndDate = ({ gameTime, gameweekNumber, shortDate = false }: GameGameweekAndDateProps) => {
  const getLocalizedDate = useGetLocalizedDate();
  const date = getLocalizedDate(gameTime, longLocalizedDate);
  const displayedDate = shortDate ? date.slice(0, CHARACTERS_TO_SLICE_FOR_DAY_AND_MONTH) : date;
  return (
    <Body size="small" colorRef="onSurfaceVariant" {...singleLine}>
      {gameweekNumber ? `GW${gameweekNumber} · ${displayedDate}` : displayedDate}
    </Body>
  );
};
