import { StyleSheet, View } from 'react-native';
import { PlayerInGameItem } from '@/components/games/PlayerInGameItem';
import { MorePlayerAvatar } from '@/components/players/MorePlayerAvatar';
import { PlayerSkeleton } from '@/components/players/PlayerSkeleton';
import { useFrameLater } from '@/hooks/useFrameLater';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import type { FeaturedGameRecord } from '@/records/games';
import { selectSortedFootballPlayersIdsByScore } from '@/store/games/selectors';
import { selectLandingPageIsLoading } from '@/store/gameweeks/landingPageSelectors';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/scales';
import { getPlayersOfGame } from '@/utils/gamesTile';
import { upperFirst } from '@/utils/upperFirst';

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
  const translate = useTranslate();
  const playerIds = getPlayersOfGame(game, isFutureGW);
  const ids = useAppSelector((state) => selectSortedFootballPlayersIdsByScore(state, playerIds, game.gameId));
  const isLoading = useAppSelector(selectLandingPageIsLoading);
  // A single one more gets the last place himself.
  const shown = ids.length > PLACES ? ids.slice(0, PLACES - 1) : ids;
  if (playerIds.length && !ids.length && isLoading)
    return (
      <View style={styles.row}>
        <Skeletons />
      </View>
    );
  if (!ids.length)
    return (
      <View style={styles.row}>
        <View style={styles.stands}>
          <Icon name="Stands" width={56} colorRef="transparentInverseSurfaceLow" />
        </View>
        <Body size="small" colorRef="onSurfaceVariant" {...singleLine}>
          {upperFirst(translate('gwCenter.landing.noGalleryPlayer'))}
        </Body>
      </View>
    );
  return (
    <View style={styles.row}>
      <View style={styles.players}>
        {shown.map((id) => (
          <PlayerInGameItem key={id} small playerStatsByGameId={id} />
        ))}
        {ids.length > shown.length && <MorePlayerAvatar small nbrPlayers={ids.length - shown.length} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.xxs, justifyContent: 'center' },
  // The number of the others stands beside the pictures, not between them and the scores.
  players: { alignItems: 'flex-start', flexDirection: 'row', gap: SPACING.xxs },
  stands: { position: 'absolute' },
});
