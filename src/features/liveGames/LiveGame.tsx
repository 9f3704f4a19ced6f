import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useLayoutEffect, useRef, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { GameNotificationsButton } from '@/components/notifications/GameNotificationsButton';
import { LoadingStates } from '@/constants/filters';
import { GAME_LIVE_STATUSES } from '@/constants/games';
import { GAMES_DETAILS_AUTO_REFRESH_COOLDOWN, GAMES_DETAILS_PULL_TO_REFRESH_COOLDOWN } from '@/constants/liveGames';
import { Sports } from '@/constants/sports';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { useT } from '@/hooks/useT';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { ErrorText } from '@/kit/text/ErrorText';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectGameRow } from '@/store/games/gameProgress';
import { updateGame } from '@/store/liveGames/operations';
import { selectLiveGame, selectLiveGameName, selectLiveGamePage } from '@/store/liveGames/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { LiveBaseballGame } from './baseball/LiveBaseballGame';
import { LiveBasketBallGame } from './basketball/LiveBasketBallGame';
import { LiveFootballGame } from './football/LiveFootballGame';
import { SummarySkeleton } from './football/SummarySkeleton';
import { useHasLiveConnection } from './useLiveChannel';

const GAME_VIEWS: Partial<Record<Sports, ComponentType<{ gameId: string; onRefresh: () => Promise<void> }>>> = {
  [Sports.VexaloFootball]: LiveFootballGame,
  [Sports.VexaloBasketball]: LiveBasketBallGame,
  [Sports.VexaloBaseball]: LiveBaseballGame,
};

/** Decodes a game id. Ids with invalid escape sequences, which external links may contain, are returned unchanged. */
const decodeGameId = (id: string) => {
  try {
    return decodeURIComponent(id);
  } catch {
    return id;
  }
};

/** Shows a single game, and refetches it regularly while the page is visible. */
export const LiveGame = ({ route }: ScreenProps<'Game'>) => {
  const { gameId: encodedId, sport = Sports.VexaloFootball } = route.params;
  const gameId = decodeGameId(encodedId);
  const t = useT();
  const dispatch = useAppDispatch();
  const game = useAppSelector((state) => selectLiveGame(state, gameId, sport));
  const pageState = useAppSelector((state) => selectLiveGamePage(state, gameId));
  const hasFailed = pageState?.loadingState === LoadingStates.Rejected;
  const isFootball = sport === Sports.VexaloFootball;
  // `hasOwn` is needed because external links may contain any text as the sport, even "constructor".
  const GameView = Object.hasOwn(GAME_VIEWS, sport) ? GAME_VIEWS[sport] : undefined;

  const requestedGameIdRef = useRef('');
  const loadGame = async () => {
    const isRefresh = requestedGameIdRef.current === gameId;
    requestedGameIdRef.current = gameId;
    // A game that the server doesn't know is requested only once per visit.
    if (!isRefresh || game || !pageState?.isUnknown) await dispatch(updateGame(gameId, sport, isRefresh));
  };
  // Basketball plays arrive in real time, so the game is refetched ten times less often. The normal interval applies
  // before the game starts, while the connection is down, and after the last play until the final stats arrive.
  const status = useAppSelector((state) => selectGameRow(state, gameId)?.Status);
  const isFollowed = useHasLiveConnection() && !!status && GAME_LIVE_STATUSES.includes(status);
  const isUpToDate = sport === Sports.VexaloBasketball && (isFollowed || game?.hasEnded);
  const refreshIntervalMs = GAMES_DETAILS_AUTO_REFRESH_COOLDOWN * (isUpToDate ? 10 : 1);
  // Retries sooner after a failure.
  useAutoRefresh(loadGame, hasFailed ? GAMES_DETAILS_PULL_TO_REFRESH_COOLDOWN : refreshIntervalMs, {
    enabled: !!gameId,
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

  const renderPlaceholder = () => {
    if (!GameView || pageState?.isUnknown) return <ErrorText text={t('games.noGameFound')} />;
    return hasFailed ? <RequestErrorMessage onRetry={() => void loadGame()} /> : <SummarySkeleton />;
  };
  return (
    <>
      <CustomStatusbar />
      {game && GameView ? (
        <GameView key={gameId} gameId={gameId} onRefresh={loadGame} />
      ) : (
        <View style={styles.placeholder}>{renderPlaceholder()}</View>
      )}
    </>
  );
};

const styles = StyleSheet.create({ placeholder: { alignItems: 'center', flex: 1, justifyContent: 'center' } });
