import { StyleSheet, View } from 'react-native';
import { FavoritePlayerIndicator } from '@/components/players/FavoritePlayerIndicator';
import { PriceAlertIndicator } from '@/components/players/PriceAlertIndicator';
import { BackButton } from '@/kit/buttons/BackButton';
import { headerStyles } from '@/kit/text/headerStyles';
import { Title } from '@/kit/text/Title';
import { selectPlayerId } from '@/store/playerPage/selectors';
import { selectPlayerInfo } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { PLAYER_STATS_PAGE_HEADER_HEIGHT } from './playerPageSizes';

/** Names the player of a page, once he is known, with his bell and his heart. */
export const SelectedPlayerHeader = ({ routeId }: { routeId: string }) => {
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const player = useAppSelector((state) => selectPlayerInfo(state, playerId)?.player);
  const toggles = player && { white: true, playerId, playerName: player.DisplayName ?? '' };
  return (
    <View style={[headerStyles.headerContainer, styles.header]}>
      <BackButton />
      <Title role="heading" colorRef="white" {...singleLineCropped} style={styles.name}>
        {player?.DisplayName}
      </Title>
      {toggles && (
        <>
          <PriceAlertIndicator {...toggles} />
          <FavoritePlayerIndicator {...toggles} sport={player?.Sport} />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.xxs,
    height: PLAYER_STATS_PAGE_HEADER_HEIGHT,
    justifyContent: 'flex-start',
    paddingHorizontal: SPACING.xs,
  },
  name: { flex: 1 },
});
