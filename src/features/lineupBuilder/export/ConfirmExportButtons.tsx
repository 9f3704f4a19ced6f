import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { SheetButtons } from '@/kit/sheets/SheetButtons';
import { exportLineups } from '@/store/lineupBuilder/exportLineups';
import { useAppDispatch } from '@/store/store';

/** Whether to export the lineups that are valid. */
export const ConfirmExportButtons = ({ close }: { close: () => void }) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <SheetButtons>
      <View style={styles.button}>
        <FilledButton secondary title={write('buttons.cancel')} onPress={close} />
      </View>
      <View style={styles.button}>
        <FilledButton
          primary
          title={write('lineupBuilder.export.exportAnyway')}
          onPress={() => void dispatch(exportLineups({ force: true }))}
        />
      </View>
    </SheetButtons>
  );
};

const styles = StyleSheet.create({ button: { flex: 1 } });
