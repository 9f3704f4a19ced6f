import { createSelector } from '@reduxjs/toolkit';
import { StyleSheet, View } from 'react-native';
import { NextGameTile } from '@/components/games/NextGameTile';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectPlayerNextGames } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { selectTeamNextGames } from '@/store/teams/selectors';
import { MAIN_CONTAINER_PADDING, SPACING, BOTTOM_SHEET_MAX_HEIGHT } from '@/theme/sizes';
import { getNextGameFromPlayerNextGame } from '@/utils/getNextGameFromPlayerNextGame';

const SNAP_POINTS = [400, BOTTOM_SHEET_MAX_HEIGHT];

const selectPlayerNextGameTiles = createSelector(
  [selectPlayerNextGames],
  (nextGames) => nextGames?.games?.map(getNextGameFromPlayerNextGame) ?? [],
);

/** Upcoming games of the player or team whose page is open. */
export const NextGamesModal = ({ route }: ScreenProps<'NextGamesModal'>) => {
  const t = useT();
  const { playerRouteId, teamId = '' } = route.params;
  const nextGames = useAppSelector((state) =>
    playerRouteId ? selectPlayerNextGameTiles(state, playerRouteId) : selectTeamNextGames(state, teamId),
  );
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    customSnapPoints: SNAP_POINTS,
    initialSnapIndex: 1,
    enableDynamicSizing: false,
    noHandle: true,
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={t('playerPage.overviewTab.nextGames')}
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
