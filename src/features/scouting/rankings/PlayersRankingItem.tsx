import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { PlayerName } from '@/components/players/PlayerName';
import { TeamAndPosition } from '@/components/players/TeamAndPosition';
import { Sports } from '@/constants/sports';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { TitledValue } from '@/kit/text/TitledValue';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayersRankingRecord } from '@/records/scouting';
import { selectPlayersRankingsFilters } from '@/store/scouting/playersRankings';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getRankingStatValue, getRankingStats, getRankingPrice } from '@/utils/playerRankings';
import { renderRankingStat, getRankingColumnWidth, PRICE_COLUMN_WIDTH } from './rankingColumns';
import { getRankingItemHeight } from './rankingSizes';
import { SecondaryStats } from './SecondaryStats';
import { useRankingColumnTitles } from './useRankingColumnTitles';

/** Row of the rankings table, with a player's name, team, stats and price. */
export const PlayersRankingItem = ({ player: rankedPlayer }: { player: PlayersRankingRecord }) => {
  const push = useNavigationPush();
  const formatPrice = useFormatPrice();
  const filters = useAppSelector(selectPlayersRankingsFilters);
  const { getTitle, priceTitle } = useRankingColumnTitles(filters);
  const { sport, lastGames, position, currency, scarcity, hidePlayerPictures } = filters;
  const { player, team, availability_status } = rankedPlayer;
  const price = getRankingPrice(rankedPlayer, filters, currency);
  const columnWidth = getRankingColumnWidth(sport);
  return (
    <ThemedView style={[styles.item, { height: getRankingItemHeight(sport, hidePlayerPictures) }]}>
      <ThemedPressableAnimatedOpacity
        role="button"
        onPress={() => push('SelectedPlayer', { id: player.PlayerId })}
        viewStyle={styles.player}
      >
        <View style={styles.name}>
          <PlayerName name={player.DisplayName ?? ''} availabilityStatus={availability_status} />
        </View>
        <View style={styles.columns}>
          <View style={styles.first}>
            {!hidePlayerPictures && (
              <PlayerAvatar small avatar={player.Avatar} sport={sport} cardPicture={sport !== Sports.VexaloFootball} />
            )}
            <View style={styles.team}>
              <TeamAndPosition
                clubPictureUrl={team?.PictureUrl}
                mainPosition={player.Position ?? ''}
                secondaryPosition={player.MainPosition}
                verticalDisplay={!hidePlayerPictures}
              />
            </View>
          </View>
          {getRankingStats(sport, position).map((stat) => (
            <TitledValue key={stat} title={getTitle(stat)} style={[styles.column, { width: columnWidth }]}>
              {renderRankingStat(stat, sport, getRankingStatValue(rankedPlayer, stat, lastGames))}
            </TitledValue>
          ))}
          <TitledValue title={priceTitle} style={[styles.column, styles.price]}>
            {price !== undefined && (
              <Label colorRef={getScarcityColorRef(scarcity)} {...singleLine}>
                {displayPriceOrDashes(formatPrice(price, currency))}
              </Label>
            )}
          </TitledValue>
        </View>
      </ThemedPressableAnimatedOpacity>
      <SecondaryStats player={rankedPlayer} filters={filters} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  item: { borderRadius: BORDER_RADIUS.medium, overflow: 'hidden' },
  player: { flex: 1, justifyContent: 'space-between', paddingBottom: SPACING.s, paddingTop: SPACING.s },
  name: { paddingHorizontal: SPACING.m },
  columns: { alignItems: 'center', flexDirection: 'row' },
  first: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.xxs, paddingLeft: SPACING.m },
  team: { flexShrink: 1 },
  column: { alignItems: 'center', justifyContent: 'center' },
  price: { paddingLeft: SPACING.xxxs, paddingRight: SPACING.s, width: PRICE_COLUMN_WIDTH },
});
