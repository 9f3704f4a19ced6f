import { StyleSheet, View } from 'react-native';
import { ExportLineups } from '@/features/lineupBuilder/export/ExportLineups';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import {
  selectAreFootballLineupsLoaded,
  selectCurrentFootballDraft,
  selectFootballDraftLineupsCount,
} from '@/store/lineupBuilder/draftSelectors';
import { selectLineupBuilderIsLoading, selectLineupBuilderSelectedGameweek } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';

export const DraftsListHeaderFootball = () => {
  const t = useT();
  const push = useNavigationPush();
  const { datesText } = useGetDisplayableGameweekText()(useAppSelector(selectLineupBuilderSelectedGameweek));
  const draft = useAppSelector(selectCurrentFootballDraft);
  const lineupCount = useAppSelector(selectFootballDraftLineupsCount);
  const isLoading = useAppSelector(selectLineupBuilderIsLoading);
  const areLineupsLoaded = useAppSelector(selectAreFootballLineupsLoaded);
  const draftName = draft ? draft.draft_name || t('lineupBuilder.defaultName') : '';
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        <Title size="large" role="heading" style={styles.shrinking}>
          {t('lineupBuilder.title')}
        </Title>
        <Body colorRef="onSurfaceVariant">{datesText}</Body>
      </View>
      <View style={styles.draft}>
        <View style={styles.picker}>
          <PullDownButton
            fullWidth
            neutralOpaqueBackground
            label={draftName}
            tagProps={
              isLoading || !areLineupsLoaded ? undefined : { label: t('lineupBuilder.lineups', { count: lineupCount }) }
            }
            onPress={() => push('DraftsSelector')}
          />
        </View>
        <IconButton
          filled
          neutral
          icon="MoreHoriz"
          disabled={!draft}
          onPress={() => draft && push('DraftMenuModal', { draft, title: draftName })}
        />
      </View>
      <ExportLineups />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { gap: SPACING.m, paddingVertical: SPACING.l },
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, justifyContent: 'space-between' },
  shrinking: { flexShrink: 1 },
  draft: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  picker: { flex: 1 },
});
