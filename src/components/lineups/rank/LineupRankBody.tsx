import { StyleSheet, View } from 'react-native';
import { GameScore } from '@/components/games/GameScore';
import { LineupResult } from '@/components/lineups/LineupResult';
import { TournamentLogo } from '@/components/lineups/TournamentLogo';
import { Sports } from '@/constants/sports';
import { Body } from '@/kit/text/Body';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { selectFootballDivisionChange } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { LINEUP_SUMMARY_BODY_HEIGHT } from '@/theme/lineupResultsSizes';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getDivisionText } from '@/utils/divisions';
import { LineupDivisionChange } from './LineupDivisionChange';
import { PlayersLeft } from './PlayersLeft';

export interface LineupRankBodyProps {
  tournamentLogoUrl?: string | null;
  tournamentName?: string;
  sport: Sports;
  rank?: number;
  score: number;
  managerSlug?: string;
  // The division and its rarity are only set for football lineups.
  divisionId?: string;
  divisionNumber?: string;
  rarity?: string;
  /** The number of cards that have yet to play. */
  cardsLeft?: number;
  cardsLive?: number;
  /** The score of a single player in the lineup, before it is multiplied by the power of their card. */
  playerScore?: number;
  playerPower?: number;
  isPodium?: boolean;
  rankColorRef: ColorRef;
  separatorColorRef: ColorRef;
  textColorRef: ColorRef;
  /** Whether a parent element handles the taps. */
  disabled?: boolean;
  onPress?: () => void;
}

export const LineupRankBody = ({
  tournamentLogoUrl,
  tournamentName,
  sport,
  rank,
  score,
  managerSlug = '',
  divisionId = '',
  divisionNumber,
  rarity,
  cardsLeft,
  cardsLive,
  playerScore,
  playerPower,
  isPodium = false,
  rankColorRef,
  separatorColorRef,
  textColorRef,
  disabled = false,
  onPress,
}: LineupRankBodyProps) => {
  const divisionChange = useAppSelector((state) => selectFootballDivisionChange(state, managerSlug, divisionId));
  const isPressable = !disabled && !!onPress;
  return (
    <ThemedTouchableOpacity
      role={isPressable ? 'button' : undefined}
      backgroundColorRef="transparent"
      accessible={!disabled}
      disabled={!isPressable}
      onPress={onPress}
      style={styles.body}
    >
      <TournamentLogo logoUrl={tournamentLogoUrl} sport={sport} />
      <View style={styles.texts}>
        <Body colorRef={textColorRef} {...singleLineCropped}>
          {tournamentName}
        </Body>
        {!!divisionNumber && (
          <Body size="small" colorRef={textColorRef} {...singleLineCropped}>
            {getDivisionText(divisionNumber, rarity)}
          </Body>
        )}
        <LineupResult
          isPodium={isPodium}
          lineupPoints={score}
          rank={rank}
          rankColorRef={rankColorRef}
          separatorColorRef={separatorColorRef}
        />
      </View>
      {cardsLeft !== undefined && cardsLive !== undefined && sport === Sports.VexaloFootball && (
        <PlayersLeft cardsLeft={cardsLeft} cardsLive={cardsLive} iconColorRef={textColorRef} isPodium={isPodium} />
      )}
      {!!playerScore && <GameScore score={playerScore} power={playerPower} />}
      <LineupDivisionChange divisionChange={divisionChange} rank={rank} />
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.m,
    height: LINEUP_SUMMARY_BODY_HEIGHT,
    paddingHorizontal: SPACING.m,
    width: '100%',
  },
  texts: { flex: 1, gap: SPACING.xxxs },
});
