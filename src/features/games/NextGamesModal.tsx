import { createSelector } from '@reduxjs/toolkit';
import { StyleSheet, View } from 'react-native';
import { NextGameTile } from '@/components/games/NextGameTile';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectPlayerNextGames } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { selectTeamNextGames } from '@/store/teams/selectors';
import { MAIN_CONTAINER_PADDING, SPACING, BOTTOM_SHEET_MAX_HEIGHT } from '@/theme/sizes';
import { getNextGameFromPlayerNextGame } from '@/utils/getNextGameFromPlayerNextGame';

const HEIGHTS = [400, BOTTOM_SHEET_MAX_HEIGHT];

const selectNextGames = createSelector(
  [selectPlayerNextGames],
  (nextGames) => nextGames?.games?.map(getNextGameFromPlayerNextGame) ?? [],
);

/** All games that the player or the team of an open page has ahead. */
export const NextGamesModal = ({ route }: ScreenProps<'NextGamesModal'>) => {
  const write = useWrite();
  const { playerRouteId, teamId = '' } = route.params;
  const nextGames = useAppSelector((state) =>
    playerRouteId ? selectNextGames(state, playerRouteId) : selectTeamNextGames(state, teamId),
  );
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    customSnapPoints: HEIGHTS,
    initialSnapIndex: 1,
    enableDynamicSizing: false,
    noHandle: true,
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={write('playerPage.overviewTab.nextGames')}
          closeBottomSheet={closeBottomSheet}
        />
      }
    >
      <SheetScrollView>
        <View style={styles.games}>
          {nextGames.map((game) => (
            <NextGameTile key={game.game.GameId} game={game} />
          ))}
        </View>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  games: { gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
});
