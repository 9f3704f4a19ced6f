import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseballInGameShortStats as Short } from '@/constants/gameStatistics';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { Icon } from '@/kit/icons/Icon';
import { isVerticalDrag } from '@/kit/lists/drags';
import { FadingEdgeFlatList } from '@/kit/lists/FadingEdgeFlatList';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BaseballGamePlayerRecord, BaseballStatsRecord } from '@/records/baseballGames';
import type { StatsGameFields } from '@/records/games';
import { selectDisplayedPlayers } from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { BaseballTeamsContainer } from './BaseballTeamsContainer';
import { getPitcherDecision } from './pitcherDecisions';

const DETAILED_STATS_LINE_HEIGHT = 40;
const TITLE_LINE_WIDTH = 116;

type StatColumn = readonly [legend: string, field?: Exclude<keyof BaseballStatsRecord, keyof StatsGameFields>];
const HITTER_COLUMNS: readonly StatColumn[] = [
  [Short.AB, 'AtBats'],
  [Short.R, 'Run'],
  [Short.RBI, 'Rbi'],
  [Short.B1, 'Single'],
  [Short.B2, 'Double'],
  [Short.B3, 'Triple'],
  [Short.HR, 'HomeRun'],
  [Short.BB, 'Walk'],
  [Short.K, 'BattingStrikeout'],
  [Short.SB, 'StolenBase'],
  [Short.HBP, 'Hbp'],
];
const PITCHER_COLUMNS: readonly StatColumn[] = [
  [Short.IP, 'InningsPitched'],
  [Short.H, 'HitAllowed'],
  // This column stays empty, because the server doesn't send the runs that a pitcher has allowed.
  [Short.R],
  [Short.ER, 'EarnedRun'],
  [Short.HR, 'HomeRunAllowed'],
  [Short.BB, 'WalkAllowed'],
  [Short.K, 'Strikeout'],
  [Short.BF, 'EliminatedBatters'],
  [Short.P, 'Pitch'],
  [Short.ST, 'Strike'],
  [Short.HBP, 'HbpIssued'],
];

interface PlayerSection {
  title: TextKey;
  columns: readonly StatColumn[];
  players: readonly BaseballGamePlayerRecord[];
  isOpened: boolean;
  toggle: () => void;
}

/** Stats of the selected team's hitters and pitchers. The names stay in place while the stats scroll sideways. */
export const GameBoxScore = ({ gameId }: { gameId: string }) => {
  const { hitters, pitchers } = useAppSelector((state) => selectDisplayedPlayers(state, gameId));
  const [areHittersExpanded, setAreHittersExpanded] = useState(true);
  const [arePitchersExpanded, setArePitchersExpanded] = useState(true);
  const sections: PlayerSection[] = [
    {
      title: 'gwCenter.liveGame.hitters',
      columns: HITTER_COLUMNS,
      players: hitters ?? [],
      isOpened: areHittersExpanded,
      toggle: () => setAreHittersExpanded(!areHittersExpanded),
    },
    {
      title: 'gwCenter.liveGame.pitchers',
      columns: PITCHER_COLUMNS,
      players: pitchers ?? [],
      isOpened: arePitchersExpanded,
      toggle: () => setArePitchersExpanded(!arePitchersExpanded),
    },
  ];
  return (
    <>
      <BaseballTeamsContainer gameId={gameId} />
      <ScrollView
        bounces={false}
        onMoveShouldSetResponderCapture={isVerticalDrag}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.columns}
      >
        <View style={styles.sections}>
          {sections.map((section) => (
            <View key={section.title}>
              <SectionHeader section={section} />
              {section.isOpened &&
                section.players.map((player) => <PlayerName key={player.player.PlayerId} player={player} />)}
            </View>
          ))}
        </View>
        <View style={styles.figures}>
          <FadingEdgeFlatList colorRef="surface">
            <ScrollView horizontal bounces={false} showsHorizontalScrollIndicator={false}>
              <View style={styles.sections}>
                {sections.map(({ title, columns, players, isOpened }) => (
                  <View key={title}>
                    <Legends columns={columns} />
                    {isOpened &&
                      players.map((player) => (
                        <DetailedStats key={player.player.PlayerId} columns={columns} player={player} />
                      ))}
                  </View>
                ))}
              </View>
            </ScrollView>
          </FadingEdgeFlatList>
        </View>
      </ScrollView>
    </>
  );
};

const SectionHeader = ({ section: { title, players, isOpened, toggle } }: { section: PlayerSection }) => {
  const translate = useTranslate();
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-expanded={isOpened}
      backgroundColorRef="transparent"
      onPress={toggle}
      style={[styles.line, styles.header]}
    >
      <Label>{`${translate(title).toUpperCase()} (${players.length})`}</Label>
      <Icon name={isOpened ? 'ExpandLess' : 'ExpandMore'} />
    </ThemedTouchableOpacity>
  );
};

const PlayerName = ({ player }: { player: BaseballGamePlayerRecord }) => (
  <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={[styles.line, styles.name]}>
    <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped} style={styles.nameText}>
      {player.player.DisplayName}
    </Body>
    <Body size="small" colorRef="onSurfaceVariant" numberOfLines={1} style={styles.decision}>
      {getPitcherDecision(player)}
    </Body>
  </ThemedView>
);

const Legends = ({ columns }: { columns: readonly StatColumn[] }) => (
  <ThemedView backgroundColorRef="transparent" style={[styles.line, styles.stats]}>
    {columns.map(([legend]) => (
      <Label key={legend} colorRef="onSurfaceVariant" style={styles.stat}>
        {legend}
      </Label>
    ))}
  </ThemedView>
);

/**
 * A player's row of stats. Its accessibility label includes the name and the column titles, because they are rendered
 * in other views.
 */
const DetailedStats = ({ columns, player }: { columns: readonly StatColumn[]; player: BaseballGamePlayerRecord }) => (
  <ThemedView
    accessible
    aria-label={[
      player.player.DisplayName,
      ...columns.flatMap(([legend, field]) => (field ? `${legend} ${player[field] ?? '-'}` : [])),
    ].join(', ')}
    backgroundColorRef="transparent"
    borderColorRef="outlineVariant"
    style={[styles.line, styles.stats]}
  >
    {columns.map(([legend, field]) => (
      <Body key={legend} size="small" colorRef="onSurfaceVariant" style={styles.stat}>
        {field && player[field]}
      </Body>
    ))}
  </ThemedView>
);

const styles = StyleSheet.create({
  columns: {
    flexDirection: 'row',
    gap: MAIN_CONTAINER_PADDING,
    paddingBottom: layout.bottomInset + SPACING.l,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  sections: { gap: SPACING.xl },
  figures: { width: layout.width - 3 * MAIN_CONTAINER_PADDING - TITLE_LINE_WIDTH },
  // Names and stats have the same row height, so that they line up.
  line: {
    alignItems: 'center',
    borderBottomWidth: 1,
    flexDirection: 'row',
    height: DETAILED_STATS_LINE_HEIGHT,
    marginTop: SPACING.s,
  },
  header: { gap: SPACING.xxs, width: TITLE_LINE_WIDTH },
  name: { gap: SPACING.xxs, width: TITLE_LINE_WIDTH },
  nameText: { flexShrink: 1 },
  decision: { flexShrink: 0 },
  stats: { gap: SPACING.m, paddingHorizontal: SPACING.m },
  stat: { minWidth: SPACING.xl, textAlign: 'right' },
});
