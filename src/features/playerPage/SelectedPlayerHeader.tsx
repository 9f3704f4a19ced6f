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

/**
 * Header of a player's page. The name and the buttons for price alerts and favorites appear once the player is loaded.
 */
export const SelectedPlayerHeader = ({ routeId }: { routeId: string }) => {
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const player = useAppSelector((state) => selectPlayerInfo(state, playerId)?.player);
  const indicatorProps = player && { white: true, playerId, playerName: player.DisplayName ?? '' };
  return (
    <View style={[headerStyles.headerContainer, styles.header]}>
      <BackButton />
      <Title role="heading" colorRef="white" {...singleLineCropped} style={styles.name}>
        {player?.DisplayName}
      </Title>
      {indicatorProps && (
        <>
          <PriceAlertIndicator {...indicatorProps} />
          <FavoritePlayerIndicator {...indicatorProps} sport={player?.Sport} />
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
