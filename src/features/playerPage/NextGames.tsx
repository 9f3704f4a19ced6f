import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NextGameTile } from '@/components/games/NextGameTile';
import { Sports } from '@/constants/sports';
import { useFreshPage } from '@/hooks/useFresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { TextButton } from '@/kit/buttons/TextButton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import { getPlayerNextGames } from '@/store/playerPage/operations';
import { selectPlayerId, selectPlayerNextGames } from '@/store/playerPage/selectors';
import { selectPlayerInfo } from '@/store/players/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GLOBAL_VERTICAL_SEPARATOR_SPACE, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getNextGameFromPlayerNextGame } from '@/utils/getNextGameFromPlayerNextGame';
import { capitalize } from '@/utils/texts';

const GAME_HEIGHT = 80;

/** When a football player plays next, and against whom. */
export const NextGames = ({ routeId }: { routeId: string }) => {
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const isFootball = useAppSelector(
    (state) => selectPlayerInfo(state, playerId)?.player.Sport === Sports.VexaloFootball,
  );
  const nextGames = useAppSelector((state) => selectPlayerNextGames(state, routeId));
  const isUnknown = !nextGames;
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  const hasFailed = failedAttempt === attempt;
  useEffect(() => {
    if (!isUnknown || !isFootball) return;
    void dispatch(getPlayerNextGames({ routeId })).then((answer) => {
      if (getPlayerNextGames.rejected.match(answer) && !answer.meta.condition) setFailedAttempt(attempt);
    });
  }, [attempt, dispatch, isFootball, isUnknown, routeId]);
  useFreshPage(() => dispatch(getPlayerNextGames({ routeId })), isFootball);
  if (!isFootball) return null;

  const next = nextGames?.games?.[0];
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <ScreenSectionTitle withTopMargin={false} label={capitalize(translate('playerPage.overviewTab.nextGame'))} />
        {next && (
          <View style={styles.button}>
            <TextButton
              primary
              small
              autoWidth
              title={write('playerPage.overviewTab.moreGames')}
              onPress={() => push('NextGamesModal', { playerRouteId: routeId })}
            />
          </View>
        )}
      </View>
      {next && <NextGameTile game={getNextGameFromPlayerNextGame(next)} />}
      {isUnknown && !hasFailed && <ContainerSkeleton height={GAME_HEIGHT} width={WIDTH_WITH_PADDING} />}
      {isUnknown && hasFailed && <RequestFailure onRetry={() => setAttempt(attempt + 1)} />}
      {!isUnknown && !next && (
        <ThemedView style={styles.empty}>
          <XSEmptyState text={write('emptyStates.noNextGame')} />
        </ThemedView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginBottom: GLOBAL_VERTICAL_SEPARATOR_SPACE, width: WIDTH_WITH_PADDING },
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', marginBottom: SPACING.m },
  button: { marginRight: -SPACING.m }, // its text ends where the tile does
  empty: { alignItems: 'center', borderRadius: BORDER_RADIUS.large, overflow: 'hidden' },
});
