import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { PlayerName, type PlayerNameProps } from '@/components/players/PlayerName';
import { TeamAndPosition, type TeamAndPositionProps } from '@/components/players/TeamAndPosition';
import { Sports } from '@/constants/sports';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Divider } from '@/kit/themed/Divider';
import { selectLineupBuilderSelectedCompetitionRules } from '@/store/lineupBuilder/selectedLineup';
import {
  selectHidePlayerPicture,
  selectLineupBuilderPlayersPreferences,
  selectLineupBuilderSport,
} from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH } from '@/theme/lineupBuilderSizes';
import { isSmallDevice, SPACING } from '@/theme/sizes';
import { CardData, type CardDataProps } from './CardData';
import { HighlightTag } from './HighlightTag';

export interface LineupSelectionPlayerProps
  extends PlayerNameProps, Omit<TeamAndPositionProps, 'verticalDisplay'>, Omit<CardDataProps, 'withLeftMargin'> {
  season: number;
  /** Whether the card has the current season's bonus, so that its season can be highlighted. */
  highlightSeason?: boolean;
  playerAvatarUrl?: string | null;
}

/** The player column in a row of the lineup builder. */
export const LineupSelectionPlayer = ({
  name,
  availabilityStatus,
  mainPosition,
  secondaryPosition,
  clubPictureUrl,
  playerAvatarUrl,
  season,
  highlightSeason = false,
  ...cardDataProps
}: LineupSelectionPlayerProps) => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const isPictureHidden = useAppSelector(selectHidePlayerPicture);
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  const { highlightSeasonCards } = useAppSelector(selectLineupBuilderPlayersPreferences);
  const hasSeasonBonus = rules?.seasonBonusLimits !== undefined;
  const SeasonTag = highlightSeasonCards && hasSeasonBonus && highlightSeason ? HighlightTag : DefaultTag;
  // Cards without a season have no season tag.
  const seasonWithDivider = !!season && (
    <>
      <Divider height={SPACING.m} />
      <SeasonTag small label={`${season}`} />
    </>
  );
  const teamAndPosition = (
    <TeamAndPosition
      mainPosition={mainPosition}
      // On small devices, the secondary position doesn't fit next to the card's data.
      secondaryPosition={isPictureHidden && isSmallDevice ? undefined : secondaryPosition}
      clubPictureUrl={clubPictureUrl}
    />
  );
  return (
    <View style={styles.player}>
      <PlayerName name={name} availabilityStatus={availabilityStatus} />
      {isPictureHidden ? (
        <View style={[styles.line, styles.withoutPicture]}>
          <View style={styles.team}>{teamAndPosition}</View>
          {!isSmallDevice && <Divider height={SPACING.m} />}
          <CardData {...cardDataProps} />
          {seasonWithDivider}
        </View>
      ) : (
        <View style={styles.withPicture}>
          <PlayerAvatar avatar={playerAvatarUrl} cardPicture={sport !== Sports.VexaloFootball} sport={sport} />
          <View style={styles.lines}>
            <View style={styles.indented}>{teamAndPosition}</View>
            <View style={styles.line}>
              <CardData {...cardDataProps} withLeftMargin />
              {seasonWithDivider}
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
  withoutPicture: { gap: SPACING.xxs, marginVertical: SPACING.xxs },
  team: { flexShrink: 1 },
  lines: { flexShrink: 1, justifyContent: 'space-evenly' },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  indented: { marginLeft: SPACING.xxxs },
});
