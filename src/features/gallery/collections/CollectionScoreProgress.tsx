import { StyleSheet, View } from 'react-native';
import { COLLECTIONS_LEVELS_POINTS } from '@/constants/gallery';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { ProgressBar } from '@/kit/lists/ProgressBar';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CollectionDetailRecord } from '@/records/gallery';
import { singleLine } from '@/theme/fonts';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getCollectionProgressForLvl } from '@/utils/collections';
import { upperFirst } from '@/utils/upperFirst';

const MAX_LEVEL_POINTS = Math.max(...COLLECTIONS_LEVELS_POINTS);

interface CollectionScoreProgressProps {
  detail: CollectionDetailRecord;
  scarcity: string;
}

/** A collection's score and its progress through the levels. */
export const CollectionScoreProgress = ({ detail, scarcity }: CollectionScoreProgressProps) => {
  const translate = useTranslate();
  const t = useT();
  const { nextLevel = MAX_LEVEL_POINTS, totalScore = 0, bonus = 0 } = detail;
  const getProgressText = (name: 'completed' | 'pointsAhead' | 'pointsToLvl' | 'pointsToMax') =>
    translate(`gallery.collections.scoreProgress.${name}`);
  const hasMaxLevel = bonus >= COLLECTIONS_LEVELS_POINTS.length;
  const nextLevelText =
    hasMaxLevel || totalScore > nextLevel
      ? upperFirst(getProgressText('completed'))
      : `${nextLevel - totalScore} ${getProgressText('pointsToLvl')} ${bonus + 1}`;
  const maxLevelText =
    totalScore > MAX_LEVEL_POINTS
      ? `${totalScore - MAX_LEVEL_POINTS} ${getProgressText('pointsAhead')}`
      : `${MAX_LEVEL_POINTS - totalScore} ${getProgressText('pointsToMax')}`;
  const colorRef = getScarcityColorRef(scarcity);
  return (
    <ThemedView style={styles.box}>
      <View style={styles.row}>
        <Label size="large">{t('gallery.collections.score')}</Label>
        <Label size="large">
          {totalScore}
          <Body size="small" colorRef="onSurfaceVariant">{`/${nextLevel}`}</Body>
        </Label>
      </View>
      <View style={styles.row}>
        <Body size="small" colorRef="onSurfaceVariant" style={styles.distance} {...singleLine}>
          {nextLevelText}
        </Body>
        <Body size="small" colorRef="onSurfaceVariant" style={styles.distance} {...singleLine}>
          {maxLevelText}
        </Body>
      </View>
      <View style={styles.levels}>
        {COLLECTIONS_LEVELS_POINTS.map((points, level) => (
          <View key={points} style={styles.level}>
            <ProgressBar
              isSquare
              lineWidth="100%"
              lineHeight={8}
              progress={getCollectionProgressForLvl(level, detail)}
              colorRef={colorRef}
            />
            <DefaultTag
              label={`${level + 1}%`}
              graphicBackgroundColorRef={bonus > level ? colorRef : 'transparentInverseSurfaceLow'}
              graphicColorRef={bonus > level ? 'surfaceContainer' : 'onSurfaceVariant'}
            />
          </View>
        ))}
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.s, padding: SPACING.m },
  row: { alignItems: 'baseline', flexDirection: 'row', gap: SPACING.s, justifyContent: 'space-between' },
  distance: { flexShrink: 1 },
  levels: { borderRadius: BORDER_RADIUS['extra-small'], flexDirection: 'row', gap: 1, overflow: 'hidden' },
  level: { alignItems: 'flex-end', flex: 1, gap: SPACING.xxs },
});
