import { StyleSheet } from 'react-native';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { fonts } from '@/theme/fonts';
import { upperFirst } from '@/utils/upperFirst';
import { LegendPages } from './LegendPages';
import { LegendPanel, PlayerLegend, LegendDivider, TileWithImage, useLegendText, FullWidthPicture } from './LegendTile';

const PLAYER_TILE_ASPECT_RATIO = 2.45;

const ClassicLegend = () => (
  <>
    <FullWidthPicture name="basketballPlayerTileClassic" ratio={PLAYER_TILE_ASPECT_RATIO} />
    <LegendDivider />
    <TileWithImage title="l10" subtitle="l10" picture="l10" size={[32, 32]} />
    <TileWithImage title="bestProjection" subtitle="bestProjection" picture="bestProjection" size={[96, 24]} />
    <TileWithImage title="diff" subtitle="diff" picture="diff" size={[96, 24]} />
    <TileWithImage title="ratio" subtitle="ratio" picture="ratio" size={[96, 24]} />
  </>
);

const MinutesLegend = () => (
  <>
    <FullWidthPicture name="basketballPlayerTileMinutes" ratio={2.25} />
    <LegendDivider />
    <TileWithImage title="l10" subtitle="l10Minutes" text="l10Minutes" picture="minutesAverage" size={[96, 32]} />
    <TileWithImage
      title="bestProjection"
      subtitle="bestProjectionMinutes"
      text="bestProjectionMinutes"
      picture="minutesProjection"
      size={[32, 32]}
    />
    <TileWithImage title="diff" subtitle="diffMinutes" text="diffMinutes" picture="diff" size={[96, 24]} />
  </>
);

const DwnUp = () => {
  const getText = useLegendText();
  return (
    <LegendPanel title={getText('titles.dwnUp').toUpperCase()} picture={{ name: 'floorCeil', width: 96, height: 16 }}>
      {(['downside', 'upside'] as const).map((side) => (
        <Body key={side} size="large">
          {upperFirst(getText(`descriptions.${side}1`))}
          <Body size="large" style={styles.bold}>
            {getText(`descriptions.${side}2`)}
          </Body>
          {getText(`descriptions.${side}3`)}
        </Body>
      ))}
    </LegendPanel>
  );
};

const VolatilityLegend = () => {
  const getText = useLegendText();
  return (
    <>
      <FullWidthPicture name="basketballPlayerTileVolatility" ratio={PLAYER_TILE_ASPECT_RATIO} />
      <LegendPanel>
        <Label size="large" colorRef="onSurfaceVariant">
          {upperFirst(getText('descriptions.standardDeviation'))}
        </Label>
      </LegendPanel>
      <LegendDivider />
      <DwnUp />
      <TileWithImage isUpperCase title="floorCeil" subtitle="floorCeil" picture="floorCeil" size={[96, 16]} />
      <TileWithImage title="vol" subtitle="vol" picture="volatilityProjection" size={[96, 20]} />
    </>
  );
};

const GamesLegend = () => (
  <>
    <FullWidthPicture name="basketballPlayerTileGames" ratio={PLAYER_TILE_ASPECT_RATIO} />
    <LegendDivider />
    <TileWithImage title="gameProj" subtitle="gameProj" picture="gameProjection" size={[96, 50]} />
    <TileWithImage title="numberGames" subtitle="numberGames" picture="gamesNumber" size={[96, 24]} />
  </>
);

const BASKETBALL_LEGEND_PAGES = [
  ['Player', <PlayerLegend key="Player" name="basketballLegendPlayer" ratio={2.75} />],
  ['Classic', <ClassicLegend key="Classic" />],
  ['Minutes', <MinutesLegend key="Minutes" />],
  ['Volatility', <VolatilityLegend key="Volatility" />],
  ['Games', <GamesLegend key="Games" />],
] as const;

export const BasketballLegend = () => <LegendPages pages={BASKETBALL_LEGEND_PAGES} />;

const styles = StyleSheet.create({ bold: { fontFamily: fonts.families.interBold } });
