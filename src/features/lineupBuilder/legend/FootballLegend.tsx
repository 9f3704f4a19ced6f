import { StyleSheet, View } from 'react-native';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { LegendPages } from './LegendPages';
import {
  DescriptionWithBoldTitle,
  LegendPanel,
  PlayerLegend,
  CenteredPicture,
  TileWithImage,
  useLegendText,
  FullWidthPicture,
} from './LegendTile';

const SORTING_BAR_ASPECT_RATIO = 8.575;
const PLAYER_TILE_ASPECT_RATIO = 3.57;

const Cost = () => <TileWithImage title="cost" picture="cost" size={[32, 32]} />;

const PickScoreRadarTile = () => {
  const getText = useLegendText();
  return (
    <LegendPanel
      title={upperFirst(getText('titles.pickScoreRadar'))}
      picture={{ name: 'pickScoreRadar', width: 230, height: 150 }}
    >
      <Body size="small" colorRef="onSurfaceVariant" style={styles.caption}>
        {upperFirst(getText('descriptions.pickScoreRadarLocation'))}
      </Body>
      <Body>{upperFirst(getText('descriptions.pickScoreRadar'))}</Body>
      {(['matchup', 'odds', 'costEfficiency', 'projectedLineup', 'form', 'scoringHistory'] as const).map(
        (criterion) => (
          <DescriptionWithBoldTitle
            key={criterion}
            title={upperFirst(getText(`descriptions.${criterion}1`))}
            description={getText(`descriptions.${criterion}2`)}
          />
        ),
      )}
    </LegendPanel>
  );
};

const ProjectedLineupsTile = () => {
  const getText = useLegendText();
  return (
    <LegendPanel
      title={upperFirst(getText('titles.projectedLineups'))}
      picture={{ name: 'projectedLineups', width: 126, height: 76 }}
    >
      <View style={styles.line}>
        <Body style={styles.shrinking}>{upperFirst(getText('descriptions.projectedLineupsA'))}</Body>
        <CenteredPicture name="projectedLineups2" width={88} height={24} />
      </View>
      <View style={styles.line}>
        <Body style={styles.shrinking}>{upperFirst(getText('descriptions.projectedLineupsB'))}</Body>
        <CenteredPicture name="projectedLineups3" width={88} height={24} />
      </View>
      <Body>{upperFirst(getText('descriptions.projectedLineupsC'))}</Body>
    </LegendPanel>
  );
};

const OddsDescriptions = () => {
  const getText = useLegendText();
  return (['CS', '3GS', '3GA'] as const).map((oddsType) => (
    <DescriptionWithBoldTitle
      key={oddsType}
      title={getText(`descriptions.${oddsType}1`).toUpperCase()}
      description={getText(`descriptions.${oddsType}2`)}
    />
  ));
};

const MatchupAndOdds = () => {
  const getText = useLegendText();
  return (
    <LegendPanel
      title={upperFirst(getText('titles.matchupAndOdds'))}
      picture={{ name: 'matchup', width: 78, height: 16 }}
    >
      <Body>{upperFirst(getText('descriptions.matchups'))}</Body>
      <CenteredPicture name="odds" width={44} height={48} />
      <Body>{upperFirst(getText('descriptions.odds'))}</Body>
      <DescriptionWithBoldTitle
        title={upperFirst(getText('descriptions.win1'))}
        description={getText('descriptions.win2')}
      />
      <OddsDescriptions />
    </LegendPanel>
  );
};

const ClassicLegend = () => (
  <>
    <FullWidthPicture name="sortingBarClassic" ratio={SORTING_BAR_ASPECT_RATIO} />
    <FullWidthPicture name="footballPlayerTileClassic" ratio={2.807} />
    <Cost />
    <TileWithImage title="l5" picture="l5" size={[24, 30]} />
    <TileWithImage title="pickScore" picture="pickScore" size={[44, 44]} />
    <PickScoreRadarTile />
    <ProjectedLineupsTile />
    <MatchupAndOdds />
  </>
);

const MatchupIndicator = () => {
  const getText = useLegendText();
  return (
    <LegendPanel
      title={upperFirst(getText('titles.matchupIndicator'))}
      picture={{ name: 'matchupIndicator', width: 24, height: 24 }}
    >
      <Body>
        {upperFirst(getText('descriptions.matchupIndicator1'))}
        <Label size="large">{getText('descriptions.matchupIndicator2')}</Label>
        {getText('descriptions.matchupIndicator3')}
      </Body>
    </LegendPanel>
  );
};

const OddsAdvanced = () => {
  const getText = useLegendText();
  return (
    <LegendPanel title={upperFirst(getText('titles.odds'))} picture={{ name: 'oddsAdvanced', width: 128, height: 29 }}>
      <Body>{upperFirst(getText('descriptions.oddsAdvanced'))}</Body>
      <OddsDescriptions />
    </LegendPanel>
  );
};

const PickAndDivision = () => {
  const getText = useLegendText();
  return (
    <LegendPanel
      title={upperFirst(getText('titles.pickAndDiv'))}
      picture={{ name: 'pickAndDiv', width: 111, height: 12 }}
    >
      {(['pick', 'div'] as const).map((percentageType) => (
        <DescriptionWithBoldTitle
          key={percentageType}
          title={getText(`descriptions.${percentageType}1`)}
          description={getText(`descriptions.${percentageType}2`)}
        />
      ))}
    </LegendPanel>
  );
};

const AdvancedLegend = () => (
  <>
    <FullWidthPicture name="sortingBarAdvanced" ratio={SORTING_BAR_ASPECT_RATIO} />
    <FullWidthPicture name="footballPlayerTileAdvanced" ratio={PLAYER_TILE_ASPECT_RATIO} />
    <ProjectedLineupsTile />
    <TileWithImage title="opponentScore" picture="opponentScore" size={[24, 24]} />
    <MatchupIndicator />
    <OddsAdvanced />
    <Cost />
    <PickAndDivision />
  </>
);

const FormLegend = () => (
  <>
    <FullWidthPicture name="sortingBarForm" ratio={SORTING_BAR_ASPECT_RATIO} />
    <FullWidthPicture name="footballPlayerTileForm" ratio={PLAYER_TILE_ASPECT_RATIO} />
    <TileWithImage title="l40" picture="l40" size={[24, 24]} />
    <TileWithImage title="decisiveScoreAverage" picture="decisiveScore" size={[29, 20]} />
    <TileWithImage title="allAroundScoreAverage" picture="allAroundScoreAverage" size={[25, 24]} />
    <TileWithImage title="median" picture="median" size={[29, 20]} />
    <TileWithImage title="startingHistory" picture="startingHistory" size={[102, 16]} />
  </>
);

const FOOTBALL_LEGEND_PAGES = [
  ['Player', <PlayerLegend key="Player" name="footballLegendPlayer" ratio={2.15} />],
  ['Classic', <ClassicLegend key="Classic" />],
  ['Advanced', <AdvancedLegend key="Advanced" />],
  ['Form', <FormLegend key="Form" />],
] as const;

export const FootballLegend = () => <LegendPages pages={FOOTBALL_LEGEND_PAGES} />;

const styles = StyleSheet.create({
  caption: { textAlign: 'center' },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m },
  shrinking: { flex: 1 },
});
