import { StyleSheet, View } from 'react-native';
import { HomeOrAway } from '@/components/games/HomeOrAway';
import { OppScore } from '@/components/games/OppScore';
import { Cost } from '@/components/players/Cost';
import { LineupProjection } from '@/components/players/LineupProjection';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { PickScore } from '@/components/players/PickScore';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { PlayerName } from '@/components/players/PlayerName';
import { StatsColumn } from '@/components/players/StatsColumn';
import { TeamAndPosition } from '@/components/players/TeamAndPosition';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { PickScorePrices } from '@/constants/analysis';
import { FootballPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { useWrite } from '@/hooks/useWrite';
import { displayPriceOrNoSale } from '@/i18n/displayValues';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import type { PickScoreRecord } from '@/records/analysis';
import {
  selectGameOfPickScore,
  selectPickScoreSelectedEligibleCompetitions,
  selectPickScoresPreferences,
} from '@/store/analysis/pickScoresSelectors';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectTeamRank } from '@/store/lineupBuilder/teamsStatsSelectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH } from '@/theme/lineupBuilderSizes';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { roundAway } from '@/utils/numbers';
import { getMarketPrice, getTradingAverageForCurrency } from '@/utils/priceRecords';
import { PICK_SCORE_ITEM_SIZE, PICK_SCORE_RIGHT_LEGEND_WIDTH, PICK_SCORE_WITH_AVATAR_ITEM_SIZE } from './analysisSizes';

const BEHIND: readonly string[] = [FootballPositions.Goalkeeper, FootballPositions.Defender];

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

/** What the club can expect of its game: of most use to his position. */
const Odds = ({ item: { player, oddWin = 0, oddCS = 0, odd3GS = 0 } }: PickScoreItemProps) => {
  const translate = useTranslate();
  const write = useWrite();
  if (oddWin <= 0) return null;
  const [chance, of] = BEHIND.includes(player.Position)
    ? [oddCS, translate('lineupBuilder.moreStats.cs').toUpperCase()]
    : [odd3GS, translate('lineupBuilder.moreStats.gs')];
  const win = `· ${roundAway(oddWin)}% ${write('lineupBuilder.selection.win')}`;
  return (
    <Label size="small" colorRef="onSurfaceVariant" style={styles.odds} {...singleLineCropped}>
      {chance > 0 ? `${win} · ${roundAway(chance)}% ${of}` : win}
    </Label>
  );
};

const Fixture = ({ item }: PickScoreItemProps) => {
  const withOrdinalSuffix = useWithOrdinalSuffix();
  const next = useAppSelector((state) => selectGameOfPickScore(state, item.teamId));
  const isHome = !!next && next.home_team_id === item.teamId;
  const opponent = isHome ? next.away_team_id : next?.home_team_id;
  const rank = useAppSelector((state) =>
    selectTeamRank(state, next?.gameweekId ?? '', opponent ?? '', next?.game.CompSlug),
  );
  return (
    <View style={[styles.line, styles.fixture]}>
      <TeamImage
        source={isHome ? next.away_team_logo : next?.home_team_logo}
        length={16}
        name={isHome ? next.away_team_shortname : next?.home_team_shortname}
      />
      {next && <HomeOrAway home={isHome} />}
      {!!rank && (
        <Label size="small" colorRef="onSurfaceVariant">
          {withOrdinalSuffix(rank)}
        </Label>
      )}
      <Odds item={item} />
    </View>
  );
};

/** A player and a position, with all that speaks for choosing him there. */
export const PickScoreItem = ({ item }: PickScoreItemProps) => {
  const push = useNavigationPush();
  const write = useWrite();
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
            <StatsColumn title={write('lineupBuilder.selection.legendTitle.pickScore')}>
              <PickScore pickScore={pickScore.score} />
            </StatsColumn>
            <StatsColumn title={write('lineupBuilder.selection.legendTitle.cost')}>
              <Cost small cost={cost} />
            </StatsColumn>
            <StatsColumn title={write('lineupBuilder.selection.legendTitle.oppScore')}>
              <OppScore small score={oppA} />
            </StatsColumn>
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
  player: { justifyContent: 'space-between', width: LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  lines: { gap: SPACING.xxxs },
  figures: { flexGrow: 0, width: PICK_SCORE_RIGHT_LEGEND_WIDTH },
  below: { gap: SPACING.s, paddingRight: SPACING.s },
  fixture: { flex: 1 },
  odds: { flexShrink: 1 },
});
