import { StyleSheet, View } from 'react-native';
import { TeamImage } from '@/kit/images/TeamImage';
import { GAME_SUMMARY_TEAM_LOGOS_SIDE } from '@/theme/liveGameSizes';
import { SPACING } from '@/theme/sizes';

export const GameSummaryTeamLogo = ({ pictureUrl }: { pictureUrl?: string }) => (
  <View style={styles.box}>
    <TeamImage source={pictureUrl} length={GAME_SUMMARY_TEAM_LOGOS_SIDE} />
  </View>
);

const styles = StyleSheet.create({
  box: { height: GAME_SUMMARY_TEAM_LOGOS_SIDE + SPACING.xxs, justifyContent: 'center', marginVertical: SPACING.s },
});
