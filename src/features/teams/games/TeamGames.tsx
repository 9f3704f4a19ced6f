import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Sports } from '@/constants/sports';
import { PAST_GAME_TILE_HEIGHT } from '@/features/teams/teamPageSizes';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useT } from '@/hooks/useT';
import { listStyles } from '@/kit/lists/listStyles';
import { LongList } from '@/kit/lists/LongList';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getTeamPastGames } from '@/store/teams/operations';
import {
  selectTeamInfo,
  selectShouldFetchPastGames,
  selectTeamPastGames,
  selectHasPastGamesRequestFailed,
  selectTeamPastGamesHasNext,
  selectTeamPastGamesLoading,
} from '@/store/teams/selectors';
import { SPACING } from '@/theme/sizes';
import { PastGameTile } from './PastGameTile';
import { TeamGamesHeader } from './TeamGamesHeader';

const GameSeparator = () => <View style={styles.gap} />;
const pastGamesSkeleton = <SkeletonColumn count={5} height={PAST_GAME_TILE_HEIGHT} gap={SPACING.m} />;

/** Tab with a team's upcoming games and its past games, latest first. */
export const TeamGames = ({ teamId, sport }: { teamId: string; sport: Sports }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const hasTeamInfo = useAppSelector((state) => !!selectTeamInfo(state, teamId));
  const pastGames = useAppSelector((state) => selectTeamPastGames(state, teamId));
  const isLoading = useAppSelector((state) => selectTeamPastGamesLoading(state, teamId));
  const hasFailed = useAppSelector((state) => selectHasPastGamesRequestFailed(state, teamId));
  const hasNext = useAppSelector((state) => selectTeamPastGamesHasNext(state, teamId));
  const shouldLoadPastGames = useAppSelector((state) => selectShouldFetchPastGames(state, teamId));
  const isFocused = useIsFocused();
  const loadPastGames = () => void dispatch(getTeamPastGames({ teamId }));
  useEffect(() => {
    if (shouldLoadPastGames && isFocused) void dispatch(getTeamPastGames({ teamId }));
  }, [dispatch, isFocused, shouldLoadPastGames, teamId]);
  useRefreshWhenStale(() => (pastGames.length ? dispatch(getTeamPastGames({ teamId, silent: true })) : undefined));

  const getState = () => {
    if (isLoading || !hasTeamInfo) return pastGamesSkeleton;
    if (hasFailed) return <RequestErrorMessage onRetry={loadPastGames} />;
    return pastGames.length ? null : <SmallEmptyState icon="whistle" text={t('games.noGameFound')} />;
  };
  return (
    <LongList
      data={pastGames}
      keyExtractor={({ game }) => game.GameId}
      renderItem={({ item }) => <PastGameTile game={item} sport={sport} />}
      ItemSeparatorComponent={GameSeparator}
      ListHeaderComponent={<TeamGamesHeader teamId={teamId} />}
      ListFooterComponent={getState()}
      ListFooterComponentStyle={styles.footer}
      onEndReached={() => hasNext && !hasFailed && loadPastGames()}
      onEndReachedThreshold={0.5}
      contentContainerStyle={listStyles.horizontalPadding}
    />
  );
};

const styles = StyleSheet.create({ gap: { height: SPACING.m }, footer: { paddingVertical: SPACING.m } });
