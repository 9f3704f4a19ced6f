import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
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

/** Bottom sheet with the players that the user has excluded from suggestions. */
export const DiscardedPlayers = () => {
  const translate = useTranslate();
  const t = useT();
  const goBack = useGoBack();
  const discardedPlayers = useAppSelector(selectDiscardedPlayers);
  const isFootball = useAppSelector(selectIsLineupBuilderFootball);
  const close = () => goBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    onClose: close,
  });
  const replaceWithModal = (route: 'DiscardPlayersHelp' | 'TakeBackDiscardedPlayers') => {
    close();
    navigate(route);
  };
  const title = translate('lineupBuilder.suggestion.discardedPlayers', { count: discardedPlayers.length });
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
                label={t('buttons.help')}
                onPress={() => replaceWithModal('DiscardPlayersHelp')}
              />
              <IconButton
                neutral
                icon="GroupAdd"
                label={t('lineupBuilder.suggestion.takeBackAll')}
                onPress={() => replaceWithModal('TakeBackDiscardedPlayers')}
              />
            </>
          }
        />
      }
    >
      <SheetScrollView>
        <View style={styles.players}>
          {discardedPlayers.map((item) => (
            // In football, the bottom sheet closes to reveal the new lineup.
            <DiscardedPlayerCard key={item.card.TokenId} item={item} onTakeBack={isFootball ? close : undefined} />
          ))}
        </View>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ players: { gap: SPACING.s, paddingVertical: SPACING.s } });
