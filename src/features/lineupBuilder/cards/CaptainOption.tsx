import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { saveLineupOrShowError } from '@/features/lineupBuilder/openLineup';
import { useT } from '@/hooks/useT';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import { selectCurrentFootballLineup } from '@/store/lineupBuilder/selectedLineup';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { withCaptain } from '@/utils/lineupCards';
import { getMatchName } from '@/utils/playerNames';

interface CaptainOptionProps extends Pick<FootballCandidateRecord, 'card' | 'player'> {
  isSelectable: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Wraps one side of a card. If `isSelectable`, tapping it makes the player captain and saves the lineup. */
export const CaptainOption = ({ card, player, isSelectable, style, children }: CaptainOptionProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const lineup = useAppSelector(selectCurrentFootballLineup);
  if (!isSelectable || !lineup) return <View style={style}>{children}</View>;
  const selectCaptain = () =>
    void dispatch(saveLineupOrShowError({ ...lineup, cards: withCaptain(lineup.cards, card.TokenId) }));
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-label={`${t('lineupBuilder.summary.selectCaptain')}: ${getMatchName(player)}`}
      backgroundColorRef="transparent"
      onPress={selectCaptain}
      style={style}
    >
      {children}
    </ThemedTouchableOpacity>
  );
};
