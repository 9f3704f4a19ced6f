import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Sports } from '@/constants/sports';
import { PAST_GAME_TILE_HEIGHT } from '@/features/teams/teamPageSizes';
import { useFreshPage } from '@/hooks/useFresh';
import { useWrite } from '@/hooks/useWrite';
import { listStyles } from '@/kit/lists/listStyles';
import { LongList } from '@/kit/lists/LongList';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getTeamPastGames } from '@/store/teams/operations';
import {
  selectTeamInfo,
  selectTeamNeedsPastGames,
  selectTeamPastGames,
  selectTeamPastGamesFailed,
  selectTeamPastGamesHasNext,
  selectTeamPastGamesLoading,
} from '@/store/teams/selectors';
import { SPACING } from '@/theme/sizes';
import { PastGameTile } from './PastGameTile';
import { TeamGamesHeader } from './TeamGamesHeader';

const Gap = () => <View style={styles.gap} />;
const pastGamesSkeleton = <SkeletonColumn count={5} height={PAST_GAME_TILE_HEIGHT} />;

/** What a team plays next and what it has played, the latest first. */
export const TeamGames = ({ teamId, sport }: { teamId: string; sport: Sports }) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => !!selectTeamInfo(state, teamId));
  const games = useAppSelector((state) => selectTeamPastGames(state, teamId));
  const isLoading = useAppSelector((state) => selectTeamPastGamesLoading(state, teamId));
  const hasFailed = useAppSelector((state) => selectTeamPastGamesFailed(state, teamId));
  const hasNext = useAppSelector((state) => selectTeamPastGamesHasNext(state, teamId));
  const needsGames = useAppSelector((state) => selectTeamNeedsPastGames(state, teamId));
  const isFocused = useIsFocused();
  const load = () => void dispatch(getTeamPastGames({ teamId }));
  useEffect(() => {
    if (needsGames && isFocused) void dispatch(getTeamPastGames({ teamId }));
  }, [dispatch, isFocused, needsGames, teamId]);
  useFreshPage(() => (games.length ? dispatch(getTeamPastGames({ teamId, quietly: true })) : undefined));

  const getState = () => {
    if (isLoading || !isKnown) return pastGamesSkeleton;
    if (hasFailed) return <RequestFailure onRetry={load} />;
    return games.length ? null : <SmallEmptyState icon="whistle" text={write('games.noGameFound')} />;
  };
  return (
    <LongList
      data={games}
      keyExtractor={({ game }) => game.GameId}
      renderItem={({ item }) => <PastGameTile game={item} sport={sport} />}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={<TeamGamesHeader teamId={teamId} />}
      ListFooterComponent={getState()}
      ListFooterComponentStyle={styles.footer}
      onEndReached={() => hasNext && !hasFailed && load()}
      onEndReachedThreshold={0.5}
      contentContainerStyle={listStyles.horizontalPadding}
    />
  );
};

const styles = StyleSheet.create({ gap: { height: SPACING.m }, footer: { paddingVertical: SPACING.m } });
