import { StyleSheet, View } from 'react-native';
import { lineupSelectionItemStyles } from '@/components/players/lineupSelectionItemStyles';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { PlayerName, type PlayerNameProps } from '@/components/players/PlayerName';
import { TeamAndPosition, type TeamAndPositionProps } from '@/components/players/TeamAndPosition';
import { Sports } from '@/constants/sports';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectLineupBuilderSelectedCompetitionRules } from '@/store/lineupBuilder/selectedLineup';
import {
  selectHidePlayerPicture,
  selectLineBuilderPlayersPreferences,
  selectLineupBuilderSport,
} from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH } from '@/theme/lineupBuilderSizes';
import { SPACING } from '@/theme/scales';
import { CardData, type CardDataProps } from './CardData';
import { HighlightTag } from './HighlightTag';

export interface LineupSelectionPlayerProps
  extends PlayerNameProps, Omit<TeamAndPositionProps, 'verticalDisplay'>, Omit<CardDataProps, 'withLeftMargin'> {
  season: number;
  /** The card has the bonus of the running season: its tag stands out where that counts. */
  highlightSeason?: boolean;
  playerAvatarUrl?: string | null;
}

const Line = () => (
  <ThemedView backgroundColorRef="outlineVariant" style={lineupSelectionItemStyles.verticalSeparator} />
);

/** The player in a row of the lineup builder. */
export const LineupSelectionPlayer = ({
  name,
  availabilityStatus,
  mainPosition,
  secondaryPosition,
  clubPictureUrl,
  playerAvatarUrl,
  season,
  highlightSeason = false,
  ...card
}: LineupSelectionPlayerProps) => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const isPictureHidden = useAppSelector(selectHidePlayerPicture);
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  const { highlightSeasonCards } = useAppSelector(selectLineBuilderPlayersPreferences);
  const hasSeasonBonus = rules?.seasonBonusLimits !== undefined;
  const SeasonTag = highlightSeasonCards && hasSeasonBonus && highlightSeason ? HighlightTag : DefaultTag;
  const team = (
    <TeamAndPosition
      mainPosition={mainPosition}
      secondaryPosition={secondaryPosition}
      clubPictureUrl={clubPictureUrl}
    />
  );
  return (
    <View style={styles.player}>
      <PlayerName name={name} availabilityStatus={availabilityStatus} />
      {isPictureHidden ? (
        <View style={[styles.line, styles.withoutPicture]}>
          {team}
          <Line />
          <CardData {...card} />
          <Line />
          <SeasonTag small label={`${season}`} />
        </View>
      ) : (
        <View style={styles.withPicture}>
          <PlayerAvatar avatar={playerAvatarUrl} cardPicture={sport !== Sports.VexaloFootball} sport={sport} />
          <View style={styles.lines}>
            <View style={styles.indented}>{team}</View>
            <View style={styles.line}>
              <CardData {...card} withLeftMargin />
              <Line />
              <SeasonTag small label={`${season}`} />
            </View>
          </View>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  player: { justifyContent: 'space-between', width: LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH },
  withPicture: { flexDirection: 'row', gap: SPACING.xxs },
  withoutPicture: { marginVertical: SPACING.xxs },
  lines: { flexShrink: 1, justifyContent: 'space-evenly' },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  indented: { marginLeft: SPACING.xxxs },
});
