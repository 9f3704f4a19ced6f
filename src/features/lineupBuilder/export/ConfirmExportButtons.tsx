import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { SheetButtons } from '@/kit/sheets/SheetButtons';
import { exportLineups } from '@/store/lineupBuilder/exportLineups';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

/** Whether to export the lineups that are valid. */
export const ConfirmExportButtons = ({ close }: { close: () => void }) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  return (
    <SheetButtons>
      <View style={styles.button}>
        <FilledButton secondary title={upperFirst(translate('buttons.cancel'))} onPress={close} />
      </View>
      <View style={styles.button}>
        <FilledButton
          primary
          title={upperFirst(translate('lineupBuilder.export.exportAnyway'))}
          onPress={() => void dispatch(exportLineups({ force: true }))}
        />
      </View>
    </SheetButtons>
  );
};

const styles = StyleSheet.create({ button: { flex: 1 } });
