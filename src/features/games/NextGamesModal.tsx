import { StyleSheet, View } from 'react-native';
import { NextGameTile } from '@/components/games/NextGameTile';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectPlayerNextGames } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { BOTTOM_SHEET_MAX_HEIGHT } from '@/theme/sheetSizes';
import { getNextGameFromPlayerNextGame } from '@/utils/getNextGameFromPlayerNextGame';
import { upperFirst } from '@/utils/upperFirst';

const HEIGHTS = [400, BOTTOM_SHEET_MAX_HEIGHT];

/** All games that the player of an open page has before him. */
export const NextGamesModal = ({ route }: ScreenProps<'NextGamesModal'>) => {
  const translate = useTranslate();
  const goBack = useGoBack();
  const nextGames = useAppSelector((state) => selectPlayerNextGames(state, route.params.playerRouteId ?? ''));
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    customSnapPoints: HEIGHTS,
    initialSnapIndex: 1,
    enableDynamicSizing: false,
    noHandle: true,
    onClose: () => goBack('NextGamesModal'),
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={upperFirst(translate('playerPage.overviewTab.nextGames'))}
          closeBottomSheet={closeBottomSheet}
        />
      }
    >
      <SheetScrollView>
        <View style={styles.games}>
          {nextGames?.games?.map((row) => (
            <NextGameTile key={row.game.GameId} game={getNextGameFromPlayerNextGame(row)} />
          ))}
        </View>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  games: { gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
});
