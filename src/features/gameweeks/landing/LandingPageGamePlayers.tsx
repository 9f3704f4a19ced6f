import { StyleSheet, View } from 'react-native';
import { PlayerInGameItem } from '@/components/games/PlayerInGameItem';
import { MorePlayerAvatar } from '@/components/players/MorePlayerAvatar';
import { PlayerSkeleton } from '@/components/players/PlayerSkeleton';
import { useFrameDelayedValue } from '@/hooks/useFrameDelayedValue';
import { useT } from '@/hooks/useT';
import { Icon } from '@/kit/icons/Icon';
import { RequestResult } from '@/kit/lists/RequestResult';
import { Body } from '@/kit/text/Body';
import type { FeaturedGameRecord } from '@/records/games';
import { selectSortedFootballPlayersIdsByScore } from '@/store/games/selectors';
import { refetchLandingPage } from '@/store/gameweeks/landingPageOperations';
import { selectLandingPageIsLoading } from '@/store/gameweeks/landingPageSelectors';
import { selectAreLineupsMissing } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { getUserPlayerIdsInGame } from '@/utils/gamesTile';

export interface LandingPageGamePlayersProps {
  game: FeaturedGameRecord;
  isFutureGW: boolean;
}

const MAX_AVATAR_COUNT = 4;

/**
 * Skeletons that are rendered one frame late. When the app starts, the players usually arrive together with the landing
 * page, and rendering skeletons for a single frame would delay them.
 */
const PlayerSkeletons = () =>
  useFrameDelayedValue(true, false) &&
  Array.from({ length: MAX_AVATAR_COUNT }, (_, index) => <PlayerSkeleton key={index} />);

/** The user's highest-scoring players in a featured game. */
export const LandingPageGamePlayers = ({ game, isFutureGW }: LandingPageGamePlayersProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const playerIds = getUserPlayerIdsInGame(game, isFutureGW);
  const playerStatsIds = useAppSelector((state) =>
    selectSortedFootballPlayersIdsByScore(state, playerIds, game.gameId),
  );
  const isLoading = useAppSelector(selectLandingPageIsLoading);
  const areLineupsMissing = useAppSelector(selectAreLineupsMissing);
  // If there isn't room for all players, the last avatar is replaced by the number of remaining players.
  const shownStatsIds =
    playerStatsIds.length > MAX_AVATAR_COUNT ? playerStatsIds.slice(0, MAX_AVATAR_COUNT - 1) : playerStatsIds;
  // Fewer players leave room for touch targets that are wider than the avatars.
  const hasRoom = playerStatsIds.length < MAX_AVATAR_COUNT;
  const emptyState = (
    <>
      <View style={styles.stands}>
        <Icon name="Stands" width={56} colorRef="transparentInverseSurfaceLow" />
      </View>
      <Body size="small" colorRef="onSurfaceVariant" style={styles.none} {...singleLine}>
        {/* The user may own players in this game who aren't in a lineup, so don't say that there are none. */}
        {t(game.playersGalleryIds?.length ? 'gallery.overview.noPlayers' : 'gwCenter.landing.noGalleryPlayer')}
      </Body>
    </>
  );
  // The landing page contains only the players' ids, and their stats come from another request. Missing stats are an
  // error, unless the lineups have been loaded since and no longer contain these players.
  const hasListedPlayers = playerIds.length > 0;
  const isError = hasListedPlayers && (isFutureGW || areLineupsMissing);
  // Refetches the whole landing page, because its list of players may be outdated.
  const refetch = () => dispatch(refetchLandingPage());
  return (
    <View style={styles.row}>
      <RequestResult
        small
        request={{ isFetching: hasListedPlayers && isLoading, isError, refetch }}
        hasData={playerStatsIds.length > 0}
        loading={<PlayerSkeletons />}
        empty={emptyState}
      >
        <View style={[styles.players, hasRoom && styles.roomy]}>
          {shownStatsIds.map((id) => (
            <PlayerInGameItem
              key={id}
              small
              horizontalHitSlop={hasRoom ? SPACING.xs : SPACING.xxs / 2}
              playerStatsByGameId={id}
            />
          ))}
          {playerStatsIds.length > shownStatsIds.length && (
            <MorePlayerAvatar small nbrPlayers={playerStatsIds.length - shownStatsIds.length} />
          )}
        </View>
      </RequestResult>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.xxs, justifyContent: 'center' },
  // Aligns the number of remaining players with the avatars instead of centering it between avatars and scores.
  players: { alignItems: 'flex-start', flexDirection: 'row', gap: SPACING.xxs },
  roomy: { gap: 2 * SPACING.xs, paddingHorizontal: SPACING.xs },
  stands: { position: 'absolute' },
  none: { paddingHorizontal: SPACING.s },
});
