import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { displayPercentOrDashes } from '@/i18n/displayValues';
import { ProgressBar } from '@/kit/lists/ProgressBar';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { BASEBALL_COLOR_REF, BASKETBALL_COLOR_REF, FOOTBALL_COLOR_REF } from '@/theme/chartColors';
import { singleLine } from '@/theme/fonts';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { CARD_SPORTS, type CardSport } from '@/utils/cardSplits';
import { getPercent, roundAway } from '@/utils/numbers';

const LOOKS = {
  [Sports.VexaloFootball]: { name: 'FOOTBALL', colorRef: FOOTBALL_COLOR_REF },
  [Sports.VexaloBasketball]: { name: 'NBA', colorRef: BASKETBALL_COLOR_REF },
  [Sports.VexaloBaseball]: { name: 'MLB', colorRef: BASEBALL_COLOR_REF },
} as const;

/** The same colours for the sports in a ring. */
export const getSportSlices = (figures: Record<CardSport, number>) =>
  CARD_SPORTS.map((sport) => ({ value: figures[sport], colorRef: LOOKS[sport].colorRef }));

interface SportSharesProps {
  figures: Record<CardSport, number>;
  total: number;
  /** Writes the figures themselves in place of their shares. */
  writeFigure?: (figure: number) => string;
}

/** What each sport has of a whole. Of nothing nobody has a share. */
export const SportShares = ({ figures, total, writeFigure }: SportSharesProps) => (
  <View style={styles.row}>
    {CARD_SPORTS.map((sport) => (
      <View key={sport} collapsable={false} style={styles.sport}>
        <Label size="small" colorRef="onSurfaceVariant">
          {LOOKS[sport].name}
        </Label>
        <Title size={writeFigure ? 'small' : 'medium'} {...singleLine}>
          {writeFigure
            ? writeFigure(figures[sport])
            : displayPercentOrDashes(String(roundAway(getPercent(figures[sport], total))))}
        </Title>
        <ProgressBar
          progress={total ? figures[sport] / total : 0}
          lineHeight={6}
          lineWidth={(WIDTH_WITH_PADDING * 0.8) / 3}
          colorRef={LOOKS[sport].colorRef}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
  sport: { alignItems: 'center', height: 55, justifyContent: 'space-between' },
});
