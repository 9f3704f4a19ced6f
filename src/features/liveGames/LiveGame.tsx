import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useLayoutEffect, useRef, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { GameNotificationsButton } from '@/components/notifications/GameNotificationsButton';
import { LoadingStates } from '@/constants/filters';
import { GAME_LIVE_STATUSES } from '@/constants/games';
import { GAMES_DETAILS_AUTO_REFRESH_COOLDOWN, GAMES_DETAILS_PULL_TO_REFRESH_COOLDOWN } from '@/constants/liveGames';
import { Sports } from '@/constants/sports';
import { useFresh } from '@/hooks/useFresh';
import { useWrite } from '@/hooks/useWrite';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { ErrorText } from '@/kit/text/ErrorText';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectGameRow } from '@/store/games/standing';
import { updateGame } from '@/store/liveGames/operations';
import { selectLiveGame, selectLiveGameName, selectLiveGamePage } from '@/store/liveGames/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { LiveBaseballGame } from './baseball/LiveBaseballGame';
import { LiveBasketBallGame } from './basketball/LiveBasketBallGame';
import { LiveFootballGame } from './football/LiveFootballGame';
import { SummarySkeleton } from './football/SummarySkeleton';
import { useIsRealTime } from './useLiveChannel';

const VIEWS: Partial<Record<Sports, ComponentType<{ gameId: string; onRefresh: () => Promise<void> }>>> = {
  [Sports.VexaloFootball]: LiveFootballGame,
  [Sports.VexaloBasketball]: LiveBasketBallGame,
  [Sports.VexaloBaseball]: LiveBaseballGame,
};

/** A link from outside may hold an escape that means nothing. */
const decode = (id: string) => {
  try {
    return decodeURIComponent(id);
  } catch {
    return id;
  }
};

/** One game, kept current for as long as it is looked at. Without a sport it is one of football. */
export const LiveGame = ({ route }: ScreenProps<'Game'>) => {
  const { gameId: idInRoute, sport = Sports.VexaloFootball } = route.params;
  const gameId = decode(idInRoute);
  const write = useWrite();
  const dispatch = useAppDispatch();
  const game = useAppSelector((state) => selectLiveGame(state, gameId, sport));
  const page = useAppSelector((state) => selectLiveGamePage(state, gameId));
  const hasFailed = page?.loadingState === LoadingStates.Rejected;
  const isFootball = sport === Sports.VexaloFootball;
  // A link from outside may name any word as its sport: "constructor", too.
  const GameView = Object.hasOwn(VIEWS, sport) ? VIEWS[sport] : undefined;

  const asked = useRef('');
  const update = async () => {
    const isRefresh = asked.current === gameId;
    asked.current = gameId;
    // One that the server doesn't know is asked for once a visit.
    if (!isRefresh || game || !page?.isUnknown) await dispatch(updateGame(gameId, sport, isRefresh));
  };
  // The plays of a basketball game come by themselves. It is asked for often while they don't: before its start, on a
  // broken connection, and once they have ended it, for its last figures.
  const status = useAppSelector((state) => selectGameRow(state, gameId)?.Status);
  const isFollowed = useIsRealTime() && !!status && GAME_LIVE_STATUSES.includes(status);
  const isSettled = sport === Sports.VexaloBasketball && (isFollowed || game?.hasEnded);
  const interval = GAMES_DETAILS_AUTO_REFRESH_COOLDOWN * (isSettled ? 10 : 1);
  // On a bad line the next try comes sooner.
  useFresh(update, hasFailed ? GAMES_DETAILS_PULL_TO_REFRESH_COOLDOWN : interval, {
    when: !!gameId,
    reason: `${sport} ${gameId}`,
  });

  const navigation = useNavigation<NavigationProp<ParamListBase, string, undefined, never, StackNavigationOptions>>();
  const title = useAppSelector((state) => selectLiveGameName(state, gameId, sport));
  const hasOwnHeader = !!game && isFootball;
  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerTitleAlign: 'center',
      headerShown: !hasOwnHeader,
      headerRight: () => isFootball && <GameNotificationsButton white gameId={gameId} matchName={title} />,
    });
  }, [navigation, title, hasOwnHeader, isFootball, gameId]);

  const getPlaceholder = () => {
    if (!GameView || page?.isUnknown) return <ErrorText text={write('games.noGameFound')} />;
    return hasFailed ? <RequestFailure onRetry={() => void update()} /> : <SummarySkeleton />;
  };
  return (
    <>
      <CustomStatusbar />
      {game && GameView ? (
        <GameView key={gameId} gameId={gameId} onRefresh={update} />
      ) : (
        <View style={styles.placeholder}>{getPlaceholder()}</View>
      )}
    </>
  );
};

const styles = StyleSheet.create({ placeholder: { alignItems: 'center', flex: 1, justifyContent: 'center' } });
