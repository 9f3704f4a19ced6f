import { StyleSheet, View } from 'react-native';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { DivisionChangeRecord } from '@/records/results';
import { OPACITY_VALUES } from '@/theme/opacityValues';
import { SMALL_ICON_WIDTH, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

export interface LineupDivisionChangeProps {
  divisionNumber: string;
  divisionChange: DivisionChangeRecord;
  score: string | number;
}

interface DivisionChangeGapProps {
  quality: 'Excellent' | 'Terrible';
  title: string;
  /**
   * Points between the lineup and the last promoted or first relegated rank. Negative if the lineup's score is lower.
   */
  gap: number;
  explanation: string;
}

const DivisionChangeGap = ({ quality, title, gap, explanation }: DivisionChangeGapProps) => {
  const translate = useTranslate();
  const localizeNumber = useLocalizeNumber();
  const backgroundColor = useThemeColor(`qualityScale${quality}QualityContainerDimFixed`, {}, OPACITY_VALUES['[30]']);
  const colorRef = `qualityScale${quality}OnSurfaceContainer` as const;
  return (
    <View style={[styles.change, { backgroundColor }]}>
      <View style={styles.title}>
        <Icon
          name={quality === 'Excellent' ? 'DoubleArrowUp' : 'DoubleArrowDown'}
          width={SMALL_ICON_WIDTH}
          colorRef={colorRef}
        />
        <Label size="small" colorRef={colorRef}>
          {title}
        </Label>
      </View>
      <Label size="large" colorRef="onSurfaceVariant">
        {`${gap > 0 ? '+' : ''}${localizeNumber(gap, 2, 2)} ${translate('gwCenter.lineups.points')}`}
      </Label>
      <Body size="small" colorRef="onSurfaceVariant" style={styles.explanation}>
        {explanation}
      </Body>
    </View>
  );
};

/** Shows how many points separate a lineup from promotion and relegation. */
export const LineupDivisionChange = ({ divisionNumber, divisionChange, score }: LineupDivisionChangeProps) => {
  const translate = useTranslate();
  const t = useT();
  const { last_rank_promoted, last_rank_promoted_score, first_rank_relegated, first_rank_relegated_score } =
    divisionChange;
  const [higherDivision, lowerDivision] = [Number(divisionNumber) - 1, Number(divisionNumber) + 1];
  return (
    <View style={styles.row}>
      {!!last_rank_promoted_score && (
        <DivisionChangeGap
          quality="Excellent"
          title={`${t('gwCenter.lineups.promotion')} ${higherDivision}`}
          gap={Number(score) - last_rank_promoted_score}
          explanation={`1-${last_rank_promoted} ${translate('gwCenter.lineups.nextPromotion')}\u00A0${higherDivision}`}
        />
      )}
      {!!first_rank_relegated_score && (
        <DivisionChangeGap
          quality="Terrible"
          title={`${t('gwCenter.lineups.relegation')} ${lowerDivision}`}
          gap={Number(score) - first_rank_relegated_score}
          explanation={`${first_rank_relegated}+ ${translate('gwCenter.lineups.nextRelegation')}\u00A0${lowerDivision}`}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.s, justifyContent: 'center', padding: MAIN_CONTAINER_PADDING },
  change: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flex: 1,
    gap: SPACING.xxs,
    padding: SPACING.s,
  },
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxxs },
  explanation: { textAlign: 'center' },
});
