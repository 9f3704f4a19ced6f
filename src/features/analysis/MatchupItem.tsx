import { StyleSheet, View } from 'react-native';
import { HomeOrAway } from '@/components/games/HomeOrAway';
import { MatchupIndicator } from '@/components/games/MatchupIndicator';
import { CleanSheetOdds, Concede3GoalsOdds, Score3GoalsOdds, WinOdds } from '@/components/games/OddsCircularProgress';
import { OppScore } from '@/components/games/OppScore';
import { MorePlayerAvatar } from '@/components/players/MorePlayerAvatar';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { MatchupsTabs } from '@/constants/analysis';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { TitledValue } from '@/kit/text/TitledValue';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { MatchupRecord } from '@/records/analysis';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { STATS_COLUMN_WIDTH } from '@/theme/lineupBuilderSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { MATCHUP_LEFT_COLUMN_WIDTH, MATCHUP_RIGHT_COLUMN_WIDTH, MATCHUP_RIGHT_PADDING } from './analysisSizes';
import { MATCHUP_COLUMNS } from './matchupColumns';

/** The maximum number of the user's players that are shown for a club. */
const MAX_PLAYER_AVATARS = 5;

interface MatchupItemProps {
  item: MatchupRecord;
  selectedTab: MatchupsTabs;
}

/** The four stats of the selected tab, in the order of its columns. */
const Stats = ({ item, selectedTab }: MatchupItemProps) => {
  const t = useT();
  const odds = [
    <WinOdds key="win" probability={item.win_prob} />,
    <CleanSheetOdds key="cleanSheet" probability={item.cs_prob} />,
    <Score3GoalsOdds key="scored" probability={item.three_gs_prob} />,
    <Concede3GoalsOdds key="conceded" probability={item.three_gc_prob} />,
  ];
  const scoresAgainst = item.opp_score_against;
  const opponentScores = [
    scoresAgainst?.gkAverage,
    scoresAgainst?.defAverage,
    scoresAgainst?.midAverage,
    scoresAgainst?.fwdAverage,
  ];
  const renderStat = {
    [MatchupsTabs.Odds]: (columnIndex: number) => odds[columnIndex],
    [MatchupsTabs.OppScore]: (columnIndex: number) => <OppScore score={opponentScores[columnIndex]} />,
    [MatchupsTabs.MatchupInd]: (columnIndex: number) => (
      <MatchupIndicator small score={item.matchup_scores?.[columnIndex]} />
    ),
  }[selectedTab];
  return MATCHUP_COLUMNS[selectedTab].map(([title], columnIndex) => (
    <TitledValue key={columnIndex} title={t(title)} style={styles.figure}>
      {renderStat(columnIndex)}
    </TitledValue>
  ));
};

const OwnPlayers = ({ players }: Pick<MatchupRecord, 'players'>) => {
  const translate = useTranslate();
  const t = useT();
  if (!players?.length) {
    return (
      <Label size="small" colorRef="onSurfaceVariant">
        {t('gwCenter.matchups.noPlayers')}
      </Label>
    );
  }
  return (
    <>
      <Label size="small" colorRef="onSurfaceVariant">
        {`${players.length} ${translate('player.player', { count: players.length })}`}
      </Label>
      <Divider height={SPACING.m} />
      {players.slice(0, MAX_PLAYER_AVATARS).map(({ Avatar }, index) => (
        // Keyed by index so that a recycled row reuses its avatars.
        <PlayerAvatar key={index} small sport={Sports.VexaloFootball} avatar={Avatar} />
      ))}
      {players.length > MAX_PLAYER_AVATARS && (
        <MorePlayerAvatar small nbrPlayers={players.length - MAX_PLAYER_AVATARS} />
      )}
    </>
  );
};

/** A club's game in the gameweek, with stats and the user's players at the club. */
export const MatchupItem = ({ item, selectedTab }: MatchupItemProps) => {
  const { game, team, opp_team, players } = item;
  return (
    <ThemedView accessible backgroundColorRef="surfaceContainer" style={styles.card}>
      <View style={styles.tag}>
        <DefaultTag small label={game.game.CompDisplayName ?? ''} />
      </View>
      <View style={styles.main}>
        <View style={styles.team}>
          <TeamImage source={team.PictureUrl} length={32} />
          <View style={styles.names}>
            <View style={styles.line}>
              <Label size="large" style={styles.shrinking} {...singleLine}>
                {team.ShortName}
              </Label>
              <HomeOrAway home={game.game.HomeTeamId === team.TeamId} />
            </View>
            <View style={styles.line}>
              <Label colorRef="onSurfaceVariant">vs</Label>
              <TeamImage source={opp_team.PictureUrl} length={16} />
              <Label colorRef="onSurfaceVariant" style={styles.shrinking} {...singleLineCropped}>
                {opp_team.ShortName}
              </Label>
            </View>
          </View>
        </View>
        <View style={styles.figures}>
          <Stats item={item} selectedTab={selectedTab} />
        </View>
      </View>
      <Divider colorRef="transparentInverseSurfaceLow" />
      <View style={styles.players}>
        <OwnPlayers players={players} />
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS.medium, marginHorizontal: MAIN_CONTAINER_PADDING, overflow: 'hidden' },
  tag: { alignSelf: 'flex-start', paddingLeft: SPACING.s, paddingTop: SPACING.xs },
  main: { alignItems: 'center', flexDirection: 'row', height: 52, justifyContent: 'space-between' },
  team: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    paddingLeft: SPACING.s,
    width: MATCHUP_LEFT_COLUMN_WIDTH,
  },
  names: { flex: 1, gap: SPACING.xxs },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  shrinking: { flexShrink: 1 },
  figures: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingRight: MATCHUP_RIGHT_PADDING,
    width: MATCHUP_RIGHT_COLUMN_WIDTH + MATCHUP_RIGHT_PADDING,
  },
  figure: { alignItems: 'center', justifyContent: 'center', width: STATS_COLUMN_WIDTH },
  players: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: 48, paddingHorizontal: SPACING.s },
});
