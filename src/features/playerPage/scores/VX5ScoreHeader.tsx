import { StyleSheet, View } from 'react-native';
import { getVx5ScorePeriods } from '@/i18n/playerPageOptions';
import { SelectableChip } from '@/kit/buttons/SelectableChip';
import { updateVX5ScoresPeriod } from '@/store/playerPage/scores';
import { selectPlayerId, selectVX5GraphTimeFrameBox } from '@/store/playerPage/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

export const VX5ScorePeriodPicker = ({ routeId }: { routeId: string }) => {
  const dispatch = useAppDispatch();
  return (
    <View role="radiogroup" style={styles.chips}>
      {getVx5ScorePeriods().map(({ name, period }) => (
        <SelectableChip
          key={period}
          title={name.toUpperCase()}
          isSelectedSelector={(state) => selectVX5GraphTimeFrameBox(state, routeId) === period}
          onPress={() => void dispatch(updateVX5ScoresPeriod(routeId, period))}
        />
      ))}
    </View>
  );
};

/** Period picker above a player's scores, also shown if there are none. Hidden until the player is loaded. */
export const VX5ScoreHeader = ({ routeId }: { routeId: string }) => {
  const isPlayerLoaded = useAppSelector((state) => !!selectPlayerId(state, routeId));
  return (
    <View aria-hidden={!isPlayerLoaded} style={[styles.header, !isPlayerLoaded && styles.hidden]}>
      <VX5ScorePeriodPicker routeId={routeId} />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { marginHorizontal: MAIN_CONTAINER_PADDING, marginVertical: SPACING.l },
  hidden: { opacity: 0, pointerEvents: 'none' }, // keeps its space, so the layout doesn't shift
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACING.s, rowGap: SPACING.m },
});
