import { StyleSheet, View } from 'react-native';
import { TEAM_BANNER_MIN_HEIGHT } from '@/features/teams/teamPageSizes';
import { useGetPlayerCountryInfo } from '@/hooks/useGetPlayerCountryInfo';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { Title } from '@/kit/text/Title';
import { GraphicBackground } from '@/kit/themed/GraphicBackground';
import type { TeamCompetitionRecord } from '@/records/teamPage';
import type { TeamRecord } from '@/records/teams';
import { SMALL_ICON_WIDTH, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

const TeamCompetitionTag = ({ competition: { name, country } }: { competition: TeamCompetitionRecord }) => {
  const { countryFlag } = useGetPlayerCountryInfo(country);
  return (
    <DefaultTag
      cropped
      emphasizedOpaque
      label={name}
      picture={<TeamImage source={countryFlag} length={SMALL_ICON_WIDTH} />}
    />
  );
};

interface TeamBannerProps {
  team?: TeamRecord;
  competitions?: readonly TeamCompetitionRecord[] | null;
}

/** A team's name and logo, with the competitions that it plays in. */
export const TeamBanner = ({ team, competitions }: TeamBannerProps) => {
  if (!team) return null;
  const displayedCompetitions = competitions?.filter(({ value }) => value !== 'all') ?? [];
  return (
    <GraphicBackground style={styles.card} contentStyle={styles.content}>
      {!!team.PictureUrl && (
        <View style={styles.watermark}>
          <TeamImage source={team.PictureUrl} length={140} />
        </View>
      )}
      <View style={[styles.texts, displayedCompetitions.length < 2 && styles.centred]}>
        <Title numberOfLines={2}>{team.DisplayName}</Title>
        {displayedCompetitions.map((competition) => (
          <TeamCompetitionTag key={competition.value} competition={competition} />
        ))}
      </View>
      <TeamImage source={team.PictureUrl} length={80} />
    </GraphicBackground>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS.large, overflow: 'hidden', width: WIDTH_WITH_PADDING },
  content: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.m,
    minHeight: TEAM_BANNER_MIN_HEIGHT,
    padding: SPACING.m,
  },
  watermark: { bottom: -40, left: -20, opacity: 0.05, pointerEvents: 'none', position: 'absolute' },
  texts: { alignItems: 'flex-start', alignSelf: 'stretch', flex: 1, gap: SPACING.s },
  centred: { justifyContent: 'center' },
});
