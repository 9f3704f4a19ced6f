import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { IconButton } from '@/kit/buttons/IconButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { SLOW_DOUBLE_TAP_MS, useTapShield } from '@/kit/TapShield';
import { Body } from '@/kit/text/Body';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { deleteCurrentFilter, resetFiltersToPreset, updatePresetsData } from '@/store/market/presets';
import { selectCurrentFiltersModified, selectCurrentPresetName } from '@/store/market/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING, FILTERS_ROW_GAP } from '@/theme/sizes';

/** The selected filter preset, with buttons to select, reset, delete and save presets. */
export const PresetsFilters = ({ forAuctions }: { forAuctions: boolean }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const t = useT();
  const blockNextTap = useTapShield();
  const presetName = useAppSelector((state) => selectCurrentPresetName(state, forAuctions));
  const isModified = useAppSelector((state) => selectCurrentFiltersModified(state, forAuctions));
  useEffect(() => dispatch(updatePresetsData()), [dispatch]);

  const resetToPreset = () => {
    // The delete button takes the place of the reset button. Block taps for a moment, so that a double tap doesn't
    // delete the preset.
    blockNextTap(SLOW_DOUBLE_TAP_MS);
    dispatch(resetFiltersToPreset(forAuctions));
  };
  const placeholder = t(isModified ? 'market.newPreset' : 'market.noPresetSelected');
  return (
    <View>
      <ListSectionTitle label={t('market.presets')} />
      <View style={styles.column}>
        <View style={styles.row}>
          <View style={styles.name}>
            <PullDownButton
              fullWidth
              neutralOpaqueBackground
              label={(presetName || placeholder) + (isModified ? '*' : '')}
              onPress={() => push('SelectPresetModal', { forAuctions })}
            />
          </View>
          {isModified ? (
            <IconButton filled neutral icon="Reset" of={presetName} onPress={resetToPreset} />
          ) : (
            <IconButton
              filled
              neutral
              icon="Delete"
              of={presetName}
              disabled={!presetName}
              onPress={() => void dispatch(deleteCurrentFilter(forAuctions))}
            />
          )}
        </View>
        {/* The line keeps its height while it is empty, so the layout doesn't shift. */}
        <Body size="small" colorRef="onSurfaceVariant">
          {isModified ? t('market.presetModified') : ' '}
        </Body>
        <FilledButton
          secondary
          icon="Save"
          title={t('buttons.saveAs')}
          disabled={!isModified}
          onPress={() => push('CreatePresetModal', { forAuctions })}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: FILTERS_ROW_GAP },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  name: { flex: 1 },
});
