import { StyleSheet, View } from 'react-native';
import { ExportLineups } from '@/features/lineupBuilder/export/ExportLineups';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import {
  selectAreFootballLineupsKnown,
  selectCurrentFootballDraft,
  selectFootballDraftLineupsCount,
} from '@/store/lineupBuilder/draftSelectors';
import { selectLineupBuilderIsLoading, selectLineupBuilderSelectedGameweek } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';

export const DraftsListHeaderFootball = () => {
  const write = useWrite();
  const push = useNavigationPush();
  const { datesText } = useGetDisplayableGameweekText()(useAppSelector(selectLineupBuilderSelectedGameweek));
  const draft = useAppSelector(selectCurrentFootballDraft);
  const count = useAppSelector(selectFootballDraftLineupsCount);
  const isLoading = useAppSelector(selectLineupBuilderIsLoading);
  const isKnown = useAppSelector(selectAreFootballLineupsKnown);
  const name = draft ? draft.draft_name || write('lineupBuilder.defaultName') : '';
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        <Title size="large" role="heading" style={styles.shrinking}>
          {write('lineupBuilder.title')}
        </Title>
        <Body colorRef="onSurfaceVariant">{datesText}</Body>
      </View>
      <View style={styles.draft}>
        <View style={styles.picker}>
          <PullDownButton
            fullWidth
            neutralOpaqueBackground
            label={name}
            tagProps={isLoading || !isKnown ? undefined : { label: write('lineupBuilder.lineups', { count }) }}
            onPress={() => push('DraftsSelector')}
          />
        </View>
        <IconButton
          filled
          neutral
          icon="MoreHoriz"
          disabled={!draft}
          onPress={() => draft && push('DraftMenuModal', { draft, title: name })}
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
