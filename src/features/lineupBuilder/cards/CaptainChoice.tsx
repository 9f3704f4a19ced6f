import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { saveOrTell } from '@/features/lineupBuilder/openLineup';
import { useWrite } from '@/hooks/useWrite';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import { selectCurrentFootballLineup } from '@/store/lineupBuilder/selectedLineup';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { ACTIVE_OPACITIES } from '@/theme/sizes';
import { withCaptain } from '@/utils/lineupCards';
import { getMatchName } from '@/utils/playerNames';

interface CaptainChoiceProps extends Pick<FootballCandidateRecord, 'card' | 'player'> {
  isOffered: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A face of a card. While the lineup lacks its captain, a press names him, and saves the lineup. */
export const CaptainChoice = ({ card, player, isOffered, style, children }: CaptainChoiceProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const lineup = useAppSelector(selectCurrentFootballLineup);
  if (!isOffered || !lineup) return <View style={style}>{children}</View>;
  const choose = () => void dispatch(saveOrTell({ ...lineup, cards: withCaptain(lineup.cards, card.TokenId) }));
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-label={`${write('lineupBuilder.summary.selectCaptain')}: ${getMatchName(player)}`}
      activeOpacity={ACTIVE_OPACITIES.middle}
      backgroundColorRef="transparent"
      onPress={choose}
      style={style}
    >
      {children}
    </ThemedTouchableOpacity>
  );
};
