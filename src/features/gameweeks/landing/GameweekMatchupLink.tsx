import { StyleSheet, View } from 'react-native';
import { CleanSheetOdds, WinOdds } from '@/components/games/OddsCircularProgress';
import { LANDING_PAGE_DISPLAYED_BATCH } from '@/constants/analysis';
import { LandingPageTiles } from '@/constants/games';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { MatchupRecord } from '@/records/analysis';
import {
  selectMatchupAllEligibleCompetitionsEnabled,
  selectMatchupsTileStatus,
  selectSortedMatchupsForLandingPage,
} from '@/store/analysis/matchupsSelectors';
import { useAppSelector } from '@/store/store';
import { DEFAULT_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { EmptyTile } from './EmptyTile';
import { Opponent } from './Opponent';
import { CELL_WIDTH, ThreeItemTile } from './ThreeItemTile';
import { useTileRequest } from './useTileRequest';

/** Tile that links to the matchups and shows the three clubs that are most likely to win. */
export const GameweekMatchupLink = () => {
  const t = useT();
  const status = useAppSelector(selectMatchupsTileStatus);
  const matchups = useAppSelector(selectSortedMatchupsForLandingPage);
  const isFiltered = useAppSelector(selectMatchupAllEligibleCompetitionsEnabled);
  return (
    <ThreeItemTile
      title="gwCenter.landing.matchups"
      page="Matchups"
      disabled={status === 'pending'}
      subtitle={t('gwCenter.landing.matchupsDescription')}
      request={useTileRequest(LandingPageTiles.TileMatchUps, status)}
      cells={matchups.slice(0, LANDING_PAGE_DISPLAYED_BATCH).map((item) => (
        <LandingPageMatchup key={item.id} item={item} />
      ))}
      emptyState={<EmptyTile title="gwCenter.landing.matchups" filterPage={isFiltered ? 'Matchups' : undefined} />}
    />
  );
};

const LandingPageMatchup = ({ item: { team, opp_team, game, win_prob, cs_prob } }: { item: MatchupRecord }) => {
  const translate = useTranslate();
  const t = useT();
  return (
    <ThemedView accessible backgroundColorRef="surfaceContainerLow" style={styles.cell}>
      <TeamImage source={team.PictureUrl} length={DEFAULT_ICON_WIDTH} />
      <Label>{team.ShortName}</Label>
      <Opponent logo={opp_team.PictureUrl} name={opp_team.ShortName} isHome={game.game.HomeTeamId === team.TeamId} />
      <View style={styles.chances}>
        <View style={styles.chance}>
          <Label size="small">{t('gwCenter.matchups.win')}</Label>
          <WinOdds probability={win_prob} />
        </View>
        <View style={styles.chance}>
          <Label size="small">{translate('gwCenter.matchups.cs').toUpperCase()}</Label>
          <CleanSheetOdds probability={cs_prob} />
        </View>
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  cell: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    height: 138,
    justifyContent: 'space-between',
    paddingVertical: SPACING.xs,
    width: CELL_WIDTH,
  },
  chances: { flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
  chance: { alignItems: 'center', gap: SPACING.xxxs },
});
