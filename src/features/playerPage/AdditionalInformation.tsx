import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { getPositionNameShort } from '@/i18n/positionNames';
import { Label } from '@/kit/text/Label';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectPlayerId } from '@/store/playerPage/selectors';
import { selectPlayerInfo } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { GLOBAL_VERTICAL_SEPARATOR_SPACE, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';

/** A player's height, jersey number, contract end date and rankings. */
export const AdditionalInformation = ({ routeId }: { routeId: string }) => {
  const translate = useTranslate();
  const t = useT();
  const formatDate = useGetLocalizedDate();
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const playerInfo = useAppSelector((state) => selectPlayerInfo(state, playerId));
  if (!playerInfo) return null;
  const { Height = 0, JerseyNumber, Position } = playerInfo.player;
  const columns = [
    ['playerPage.overviewTab.height', Height > 0 ? `${Height} cm` : '-'],
    ['playerPage.overviewTab.jersey', JerseyNumber],
    ['playerPage.endContract', formatDate(playerInfo.contract_end, longLocalizedDate) || '-'],
  ] as const;
  return (
    <View style={styles.section}>
      <ScreenSectionTitle
        withBottomMargin
        withTopMargin={false}
        label={capitalize(translate('playerPage.overviewTab.additionalInformation'))}
      />
      <ThemedView style={styles.card}>
        <View style={styles.columns}>
          {columns.map(([titleKey, value], index) => (
            <Fragment key={titleKey}>
              {index > 0 && <Divider height={56} />}
              <View collapsable={false} style={styles.column}>
                <Label size="small" colorRef="onSurfaceVariant" style={styles.text}>
                  {t(titleKey)}
                </Label>
                <Label size="small" colorRef="onSurfaceVariant" style={styles.text}>
                  {value}
                </Label>
              </View>
            </Fragment>
          ))}
        </View>
        <ThemedView borderColorRef="outlineVariant" style={styles.rankings}>
          <InlineRecentGamesRankings
            position={Position}
            positionRanking={playerInfo.position_ranking}
            overallRanking={playerInfo.overall_ranking}
          />
        </ThemedView>
      </ThemedView>
    </View>
  );
};

interface InlineRecentGamesRankingsProps {
  position?: string;
  /** 0 and -1 mean that there is no rank. If `undefined`, the overall rank isn't shown either. */
  positionRanking?: number;
  overallRanking?: number;
}

/** A player's rank in their position and among all players, such as "3rd MID, 45th Overall". */
const InlineRecentGamesRankings = ({
  position,
  positionRanking,
  overallRanking = 0,
}: InlineRecentGamesRankingsProps) => {
  const t = useT();
  const addOrdinalSuffix = useWithOrdinalSuffix();
  const formatRank = (rank: number) => {
    if (positionRanking === undefined) return '';
    return rank > 0 ? addOrdinalSuffix(rank) : '-';
  };
  const shortName = getPositionNameShort(position).replaceAll('-', ' ').toUpperCase();
  const overallLabel = t('playerPositions.overall');
  return (
    <View style={styles.row}>
      <Label size="small" colorRef="onSurfaceVariant" style={styles.rankingsText} {...singleLine}>
        {t('playerPage.rankingsL15')}
      </Label>
      <Label size="small" colorRef="onSurfaceVariant" style={styles.rankingsText} {...singleLine}>
        {`${formatRank(positionRanking ?? 0)} ${shortName}, ${formatRank(overallRanking)} ${overallLabel}`}
      </Label>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginBottom: GLOBAL_VERTICAL_SEPARATOR_SPACE, width: WIDTH_WITH_PADDING },
  card: { borderRadius: BORDER_RADIUS.large, overflow: 'hidden' },
  columns: { alignItems: 'center', flexDirection: 'row' },
  column: { flex: 1, gap: SPACING.xxs },
  text: { textAlign: 'center' },
  rankings: { borderTopWidth: 1 },
  row: { flexDirection: 'row', gap: SPACING.s, justifyContent: 'space-between', padding: SPACING.m, width: '100%' },
  rankingsText: { flexShrink: 1 },
});
