import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { LINEUP_CARD_FOOTER_HEIGHT, LINEUP_CARD_PADDING_TOP } from '@/features/lineupBuilder/lineupCardsLayout';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BasketballCandidateRecord } from '@/records/lineupBuilder';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getAvailabilityFromStatus } from '@/utils/availability';
import { LineupSummaryMainStats, MVPIndicator } from './BasketballCardStats';
import { BonusLine } from './BonusLine';
import { CardImageShade } from './CardImageShade';
import { LineupCardFace, type LineupCardProps } from './LineupCardFace';

const getOpponent = ({ bestGame, team }: BasketballCandidateRecord) =>
  bestGame && (bestGame.homeTeam.TeamId === team.TeamId ? bestGame.awayTeam : bestGame.homeTeam);

interface LineupSummaryCardBasketballProps extends LineupCardProps {
  player: BasketballCandidateRecord;
  /** Whether the player is the MVP, whose card doesn't count toward the lineup's cost. */
  isMVP: boolean;
}

/** The front of a basketball card. */
export const LineupSummaryCardBasketball = ({
  player: candidate,
  isMVP,
  playerPictureWidth,
  ...faceProps
}: LineupSummaryCardBasketballProps) => {
  const { card, player, playerStatus, projections } = candidate;
  const t = useT();
  const mvpColor = useThemeColor('costLinearStartFixed');
  const opponent = getOpponent(candidate);
  return (
    <LineupCardFace {...faceProps} borderColor={isMVP ? mvpColor : undefined} style={styles.face}>
      {isMVP && <MVPIndicator />}
      <CardImageShade cardId={card.TokenId}>
        <CardImage noMemo uri={card.PictureUrl} width={playerPictureWidth} label={player.DisplayName} />
      </CardImageShade>
      <View accessible style={styles.footer}>
        <BonusLine power={card.Power} playerAvailability={getAvailabilityFromStatus(playerStatus)} />
        <View style={styles.stats}>
          <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.games}>
            <Label size="small" colorRef="onSurfaceVariant">
              {t('games.gamesCount', { count: projections?.length ?? 0 })}
            </Label>
          </ThemedView>
          <LineupSummaryMainStats player={candidate} lineupCardWidth={faceProps.lineupCardWidth} />
          {opponent && <TeamImage source={opponent.PictureUrl} length={18} name={opponent.DisplayName} />}
        </View>
      </View>
    </LineupCardFace>
  );
};

const styles = StyleSheet.create({
  face: { alignItems: 'center', justifyContent: 'space-between', paddingTop: LINEUP_CARD_PADDING_TOP },
  footer: {
    height: LINEUP_CARD_FOOTER_HEIGHT,
    paddingBottom: SPACING.xxs,
    paddingHorizontal: SPACING.xxs,
    width: '100%',
  },
  stats: { alignItems: 'center', flex: 1, justifyContent: 'space-evenly' },
  games: { alignItems: 'center', borderRadius: BORDER_RADIUS.halfCircle, width: '100%' },
});
