import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { PlayerName } from '@/components/players/PlayerName';
import { TeamAndPosition } from '@/components/players/TeamAndPosition';
import { Sports } from '@/constants/sports';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { Titled } from '@/kit/text/Titled';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayersRankingRecord } from '@/records/scouting';
import { selectPlayersRankingsFilters } from '@/store/scouting/playersRankings';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getRankingFigure, getRankingFigures, getRankingPrice } from '@/utils/playerRankings';
import { drawRankingFigure, getRankingColumnWidth, PRICE_COLUMN_WIDTH } from './rankingColumns';
import { getRankingItemHeight } from './rankingSizes';
import { SecondaryStats } from './SecondaryStats';
import { useRankingTitles } from './useRankingTitles';

/** A ranked player, with his figures under the titles of the table. */
export const PlayersRankingItem = ({ player: ranked }: { player: PlayersRankingRecord }) => {
  const push = useNavigationPush();
  const formatPrice = useFormatPrice();
  const filters = useAppSelector(selectPlayersRankingsFilters);
  const { getTitle, priceTitle } = useRankingTitles(filters);
  const { sport, lastGames, position, currency, scarcity, hidePlayerPictures } = filters;
  const { player, team, availability_status } = ranked;
  const price = getRankingPrice(ranked, filters, currency);
  const width = getRankingColumnWidth(sport);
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
          {getRankingFigures(sport, position).map((figure) => (
            <Titled key={figure} title={getTitle(figure)} style={[styles.column, { width }]}>
              {drawRankingFigure(figure, sport, getRankingFigure(ranked, figure, lastGames))}
            </Titled>
          ))}
          <Titled title={priceTitle} style={[styles.column, styles.price]}>
            {price !== undefined && (
              <Label colorRef={getScarcityColorRef(scarcity)} {...singleLine}>
                {displayPriceOrDashes(formatPrice(price, currency))}
              </Label>
            )}
          </Titled>
        </View>
      </ThemedPressableAnimatedOpacity>
      <SecondaryStats player={ranked} filters={filters} />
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
