import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { Cost } from '@/components/players/Cost';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { LineupProjection } from '@/components/players/LineupProjection';
import { PickScore } from '@/components/players/PickScore';
import { LINEUP_CARD_FOOTER_HEIGHT, LINEUP_CARD_PADDING_TOP } from '@/features/lineupBuilder/lineupCardsLayout';
import { MatchupWinRatio } from '@/features/lineupBuilder/players/MatchupWinRatio';
import { useTranslate } from '@/hooks/useTranslate';
import { isTextKey } from '@/i18n/translate';
import {
  selectLineupBuilderProjectedLineups,
  selectLineupBuilderSelectedCompetitionRules,
} from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import { colors } from '@/theme/colors';
import { SPACING } from '@/theme/sizes';
import { getLineupBuilderFootballAvailabilityStatus } from '@/utils/availability';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';
import { getPickScoreGroup } from '@/utils/pickScores';
import { getMatchName } from '@/utils/playerNames';
import { BonusLine } from './BonusLine';
import { CaptainIndicatorComponent } from './CaptainIndicatorComponent';
import { CaptainOption } from './CaptainOption';
import { CardImageShade } from './CardImageShade';
import type { FootballCardFaceProps } from './footballCardProps';
import { LineupCardFace } from './LineupCardFace';

/** The card's cost or average score, its pick score, the next matchup, and whether the player is expected to start. */
const Stats = ({ candidate, position }: Pick<FootballCardFaceProps, 'candidate' | 'position'>) => {
  const { next_game: game, player } = candidate;
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  const projectedLineup = useAppSelector(selectLineupBuilderProjectedLineups)?.[player.PlayerId];
  const pickScore = getPickScoreGroup(candidate, position);
  const hasNextGame = game.GameId !== '';
  return (
    <View style={[styles.stats, hasNextGame ? styles.filling : styles.withoutGame]}>
      <View style={styles.figures}>
        {rules?.isCapped ? (
          <Cost small cost={candidate.cost} />
        ) : (
          <FootballScoreAverage score={candidate.s15Avg} displayStaterPercentage={false} />
        )}
        {!!pickScore && <PickScore pickScore={pickScore} />}
      </View>
      <View style={hasNextGame ? styles.game : styles.noGame}>
        <MatchupWinRatio
          small
          hasNextGame={hasNextGame}
          isNextGameHome={isCandidateAtHome(candidate)}
          opposingTeamPictureUrl={candidate.opposing_team.PictureUrl}
          opposingTeamName={candidate.opposing_team.DisplayName}
        />
      </View>
      <LineupProjection projectedLineup={projectedLineup ?? candidate.projected_lineup} dataIsDefined={hasNextGame} />
    </View>
  );
};

/** The front of a football card. */
export const LineupSummaryCardFootball = ({
  candidate,
  eligibleToCaptain,
  isCaptain,
  pickCaptain,
  isSuggestion,
  position,
  playerPictureWidth,
  ...faceProps
}: FootballCardFaceProps) => {
  const { card, player } = candidate;
  const translate = useTranslate();
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  if (!rules) return null;

  const playerName = getMatchName(player);
  const shortPositionKey = `playerPositionsShort.${position.toLowerCase()}`;
  return (
    <LineupCardFace {...faceProps} borderColor={isCaptain ? colors.limitedYellow : undefined}>
      <CaptainOption card={card} player={player} isSelectable={pickCaptain && eligibleToCaptain} style={styles.content}>
        {eligibleToCaptain && (
          <CaptainIndicatorComponent isCaptain={isCaptain} pickCaptain={pickCaptain} isSuggestion={isSuggestion} />
        )}
        <CardImageShade cardId={card.TokenId}>
          <CardImage uri={card.PictureUrl} width={playerPictureWidth} label={playerName} />
        </CardImageShade>
        <View accessible style={styles.footer}>
          <BonusLine
            power={card.Power}
            captainBonus={isCaptain ? rules.captainPower : 0}
            displayBonus={!!rules.withCardPower}
            playerAvailability={getLineupBuilderFootballAvailabilityStatus(candidate)}
            playerPosition={(isTextKey(shortPositionKey) ? translate(shortPositionKey) : position).toUpperCase()}
          />
          <Stats candidate={candidate} position={position} />
        </View>
      </CaptainOption>
    </LineupCardFace>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', flex: 1, justifyContent: 'space-between', paddingTop: LINEUP_CARD_PADDING_TOP },
  footer: {
    height: LINEUP_CARD_FOOTER_HEIGHT,
    paddingBottom: SPACING.s,
    paddingHorizontal: SPACING.s,
    width: '100%',
  },
  stats: { alignItems: 'center', justifyContent: 'space-evenly' },
  filling: { flex: 1 },
  withoutGame: { height: 65 },
  figures: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m },
  game: { flex: 1 },
  noGame: { height: 25, justifyContent: 'center' },
});
