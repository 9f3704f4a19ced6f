import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NextGameTile } from '@/components/games/NextGameTile';
import { Sports } from '@/constants/sports';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { TextButton } from '@/kit/buttons/TextButton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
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

const GAME_SKELETON_HEIGHT = 80;

/** A football player's next game, with a button that shows more games. */
export const NextGames = ({ routeId }: { routeId: string }) => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const isFootball = useAppSelector(
    (state) => selectPlayerInfo(state, playerId)?.player.Sport === Sports.VexaloFootball,
  );
  const nextGames = useAppSelector((state) => selectPlayerNextGames(state, routeId));
  const areGamesMissing = !nextGames;
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  const hasFailed = failedAttempt === attempt;
  useEffect(() => {
    if (!areGamesMissing || !isFootball) return;
    void dispatch(getPlayerNextGames({ routeId })).then((result) => {
      if (getPlayerNextGames.rejected.match(result) && !result.meta.condition) setFailedAttempt(attempt);
    });
  }, [attempt, dispatch, isFootball, areGamesMissing, routeId]);
  useRefreshWhenStale(() => dispatch(getPlayerNextGames({ routeId })), isFootball);
  if (!isFootball) return null;

  const nextGame = nextGames?.games?.[0];
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <ScreenSectionTitle withTopMargin={false} label={capitalize(translate('playerPage.overviewTab.nextGame'))} />
        {nextGame && (
          <View style={styles.button}>
            <TextButton
              primary
              small
              autoWidth
              title={t('playerPage.overviewTab.moreGames')}
              onPress={() => push('NextGamesModal', { playerRouteId: routeId })}
            />
          </View>
        )}
      </View>
      {nextGame && <NextGameTile game={getNextGameFromPlayerNextGame(nextGame)} />}
      {areGamesMissing && !hasFailed && <ContainerSkeleton height={GAME_SKELETON_HEIGHT} width={WIDTH_WITH_PADDING} />}
      {areGamesMissing && hasFailed && <RequestErrorMessage onRetry={() => setAttempt(attempt + 1)} />}
      {!areGamesMissing && !nextGame && (
        <ThemedView style={styles.empty}>
          <XSEmptyState text={t('emptyStates.noNextGame')} />
        </ThemedView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginBottom: GLOBAL_VERTICAL_SEPARATOR_SPACE, width: WIDTH_WITH_PADDING },
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', marginBottom: SPACING.m },
  button: { marginRight: -SPACING.m }, // aligns the button's text with the tile below
  empty: { alignItems: 'center', borderRadius: BORDER_RADIUS.large, overflow: 'hidden' },
});
