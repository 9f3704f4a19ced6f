import { StyleSheet, View } from 'react-native';
import { DraftsByLeague } from '@/features/lineupBuilder/drafts/DraftsByLeague';
import { useWrite } from '@/hooks/useWrite';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectExportedLineupsCount, selectInvalidLineupsGroupedByLeague } from '@/store/lineupBuilder/draftSelectors';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** Nothing was exported, since some lineups are invalid. They can be put right or deleted from here. */
export const ConfirmPartialExport = () => {
  const write = useWrite();
  const total = useAppSelector(selectExportedLineupsCount);
  const leagues = useAppSelector(selectInvalidLineupsGroupedByLeague);
  const ignored = leagues.flatMap(({ lineupsIds }) => lineupsIds).length;
  return (
    <View style={styles.page}>
      <Body size="large">{write('lineupBuilder.export.lineupsToBeExported', { count: total - ignored, total })}</Body>
      {ignored > 0 && (
        <>
          <ThemedView backgroundColorRef="qualityScaleTerribleQualityContainerDimFixed" style={styles.warning}>
            <Icon name="EmergencyHome" colorRef="qualityScaleTerribleOnDimQualityContainerFixed" />
            <Body colorRef="qualityScaleTerribleOnDimQualityContainerFixed" style={styles.shrinking}>
              {write('lineupBuilder.export.invalidLineupsDetails', { count: ignored })}
            </Body>
          </ThemedView>
          <View style={styles.title}>
            <Title size="small" role="heading">
              {write('lineupBuilder.export.invalidLineups')}
            </Title>
            <DefaultTag emphasizedTransparent label={String(ignored)} />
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
