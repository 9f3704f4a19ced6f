import { StyleSheet, View } from 'react-native';
import { HomeOrAway } from '@/components/games/HomeOrAway';
import { OppScore } from '@/components/games/OppScore';
import { Cost } from '@/components/players/Cost';
import { LineupProjection } from '@/components/players/LineupProjection';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { PickScore } from '@/components/players/PickScore';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { PlayerName } from '@/components/players/PlayerName';
import { StatCell } from '@/components/players/StatCell';
import { TeamAndPosition } from '@/components/players/TeamAndPosition';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { PickScorePrices } from '@/constants/analysis';
import { FootballPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { displayPriceOrNoSale } from '@/i18n/displayValues';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import type { PickScoreRecord } from '@/records/analysis';
import {
  selectGameOfTeam,
  selectPickScoreSelectedEligibleCompetitions,
  selectPickScoresPreferences,
} from '@/store/analysis/pickScoresSelectors';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectTeamRank } from '@/store/lineupBuilder/teamStatsSelectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH } from '@/theme/lineupBuilderSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { roundHalfAwayFromZero } from '@/utils/numbers';
import { getMarketPrice, getTradingAverageForCurrency } from '@/utils/priceRecords';
import { PICK_SCORE_ITEM_SIZE, PICK_SCORE_RIGHT_LEGEND_WIDTH, PICK_SCORE_WITH_AVATAR_ITEM_SIZE } from './analysisSizes';

const DEFENSIVE_POSITIONS: readonly string[] = [FootballPositions.Goalkeeper, FootballPositions.Defender];

interface PickScoreItemProps {
  item: PickScoreRecord;
}

const Price = ({ item: { rt, bmp } }: PickScoreItemProps) => {
  const formatPrice = useFormatPrice();
  const { localCurrency, priceDisplayed } = useAppSelector(selectPickScoresPreferences);
  const price =
    priceDisplayed === PickScorePrices.Floor
      ? getMarketPrice(bmp, localCurrency)
      : getTradingAverageForCurrency(localCurrency, rt);
  return (
    <View style={styles.line}>
      <VexaloCardIcon small scarcity={rt?.Scarcity ?? ''} />
      <Label size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
        {displayPriceOrNoSale(formatPrice(price, localCurrency))}
      </Label>
    </View>
  );
};

/**
 * Chances that the player's club wins and, depending on their position, keeps a clean sheet or scores three or more
 * goals.
 */
const Odds = ({ item: { player, oddWin = 0, oddCS = 0, odd3GS = 0 } }: PickScoreItemProps) => {
  const translate = useTranslate();
  const t = useT();
  if (oddWin <= 0) return null;
  const [probability, eventText] = DEFENSIVE_POSITIONS.includes(player.Position)
    ? [oddCS, translate('lineupBuilder.moreStats.cs').toUpperCase()]
    : [odd3GS, translate('lineupBuilder.moreStats.gs')];
  const winText = `· ${roundHalfAwayFromZero(oddWin)}% ${t('lineupBuilder.selection.win')}`;
  return (
    <Label size="small" colorRef="onSurfaceVariant" style={styles.odds} {...singleLineCropped}>
      {probability > 0 ? `${winText} · ${roundHalfAwayFromZero(probability)}% ${eventText}` : winText}
    </Label>
  );
};

const Fixture = ({ item }: PickScoreItemProps) => {
  const addOrdinalSuffix = useWithOrdinalSuffix();
  const nextGame = useAppSelector((state) => selectGameOfTeam(state, item.teamId));
  const isHome = !!nextGame && nextGame.home_team_id === item.teamId;
  const opponentId = isHome ? nextGame.away_team_id : nextGame?.home_team_id;
  const opponentRank = useAppSelector((state) =>
    selectTeamRank(state, nextGame?.gameweekId ?? '', opponentId ?? '', nextGame?.game.CompSlug),
  );
  return (
    <View style={[styles.line, styles.fixture]}>
      <TeamImage
        source={isHome ? nextGame.away_team_logo : nextGame?.home_team_logo}
        length={16}
        name={isHome ? nextGame.away_team_shortname : nextGame?.home_team_shortname}
      />
      {nextGame && <HomeOrAway home={isHome} />}
      {!!opponentRank && (
        <Label size="small" colorRef="onSurfaceVariant">
          {addOrdinalSuffix(opponentRank)}
        </Label>
      )}
      <Odds item={item} />
    </View>
  );
};

/** A player's pick score at a position, with the stats that support it. */
export const PickScoreItem = ({ item }: PickScoreItemProps) => {
  const push = useNavigationPush();
  const t = useT();
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);
  const competitionsEligibleIds = useAppSelector(selectPickScoreSelectedEligibleCompetitions);
  const { hidePlayerPicture } = useAppSelector(selectPickScoresPreferences);
  const { player, pickScore, player_status, teamLogo, cost, oppA, projection } = item;
  const openDetails = () =>
    push('MoreStatsModal', {
      competitionsEligibleIds,
      context: 'gameweekCenter',
      gameweekId: gameweek?.Id,
      isCapped: false,
      pickScore: item,
    });
  return (
    <View style={styles.margins}>
      <ThemedPressable
        role="button"
        onPress={openDetails}
        backgroundColorRef="surfaceContainer"
        pressedBackgroundColorRef="containersSurfacePressNeutralTint"
        viewStyle={[
          rowStyles.container,
          styles.card,
          { height: hidePlayerPicture ? PICK_SCORE_ITEM_SIZE : PICK_SCORE_WITH_AVATAR_ITEM_SIZE },
        ]}
      >
        <View style={rowStyles.firstRow}>
          <View style={styles.player}>
            <PlayerName name={player.DisplayName} availabilityStatus={player_status} />
            {hidePlayerPicture ? (
              <View style={styles.line}>
                <TeamAndPosition
                  clubPictureUrl={teamLogo}
                  mainPosition={pickScore.position}
                  secondaryPosition={player.MainPosition}
                />
                <Divider height={SPACING.m} />
                <Price item={item} />
              </View>
            ) : (
              <View style={styles.line}>
                <PlayerAvatar small sport={Sports.VexaloFootball} avatar={player.Avatar} />
                <View style={styles.lines}>
                  <TeamAndPosition clubPictureUrl={teamLogo} mainPosition={player.Position} />
                  <Price item={item} />
                </View>
              </View>
            )}
          </View>
          <View style={[rowStyles.statsContainer, styles.figures]}>
            <StatCell title={t('lineupBuilder.selection.legendTitle.pickScore')}>
              <PickScore pickScore={pickScore.score} />
            </StatCell>
            <StatCell title={t('lineupBuilder.selection.legendTitle.cost')}>
              <Cost small cost={cost} />
            </StatCell>
            <StatCell title={t('lineupBuilder.selection.legendTitle.oppScore')}>
              <OppScore small score={oppA} />
            </StatCell>
          </View>
        </View>
        <Divider colorRef="transparentInverseSurfaceLow" />
        <View style={[rowStyles.thirdRow, styles.below]}>
          <LineupProjection displayOnlyStarterProbability projectedLineup={projection} />
          <Divider height={SPACING.m} />
          <Fixture item={item} />
        </View>
      </ThemedPressable>
    </View>
  );
};

const styles = StyleSheet.create({
  margins: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  card: { borderRadius: BORDER_RADIUS.medium },
  player: { justifyContent: 'space-between', width: LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  lines: { gap: SPACING.xxxs },
  figures: { flexGrow: 0, width: PICK_SCORE_RIGHT_LEGEND_WIDTH },
  below: { gap: SPACING.s, paddingRight: SPACING.s },
  fixture: { flex: 1 },
  odds: { flexShrink: 1, marginLeft: -SPACING.xxxs }, // the text begins with a dot
});
