import { StyleSheet, View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { LineupBuilderBasketballTabs, LineupBuilderTabs } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { AllProjectedGames } from '@/features/lineupBuilder/players/AllProjectedGames';
import { BasketballSecondaryClassicStats } from '@/features/lineupBuilder/players/BasketballSecondaryClassicStats';
import { FootballSecondaryClassicStats } from '@/features/lineupBuilder/players/FootballSecondaryClassicStats';
import { OpponentLogo } from '@/features/lineupBuilder/players/ProjectedGame';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPercentOrDashes } from '@/i18n/displayValues';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import type {
  BaseballCandidateRecord,
  BasketballCandidateRecord,
  FootballCandidateRecord,
} from '@/records/lineupBuilder';
import { selectPlayerVx5Score } from '@/store/lineupBuilder/candidateScores';
import { selectLineupBuilderSelectedCompetitionRules } from '@/store/lineupBuilder/selectedLineup';
import {
  selectLineupBuilderPlayersPreferences,
  selectLineupBuilderBasketballSelectedTab,
  selectLineupBuilderSelectedSecondaryTab,
  selectLineupBuilderSelectedTab,
} from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { SMALL_ICON_WIDTH, SPACING } from '@/theme/sizes';
import { isFootballCandidate, isBasketballCandidate } from '@/utils/lineupCosts';
import { getPercent, roundHalfAwayFromZero } from '@/utils/numbers';
import { getGroupedProjections } from './groupedProjections';
import type { AnyCandidateRecord } from './MainStats';

const formatPercent = (value = NaN) => displayPercentOrDashes(String(roundHalfAwayFromZero(value)));

// Football

const PickedPercentages = ({ item }: { item: FootballCandidateRecord }) => {
  const translate = useTranslate();
  const renderPercentage = (value?: number) => (
    <Label colorRef="qualityScaleVeryGoodOnSurfaceContainer">{` ${formatPercent(value)}`}</Label>
  );
  return (
    <Label colorRef="onSurfaceVariant">
      {translate('lineupBuilder.selection.percentPick')}
      {renderPercentage(item.pick_stats?.pick_pct)}
      {' · '}
      {translate('lineupBuilder.selection.percentDiv')}
      {renderPercentage(item.division_stats?.rate)}
    </Label>
  );
};

const FootballSecondaryAdvancedStats = ({ item }: { item: FootballCandidateRecord }) => {
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  const { alwaysShowCost } = useAppSelector(selectLineupBuilderPlayersPreferences);
  return (
    <View style={styles.row}>
      {(rules?.isCapped || alwaysShowCost) && <Cost small cost={item.cost} />}
      <PickedPercentages item={item} />
    </View>
  );
};

const FootballSecondaryFormStats = ({ item }: { item: FootballCandidateRecord }) => {
  const translate = useTranslate();
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  const period = useAppSelector(selectLineupBuilderSelectedSecondaryTab);
  const { gamesStarted = -1, actualGames = -1 } = useAppSelector((state) => selectPlayerVx5Score(state, item));
  return (
    <View style={styles.group}>
      {rules?.isCapped && (
        <>
          <Cost small cost={item.cost} />
          <Label colorRef="onSurfaceVariant">-</Label>
        </>
      )}
      <Label colorRef="onSurfaceVariant">{translate(`lineupBuilder.selection.${period}`)}</Label>
      <Icon name="Jersey" width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />
      <Label colorRef="onSurfaceVariant">
        {formatPercent(actualGames > 0 ? getPercent(gamesStarted, actualGames) : undefined)}
      </Label>
    </View>
  );
};

// Basketball

const BasketballCostAndGames = ({
  item,
  withScores = false,
}: {
  item: BasketballCandidateRecord;
  withScores?: boolean;
}) => (
  <View style={styles.games}>
    <Cost small cost={item.average.AverageNoDnp} />
    <Divider colorRef="transparentInverseSurfaceLow" height={SPACING.m} />
    <AllProjectedGames
      projections={item.projections}
      cardPower={item.card.Power}
      playerTeam={item.team}
      displayMinutes={!withScores}
      highlightBestProjection={withScores}
      bestProjectedGameId={item.bestGame?.game.GameId}
    />
  </View>
);

// Baseball

const BaseballSecondaryStats = ({ item }: { item: BaseballCandidateRecord }) => {
  const t = useT();
  const groupedProjections = getGroupedProjections(item.projections);
  if (!groupedProjections.length) return <Label colorRef="onSurfaceVariant">{t('playerPage.noGame')}</Label>;
  return (
    <View style={styles.games}>
      {groupedProjections.map(({ game, homeTeam, awayTeam, projections }) => (
        <View key={game.GameId} style={styles.group}>
          <OpponentLogo gameWithTeams={{ game, homeTeam, awayTeam }} playerTeam={item.team} length={24} />
          {projections.map(({ score }, index) => (
            <ProjectedScore small key={index} score={score} power={item.card.Power} sport={Sports.VexaloBaseball} />
          ))}
        </View>
      ))}
    </View>
  );
};

const FOOTBALL_SECONDARY_STATS_BY_TAB = {
  [LineupBuilderTabs.Classic]: FootballSecondaryClassicStats,
  [LineupBuilderTabs.Advanced]: FootballSecondaryAdvancedStats,
  [LineupBuilderTabs.Form]: FootballSecondaryFormStats,
};

/** A candidate's additional stats, shown below the main ones. */
export const SecondaryStats = ({ item }: { item: AnyCandidateRecord }) => {
  const Football = FOOTBALL_SECONDARY_STATS_BY_TAB[useAppSelector(selectLineupBuilderSelectedTab)];
  const basketballTab = useAppSelector(selectLineupBuilderBasketballSelectedTab);
  if (isBasketballCandidate(item)) {
    if (basketballTab === LineupBuilderBasketballTabs.Classic) return <BasketballSecondaryClassicStats item={item} />;
    return <BasketballCostAndGames item={item} withScores={basketballTab === LineupBuilderBasketballTabs.Vol} />;
  }
  return isFootballCandidate(item) ? <Football item={item} /> : <BaseballSecondaryStats item={item} />;
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  games: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  group: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
