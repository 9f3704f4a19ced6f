import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { TextButton } from '@/kit/buttons/TextButton';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { selectIsSummarySectionExpanded } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectHasHiddenLineups, selectTotalHiddenLineups } from '@/store/results/lineupsSelectors';
import type { SectionHeaderKey } from '@/store/results/resultsRows';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import type { LineupsOwnerProps } from './useSummaryTileProps';
import { useToggleSummary } from './useToggleSummary';

interface LineupSectionHeaderProps extends LineupsOwnerProps {
  section: SectionHeaderKey;
}

/** Header of a section in a manager's list of lineups. */
export const LineupSectionHeader = ({ section, ...managerProps }: LineupSectionHeaderProps) => {
  if (section === 'detailedViewSectionHeader') return <DetailedViewSectionHeader />;
  if (section === 'longTermLeaguesSectionHeader' || section === 'hiddenLongTermLeaguesSectionHeader') {
    return <LongTermLeaguesSectionHeader />;
  }
  return <SummarySectionHeader {...managerProps} isHiddenSummary={section === 'hiddenLineupsSectionHeader'} />;
};

const SummarySectionHeader = ({
  isHiddenSummary,
  isUserLineups,
  managerSlug,
}: LineupsOwnerProps & { isHiddenSummary: boolean }) => {
  const translate = useTranslate();
  const t = useT();
  const toggleSummary = useToggleSummary(isUserLineups, isHiddenSummary);
  const isExpanded = useAppSelector((state) => selectIsSummarySectionExpanded(state, isUserLineups, isHiddenSummary));
  const hiddenCount = useAppSelector((state) => selectTotalHiddenLineups(state, managerSlug, isUserLineups));
  const hasLineups = useAppSelector((state) => selectHasHiddenLineups(state, managerSlug));
  const getHiddenSectionTitle = () =>
    hasLineups
      ? `${hiddenCount} ${translate('gwCenter.lineups.hiddenLineups', { count: hiddenCount })}`
      : translate('app.hiddenCompetitions', { count: hiddenCount });
  return (
    <View style={styles.row}>
      <Title size="small" role="heading" colorRef="primary">
        {isHiddenSummary ? getHiddenSectionTitle() : t('gwCenter.lineups.rankingsSummary')}
      </Title>
      <View>
        <TextButton
          small
          autoWidth
          primary
          icon={isExpanded ? 'ExpandLess' : 'ExpandMore'}
          title={t(isExpanded ? 'gwCenter.lineups.viewLess' : 'gwCenter.lineups.viewAll')}
          onPress={toggleSummary}
        />
      </View>
    </View>
  );
};

const DetailedViewSectionHeader = () => {
  const t = useT();
  return (
    <View style={styles.row}>
      <Title size="small" role="heading" colorRef="primary">
        {t('gwCenter.lineups.detailedLineups')}
      </Title>
    </View>
  );
};

const LongTermLeaguesSectionHeader = () => {
  const t = useT();
  return (
    <View style={[styles.row, styles.gap]}>
      <Divider style={styles.line} />
      <Label role="heading" colorRef="onSurfaceVariant">
        {t('gwCenter.lineups.monthLongCompetitions')}
      </Label>
      <Divider style={styles.line} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: SPACING.xl,
    justifyContent: 'space-between',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  gap: { gap: SPACING.s },
  line: { flex: 1 },
});
