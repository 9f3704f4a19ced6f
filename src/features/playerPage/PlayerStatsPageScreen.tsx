import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { PageTabs } from '@/components/PageTabs';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { TAB_ITEM_HEIGHT } from '@/kit/lists/TabItem';
import type { ScreenProps } from '@/navigation/routeParameters';
import { areScreensRemounting } from '@/platform/navigation';
import { openPlayerPageFromCache } from '@/store/playerPage/operations';
import { removePlayerStatsPage } from '@/store/playerPage/playerStatsPageSlice';
import { selectPlayerId, selectPlayerStatsSport } from '@/store/playerPage/selectors';
import { useGetPlayerInfoQuery } from '@/store/players/playersApi';
import { removePriceGraph } from '@/store/priceGraph/priceGraphSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { playerPageTabs } from './playerPageTabs';
import { SelectedPlayerHeader } from './SelectedPlayerHeader';

type PlayerStatsPageScreenProps = ScreenProps<'SelectedPlayer'> & { route: { key: string } };

/** A player's page. Its state is stored by route key, because several pages can be open for the same player. */
export const PlayerStatsPageScreen = ({ route }: PlayerStatsPageScreenProps) => {
  const { key: routeId, params } = route;
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    dispatch(openPlayerPageFromCache({ playerId: params.id, routeId }));
  }, [dispatch, params.id, routeId]);
  const { isFetching, refetch } = useGetPlayerInfoQuery({ playerId: params.id, routeId });
  const isPlayerLoaded = useAppSelector((state) => !!selectPlayerId(state, routeId));
  // Remove the page's state only when it unmounts. Otherwise, the content would disappear while the page slides out.
  // The state is kept if all screens are only remounted.
  useEffect(
    () => () => {
      if (areScreensRemounting()) return;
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
        {isPlayerLoaded || isFetching ? (
          <PageTabs
            key={sport} // resets the tabs if the sport changes
            bar={{ takeAllScreen: false }}
            tabs={playerPageTabs
              .filter(({ sports }) => sports.includes(sport))
              .map(({ title, screen }) => ({
                title,
                render: () => {
                  const TabContent = screen();
                  return <TabContent routeId={routeId} />;
                },
              }))}
          />
        ) : (
          <RequestErrorMessage onRetry={() => void refetch()} />
        )}
      </ListContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({
  pages: { marginTop: TAB_ITEM_HEIGHT, overflow: 'hidden' },
});
