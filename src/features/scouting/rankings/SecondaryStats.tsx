import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { LastGames } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPercentFromNumber } from '@/i18n/displayValues';
import { Body } from '@/kit/text/Body';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayersRankingRecord, PlayersRankingsFiltersRecord } from '@/records/scouting';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { getParticipation } from '@/utils/playerRankings';
import { PLAYER_RANKING_SECOND_ROW_HEIGHT } from './rankingSizes';

interface SecondaryStatsProps {
  player: PlayersRankingRecord;
  filters: PlayersRankingsFiltersRecord;
}

const Texts = ({ texts }: { texts: readonly string[] }) =>
  texts.map((text, index) => (
    <Fragment key={text}>
      {index > 0 && <Divider height={16} />}
      <Body size="small" colorRef="onSurfaceVariant" style={styles.text} {...singleLine}>
        {text}
      </Body>
    </Fragment>
  ));

const formatPercent = (share?: number) => (share === undefined ? '---' : displayPercentFromNumber(share));

const SecondaryStatsFootball = ({ player, filters }: SecondaryStatsProps) => {
  const translate = useTranslate();
  const { played, started } = getParticipation(player, filters.lastGames);
  return (
    <>
      <View style={styles.cost}>
        <Cost small cost={player.cost ?? 0} />
        <Body size="small" colorRef="onSurfaceVariant">
          {translate('scout.rankings.cost')}
        </Body>
      </View>
      <Texts
        texts={[
          `${formatPercent(played)} ${translate('scout.rankings.played')}`,
          `${formatPercent(started)} ${translate('scout.rankings.started')}`,
        ]}
      />
    </>
  );
};

const SecondaryStatsBasketball = ({ player, filters }: SecondaryStatsProps) => {
  const translate = useTranslate();
  const gameCount = filters.lastGames === LastGames.L10 ? 10 : 40;
  const texts = (['points', 'rebounds', 'assists'] as const).map((stat) => {
    const value = player[`${stat}${gameCount}`];
    return `${translate(`decisiveActions.basketballShort.${stat}`)} : ${value === undefined || value === -1 ? '-' : value}`;
  });
  return <Texts texts={texts} />;
};

/** Second row of a ranked player, with additional stats. Baseball players don't have one. */
export const SecondaryStats = (props: SecondaryStatsProps) => {
  const { sport } = props.filters;
  if (sport === Sports.VexaloBaseball) return null;
  return (
    <ThemedView borderColorRef="outlineVariant" backgroundColorRef="transparent" style={styles.row}>
      {sport === Sports.VexaloBasketball ? (
        <SecondaryStatsBasketball {...props} />
      ) : (
        <SecondaryStatsFootball {...props} />
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: SPACING.xs,
    height: PLAYER_RANKING_SECOND_ROW_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.m,
  },
  cost: { alignItems: 'center', flexDirection: 'row', flexGrow: 1, gap: SPACING.xxs },
  text: { flexShrink: 1 },
});
