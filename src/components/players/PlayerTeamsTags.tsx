import { StyleSheet, View } from 'react-native';
import { useGetPlayerCountryInfo } from '@/hooks/useGetPlayerCountryInfo';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { SMALL_ICON_WIDTH } from '@/theme/iconSizes';
import { SPACING } from '@/theme/scales';

export interface PlayerTeamsTagsProps {
  /** Without a team there is no tag of it, nor of its league. */
  teamName?: string;
  teamPictureUrl?: string;
  league?: string;
  leagueCountry?: string;
  country?: string;
}

const logo = (source?: string) => <TeamImage source={source} length={SMALL_ICON_WIDTH} />;

/** Where a player plays, and where he is from. */
export const PlayerTeamsTags = ({ teamName, teamPictureUrl, league, leagueCountry, country }: PlayerTeamsTagsProps) => {
  const { countryLabel, countryFlag } = useGetPlayerCountryInfo(country);
  const { countryFlag: leagueFlag } = useGetPlayerCountryInfo(leagueCountry);
  return (
    <View style={styles.tags}>
      {teamName !== undefined && (
        <>
          <DefaultTag label={teamName} picture={logo(teamPictureUrl)} />
          <DefaultTag label={league} picture={logo(leagueFlag)} />
        </>
      )}
      {!!countryLabel && <DefaultTag label={countryLabel} picture={logo(countryFlag)} />}
    </View>
  );
};

const styles = StyleSheet.create({ tags: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.s } });
