import { StyleSheet } from 'react-native';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { ProgressBar } from '@/kit/lists/ProgressBar';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { LeagueProgressRecord } from '@/records/leaderboards';
import { LEAGUE_PROGRESS_CONTAINER_HEIGHT, PROGRESS_LINE_HEIGHT } from '@/theme/lineupResultsSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

export const LeagueProgress = ({ progress }: { progress?: LeagueProgressRecord | null }) => {
  const translate = useTranslate();
  const t = useT();
  if (!progress) return null;
  const { totalProgress, gwProgress, pastOrOngoingGw, totalGw } = progress;
  // The texts below can only be shown if all four numbers are available
  if (![totalProgress, gwProgress, pastOrOngoingGw, totalGw].every(Number.isFinite)) return null;
  return (
    <ThemedView style={styles.block}>
      <Label size="large">
        {upperFirst(
          totalProgress === 100
            ? translate('gwCenter.lineups.rewards.rankingsCompleted')
            : translate('gwCenter.lineups.rewards.rankingsCompletedX', { completion: Math.round(totalProgress) }),
        )}
      </Label>
      <Body size="small">
        {t('gwCenter.lineups.ofCurrentGw', { gwProgress: Math.round(gwProgress), pastOrOngoingGw, totalGw })}
      </Body>
      <ProgressBar
        progress={totalProgress / 100}
        lineWidth="100%"
        lineHeight={PROGRESS_LINE_HEIGHT}
        colorRef="primary"
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    gap: SPACING.s,
    height: LEAGUE_PROGRESS_CONTAINER_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    width: '100%',
  },
});
