import { StyleSheet, View } from 'react-native';
import { PlayerInGameItem } from '@/components/games/PlayerInGameItem';
import { MorePlayerAvatar } from '@/components/players/MorePlayerAvatar';
import { PlayerSkeleton } from '@/components/players/PlayerSkeleton';
import { useFrameLater } from '@/hooks/useFrameLater';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { Answer } from '@/kit/lists/Answer';
import { Body } from '@/kit/text/Body';
import type { FeaturedGameRecord } from '@/records/games';
import { selectSortedFootballPlayersIdsByScore } from '@/store/games/selectors';
import { askLandingPageAnew } from '@/store/gameweeks/landingPageOperations';
import { selectLandingPageIsLoading } from '@/store/gameweeks/landingPageSelectors';
import { selectAreLineupsMissing } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { getPlayersOfGame } from '@/utils/gamesTile';

export interface LandingPageGamePlayersProps {
  game: FeaturedGameRecord;
  /** Of a gameweek that has not begun. */
  isFutureGW: boolean;
}

const PLACES = 4;

/** At the start the players mostly come with the page itself: drawn for a frame alone, skeletons would hold up both. */
const Skeletons = () =>
  useFrameLater(true, false) && Array.from({ length: PLACES }, (_, place) => <PlayerSkeleton key={place} />);

/** The manager's best players in a game of the games tile. */
export const LandingPageGamePlayers = ({ game, isFutureGW }: LandingPageGamePlayersProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const playerIds = getPlayersOfGame(game, isFutureGW);
  const ids = useAppSelector((state) => selectSortedFootballPlayersIdsByScore(state, playerIds, game.gameId));
  const isLoading = useAppSelector(selectLandingPageIsLoading);
  const areLineupsMissing = useAppSelector(selectAreLineupsMissing);
  // A single one more gets the last place himself.
  const shown = ids.length > PLACES ? ids.slice(0, PLACES - 1) : ids;
  // A finger needs more than a picture's width. Where all places are taken there is less.
  const isRoomy = ids.length < PLACES;
  const none = (
    <>
      <View style={styles.stands}>
        <Icon name="Stands" width={56} colorRef="transparentInverseSurfaceLow" />
      </View>
      <Body size="small" colorRef="onSurfaceVariant" style={styles.none} {...singleLine}>
        {/* He may own some whom he hasn't lined up. */}
        {write(game.playersGalleryIds?.length ? 'gallery.overview.noPlayers' : 'gwCenter.landing.noGalleryPlayer')}
      </Body>
    </>
  );
  // The page names the players; how they do comes with another answer. Lineups that have come without them know better.
  const isNamed = playerIds.length > 0;
  const isError = isNamed && (isFutureGW || areLineupsMissing);
  // The page too may be what is out of date.
  const refetch = () => dispatch(askLandingPageAnew());
  return (
    <View style={styles.row}>
      <Answer
        small
        to={{ isFetching: isNamed && isLoading, isError, refetch }}
        isThere={ids.length > 0}
        waiting={<Skeletons />}
        none={none}
      >
        <View style={[styles.players, isRoomy && styles.roomy]}>
          {shown.map((id) => (
            <PlayerInGameItem key={id} small room={isRoomy ? SPACING.xs : SPACING.xxs / 2} playerStatsByGameId={id} />
          ))}
          {ids.length > shown.length && <MorePlayerAvatar small nbrPlayers={ids.length - shown.length} />}
        </View>
      </Answer>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.xxs, justifyContent: 'center' },
  // The number of the others stands beside the pictures, not between them and the scores.
  players: { alignItems: 'flex-start', flexDirection: 'row', gap: SPACING.xxs },
  roomy: { gap: 2 * SPACING.xs, paddingHorizontal: SPACING.xs },
  stands: { position: 'absolute' },
  none: { paddingHorizontal: SPACING.s },
});
