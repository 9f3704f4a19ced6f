import { StyleSheet, View } from 'react-native';
import { getNationalTeamPictureUrl } from '@/api/getNationalTeamPictureUrl';
import { TeamImage } from '@/kit/images/TeamImage';
import { SPACING } from '@/theme/scales';

interface PlayerTeamsLogosProps {
  clubPictureUrl?: string;
  /** Left out where it is not known. */
  country?: string;
}

/** A player's club and his country, over a graphic. */
export const PlayerTeamsLogos = ({ clubPictureUrl, country }: PlayerTeamsLogosProps) => (
  <View style={styles.row}>
    <TeamImage onGraphic source={clubPictureUrl} />
    {country !== undefined && <TeamImage source={getNationalTeamPictureUrl(country)} />}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: SPACING.s } });
