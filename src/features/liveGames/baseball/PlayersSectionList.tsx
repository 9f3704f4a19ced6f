import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { DeprecatedPlayerAvatar } from '@/components/players/DeprecatedPlayerAvatar';
import { PlayerScoreEllipse } from '@/components/players/PlayerScoreEllipse';
import { BaseballPlayersSummaryPosition as Role } from '@/constants/liveEvents';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectBaseballPlayerStatsByGameById } from '@/store/games/selectors';
import type { BaseballPlayerSummaryRecord } from '@/store/liveGames/baseballLineup';
import {
  selectBenchIdsByTeam,
  selectDisplayedTeamLogo,
  selectHittersIdsByTeam,
  selectPitcherIdsByTeam,
} from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { PLAYER_SECTION_HEADER_HEIGHT, PLAYER_SECTION_HEIGHT } from './baseballSizes';
import { BaseballTeamsContainer } from './BaseballTeamsContainer';

/** The selected team's batting order, pitchers and bench, with each player's current role. */
export const PlayersSectionList = ({ gameId }: { gameId: string }) => {
  const teamLogo = useAppSelector((state) => selectDisplayedTeamLogo(state, gameId));
  const hitters = useAppSelector((state) => selectHittersIdsByTeam(state, gameId));
  const pitchers = useAppSelector((state) => selectPitcherIdsByTeam(state, gameId));
  const bench = useAppSelector((state) => selectBenchIdsByTeam(state, gameId));
  const sections = [
    { title: 'gwCenter.liveGame.battingOrder', players: hitters },
    { title: 'gwCenter.liveGame.pitchers', players: pitchers },
    { title: 'gwCenter.liveGame.bench', players: bench },
  ] as const;
  return (
    <ThemedView style={styles.list}>
      <ThemedView backgroundColorRef="transparentInverseSurfaceLow">
        <BaseballTeamsContainer gameId={gameId} />
      </ThemedView>
      {sections.map(({ title, players }) => (
        <View key={title}>
          <PlayersSectionListHeader title={title} teamLogo={teamLogo} />
          {players.map(({ id, ...item }) => (
            <PlayersSectionListItem key={id} id={id} {...item} />
          ))}
        </View>
      ))}
    </ThemedView>
  );
};

const PlayersSectionListHeader = ({ title, teamLogo }: { title: TextKey; teamLogo?: string }) => {
  const translate = useTranslate();
  return (
    <View style={styles.header}>
      <Divider style={styles.line} />
      <TeamImage source={teamLogo} length={15} />
      <Label role="heading" colorRef="onSurfaceVariant">
        {translate(title).toUpperCase()}
      </Label>
      <Divider style={styles.line} />
    </View>
  );
};

const ROLE_LABEL_KEYS: Record<Role, TextKey> = {
  [Role.AT_BAT]: 'gwCenter.liveGame.atBat',
  [Role.FIRST_BASE]: 'gwCenter.liveGame.bases.B1',
  [Role.SECOND_BASE]: 'gwCenter.liveGame.bases.B2',
  [Role.THIRD_BASE]: 'gwCenter.liveGame.bases.B3',
  [Role.ON_DECK]: 'gwCenter.liveGame.onDeck',
  [Role.PITCHING]: 'gwCenter.liveGame.pitching',
  [Role.SUBSTITUTED]: 'gwCenter.liveGame.substituted',
};
const INACTIVE_ROLES: readonly Role[] = [Role.ON_DECK, Role.SUBSTITUTED];

const PlayersSectionListItem = ({
  id,
  position,
  lineupPosition,
  substitutedIn,
  substitutedOut,
}: BaseballPlayerSummaryRecord) => {
  const t = useT();
  const playerRecord = useAppSelector((state) => selectBaseballPlayerStatsByGameById(state, id));
  if (!playerRecord) return null;
  const { player, stats, manager_details } = playerRecord;
  return (
    <View style={styles.player}>
      <View style={!position && styles.faint}>
        <DeprecatedPlayerAvatar
          small
          withBorder
          avatar={player.Avatar}
          sport={Sports.VexaloBaseball}
          emphasized={manager_details?.inLineups}
        />
        {lineupPosition > 0 && (
          <ThemedView
            backgroundColorRef="surfaceContainerHighest"
            borderColorRef="surfaceContainer"
            style={styles.place}
          >
            <Label size="small" colorRef="onSurfaceVariant">
              {lineupPosition}
            </Label>
          </ThemedView>
        )}
      </View>
      <Label colorRef={position ? 'onSurface' : 'onSurfaceVariant'} {...singleLineCropped} style={styles.name}>
        {player.DisplayName}
      </Label>
      {position && (
        <Label
          size="small"
          colorRef={INACTIVE_ROLES.includes(position) ? 'onSurfaceVariant' : 'liveOnSurface'}
          style={styles.role}
        >
          {t(ROLE_LABEL_KEYS[position])}
        </Label>
      )}
      <PlayerScoreEllipse shadow score={stats?.Score} sport={Sports.VexaloBaseball} />
      <Substituted isIn={substitutedIn} isOut={substitutedOut} />
    </View>
  );
};

/** Shows whether a player was substituted in, out, or both. */
const Substituted = ({ isIn, isOut }: { isIn?: boolean; isOut?: boolean }) => (
  <View style={styles.change}>
    {isIn && <SubstitutionArrow color="#50BF84" />}
    {isOut && <SubstitutionArrow isBack color="#F55205" />}
    {!isIn && !isOut && <Label colorRef="onSurfaceVariant">-</Label>}
  </View>
);

const SubstitutionArrow = ({ color, isBack = false }: { color: string; isBack?: boolean }) => (
  <View style={isBack && styles.back}>
    <Svg width={18} height={16}>
      <Path d="M3 .5h12a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3v-9a3 3 0 0 1 3-3z" fill={color} />
      <Path d="M3 6.6h7.4L8.6 3.6H11L15 8l-4 4.4H8.6l1.8-3.1H3z" fill="white" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  list: { borderRadius: BORDER_RADIUS.medium, overflow: 'hidden' },
  header: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: PLAYER_SECTION_HEADER_HEIGHT },
  line: { flex: 1 },
  player: {
    alignItems: 'center',
    flexDirection: 'row',
    height: PLAYER_SECTION_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  faint: { opacity: 0.4 },
  place: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    borderWidth: 2,
    bottom: -2,
    height: SPACING.l,
    justifyContent: 'center',
    position: 'absolute',
    right: -2,
    width: SPACING.l,
  },
  name: { flex: 1, marginHorizontal: SPACING.s },
  role: { marginRight: SPACING.m },
  change: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center', marginLeft: SPACING.s, width: 28 },
  back: { transform: [{ scaleX: -1 }] },
});
