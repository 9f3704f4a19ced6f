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

/** Stands above a player's scores, also where there are none. Before he is known nothing can be chosen. */
export const VX5ScoreHeader = ({ routeId }: { routeId: string }) => {
  const isKnown = useAppSelector((state) => !!selectPlayerId(state, routeId));
  return (
    <View aria-hidden={!isKnown} style={[styles.header, !isKnown && styles.hidden]}>
      <VX5ScorePeriodPicker routeId={routeId} />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { marginHorizontal: MAIN_CONTAINER_PADDING, marginVertical: SPACING.l },
  hidden: { opacity: 0, pointerEvents: 'none' }, // what lies below keeps its place
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACING.s, rowGap: SPACING.m },
});
