import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { PageTabs } from '@/components/PageTabs';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { TAB_ITEM_HEIGHT } from '@/kit/lists/TabItem';
import type { ScreenProps } from '@/navigation/routeParameters';
import { areScreensBeginningAnew } from '@/platform/navigation';
import { openPageEarly } from '@/store/playerPage/operations';
import { removePlayerStatsPage } from '@/store/playerPage/playerStatsPageSlice';
import { selectPlayerId, selectPlayerStatsSport } from '@/store/playerPage/selectors';
import { useGetPlayerInfoQuery } from '@/store/players/playersApi';
import { removePriceGraph } from '@/store/priceGraph/priceGraphSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { playerPages } from './playerPages';
import { SelectedPlayerHeader } from './SelectedPlayerHeader';

type PlayerStatsPageScreenProps = ScreenProps<'SelectedPlayer'> & { route: { key: string } };

/** A player's page. All that is chosen on it hangs on the key of its route: one player can have several pages open. */
export const PlayerStatsPageScreen = ({ route }: PlayerStatsPageScreenProps) => {
  const { key: routeId, params } = route;
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    dispatch(openPageEarly({ playerId: params.id, routeId }));
  }, [dispatch, params.id, routeId]);
  const { isFetching, refetch } = useGetPlayerInfoQuery({ playerId: params.id, routeId });
  const isKnown = useAppSelector((state) => !!selectPlayerId(state, routeId));
  // When it has slid away: before, it would be seen to lose its content.
  useEffect(
    () => () => {
      if (areScreensBeginningAnew()) return;
      dispatch(removePlayerStatsPage(routeId));
      dispatch(removePriceGraph(routeId));
    },
    [dispatch, routeId],
  );

  const sport = useAppSelector((state) => selectPlayerStatsSport(state, routeId));
  return (
    <MainContainer>
      <CustomStatusbar />
      <SelectedPlayerHeader routeId={routeId} />
      <ListContainer style={styles.pages}>
        {isKnown || isFetching ? (
          <PageTabs
            key={sport} // another sport begins with its first page
            bar={{ takeAllScreen: false }}
            tabs={playerPages
              .filter(({ sports }) => sports.includes(sport))
              .map(({ title, screen }) => ({
                title,
                render: () => {
                  const Page = screen();
                  return <Page routeId={routeId} />;
                },
              }))}
          />
        ) : (
          <RequestFailure onRetry={() => void refetch()} />
        )}
      </ListContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({
  pages: { marginTop: TAB_ITEM_HEIGHT, overflow: 'hidden' },
});
