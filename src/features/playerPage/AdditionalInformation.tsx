import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { useWrite } from '@/hooks/useWrite';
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

/** What else there is to say of a player. */
export const AdditionalInformation = ({ routeId }: { routeId: string }) => {
  const translate = useTranslate();
  const write = useWrite();
  const getDate = useGetLocalizedDate();
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const info = useAppSelector((state) => selectPlayerInfo(state, playerId));
  if (!info) return null;
  const { Height = 0, JerseyNumber, Position } = info.player;
  const columns = [
    ['playerPage.overviewTab.height', Height > 0 ? `${Height} cm` : '-'],
    ['playerPage.overviewTab.jersey', JerseyNumber],
    ['playerPage.endContract', getDate(info.contract_end, longLocalizedDate) || '-'],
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
          {columns.map(([caption, value], index) => (
            <Fragment key={caption}>
              {index > 0 && <Divider height={56} />}
              <View collapsable={false} style={styles.column}>
                <Label size="small" colorRef="onSurfaceVariant" style={styles.text}>
                  {write(caption)}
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
            positionRanking={info.position_ranking}
            overallRanking={info.overall_ranking}
          />
        </ThemedView>
      </ThemedView>
    </View>
  );
};

interface InlineRecentGamesRankingsProps {
  position?: string;
  /** 0 and -1 stand for no rank. Without one in his position, none is shown. */
  positionRanking?: number;
  overallRanking?: number;
}

/** A player's places among those of his position, and among all: "3rd MID, 45th Overall". */
const InlineRecentGamesRankings = ({
  position,
  positionRanking,
  overallRanking = 0,
}: InlineRecentGamesRankingsProps) => {
  const write = useWrite();
  const withOrdinalSuffix = useWithOrdinalSuffix();
  const getPlace = (ranking: number) => {
    if (positionRanking === undefined) return '';
    return ranking > 0 ? withOrdinalSuffix(ranking) : '-';
  };
  const shortName = getPositionNameShort(position).replaceAll('-', ' ').toUpperCase();
  const overall = write('playerPositions.overall');
  return (
    <View style={styles.row}>
      <Label size="small" colorRef="onSurfaceVariant" style={styles.rankingsText} {...singleLine}>
        {write('playerPage.rankingsL15')}
      </Label>
      <Label size="small" colorRef="onSurfaceVariant" style={styles.rankingsText} {...singleLine}>
        {`${getPlace(positionRanking ?? 0)} ${shortName}, ${getPlace(overallRanking)} ${overall}`}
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
