import { StyleSheet, View } from 'react-native';
import { getNationalTeamPictureUrl } from '@/api/getNationalTeamPictureUrl';
import { TeamImage } from '@/kit/images/TeamImage';
import { SPACING } from '@/theme/sizes';

interface PlayerTeamsLogosProps {
  clubPictureUrl?: string;
  /** The country code. */
  country?: string;
}

/** The logo of a player's club and the flag of their country, for graphic backgrounds. */
export const PlayerTeamsLogos = ({ clubPictureUrl, country }: PlayerTeamsLogosProps) => (
  <View style={styles.row}>
    <TeamImage onGraphic source={clubPictureUrl} />
    {!!country && <TeamImage source={getNationalTeamPictureUrl(country)} />}
  </View>
);

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s } });
