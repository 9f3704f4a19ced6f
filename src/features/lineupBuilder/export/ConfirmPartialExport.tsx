import { StyleSheet, View } from 'react-native';
import { DraftsByLeague } from '@/features/lineupBuilder/drafts/DraftsByLeague';
import { useT } from '@/hooks/useT';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectExportedLineupsCount, selectInvalidLineupsGroupedByLeague } from '@/store/lineupBuilder/draftSelectors';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** Lists the invalid lineups that stopped an export, so that they can be fixed or deleted. */
export const ConfirmPartialExport = () => {
  const t = useT();
  const total = useAppSelector(selectExportedLineupsCount);
  const leagues = useAppSelector(selectInvalidLineupsGroupedByLeague);
  const invalidCount = leagues.flatMap(({ lineupsIds }) => lineupsIds).length;
  return (
    <View style={styles.page}>
      <Body size="large">{t('lineupBuilder.export.lineupsToBeExported', { count: total - invalidCount, total })}</Body>
      {invalidCount > 0 && (
        <>
          <ThemedView backgroundColorRef="qualityScaleTerribleQualityContainerDimFixed" style={styles.warning}>
            <Icon name="EmergencyHome" colorRef="qualityScaleTerribleOnDimQualityContainerFixed" />
            <Body colorRef="qualityScaleTerribleOnDimQualityContainerFixed" style={styles.shrinking}>
              {t('lineupBuilder.export.invalidLineupsDetails', { count: invalidCount })}
            </Body>
          </ThemedView>
          <View style={styles.title}>
            <Title size="small" role="heading">
              {t('lineupBuilder.export.invalidLineups')}
            </Title>
            <DefaultTag emphasizedTransparent label={String(invalidCount)} />
          </View>
        </>
      )}
      {leagues.map((league) => (
        <DraftsByLeague key={league.id} league={league} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: SPACING.l, width: '100%' },
  warning: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    gap: SPACING.s,
    padding: SPACING.m,
  },
  shrinking: { flexShrink: 1 },
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
});
