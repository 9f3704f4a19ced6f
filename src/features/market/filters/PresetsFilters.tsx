import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { IconButton } from '@/kit/buttons/IconButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { SLOW_DOUBLE_TAP, useTapShield } from '@/kit/TapShield';
import { Body } from '@/kit/text/Body';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { deleteCurrentFilter, restoreFilters, updatePresetsData } from '@/store/market/presets';
import { selectCurrentFiltersModified, selectCurrentPresetName } from '@/store/market/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING, FILTERS_ROW_GAP } from '@/theme/sizes';

/** The preset that a list has applied, and what can be done with it. */
export const PresetsFilters = ({ forAuctions }: { forAuctions: boolean }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const write = useWrite();
  const raiseShield = useTapShield();
  const preset = useAppSelector((state) => selectCurrentPresetName(state, forAuctions));
  const isModified = useAppSelector((state) => selectCurrentFiltersModified(state, forAuctions));
  useEffect(() => dispatch(updatePresetsData()), [dispatch]);

  const restore = () => {
    // The button that deletes the preset takes the place of this one.
    raiseShield(SLOW_DOUBLE_TAP);
    dispatch(restoreFilters(forAuctions));
  };
  const noPreset = write(isModified ? 'market.newPreset' : 'market.noPresetSelected');
  return (
    <View>
      <ListSectionTitle label={write('market.presets')} />
      <View style={styles.column}>
        <View style={styles.row}>
          <View style={styles.name}>
            <PullDownButton
              fullWidth
              neutralOpaqueBackground
              label={(preset || noPreset) + (isModified ? '*' : '')}
              onPress={() => push('SelectPresetModal', { forAuctions })}
            />
          </View>
          {isModified ? (
            <IconButton filled neutral icon="Reset" of={preset} onPress={restore} />
          ) : (
            <IconButton
              filled
              neutral
              icon="Delete"
              of={preset}
              disabled={!preset}
              onPress={() => void dispatch(deleteCurrentFilter(forAuctions))}
            />
          )}
        </View>
        {/* An empty line keeps its height, so that nothing moves. */}
        <Body size="small" colorRef="onSurfaceVariant">
          {isModified ? write('market.presetModified') : ' '}
        </Body>
        <FilledButton
          secondary
          icon="Save"
          title={write('buttons.saveAs')}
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
