import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { navigate } from '@/platform/navigation';
import { selectIsLineupBuilderFootball } from '@/store/lineupBuilder/selectors';
import { selectDiscardedPlayers } from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { DiscardedPlayerCard } from './DiscardedPlayerCard';

/** The players whom the manager has discarded from the suggestions. */
export const DiscardedPlayers = () => {
  const translate = useTranslate();
  const write = useWrite();
  const goBack = useGoBack();
  const players = useAppSelector(selectDiscardedPlayers);
  const isFootball = useAppSelector(selectIsLineupBuilderFootball);
  const leave = () => goBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    backgroundColorRef: 'surfaceContainerHigh',
    onClose: leave,
  });
  const leaveFor = (route: 'DiscardPlayersHelp' | 'TakeBackDiscardedPlayers') => {
    leave();
    navigate(route);
  };
  const title = translate('lineupBuilder.suggestion.discardedPlayers', { count: players.length });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          title={upperFirst(title)}
          closeBottomSheet={closeBottomSheet}
          rightIconsNumber={2}
          rightIcons={
            <>
              <IconButton
                neutral
                icon="Help"
                label={write('buttons.help')}
                onPress={() => leaveFor('DiscardPlayersHelp')}
              />
              <IconButton
                neutral
                icon="GroupAdd"
                label={write('lineupBuilder.suggestion.takeBackAll')}
                onPress={() => leaveFor('TakeBackDiscardedPlayers')}
              />
            </>
          }
        />
      }
    >
      <SheetScrollView>
        <View style={styles.players}>
          {players.map((item) => (
            // A football lineup changes as a whole: there the manager is led back to it.
            <DiscardedPlayerCard key={item.card.TokenId} item={item} onTakenBack={isFootball ? leave : undefined} />
          ))}
        </View>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ players: { gap: SPACING.s, paddingVertical: SPACING.s } });
