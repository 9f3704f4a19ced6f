import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { Sports } from '@/constants/sports';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { singleLineCropped } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

interface SearchResultRowProps {
  height: number;
  /** A player's portrait or a club's logo. */
  picture: ReactNode;
  name: string;
  subtitle: string;
  /** Logo of the player's club. `undefined` if the row shows a club. */
  clubPictureUrl?: string;
  onPress: () => void;
}

/** A player or club in the search results. */
export const SearchResultRow = ({ height, picture, name, subtitle, clubPictureUrl, onPress }: SearchResultRowProps) => (
  <ThemedPressableAnimatedOpacity role="button" onPress={onPress} viewStyle={[styles.row, { height }]}>
    {picture}
    <View style={styles.texts}>
      <Label size="large" {...singleLineCropped}>
        {name}
      </Label>
      <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
        {subtitle}
      </Body>
    </View>
    {clubPictureUrl !== undefined && <TeamImage source={clubPictureUrl} length={24} />}
  </ThemedPressableAnimatedOpacity>
);

/** The player's portrait or, for sports other than football, their card. */
export const SearchResultAvatar = ({ avatar, sport }: { avatar?: string; sport?: Sports | '' }) => (
  <PlayerAvatar avatar={avatar} sport={sport || undefined} cardPicture={!!sport && sport !== Sports.VexaloFootball} />
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m, paddingHorizontal: 2 * MAIN_CONTAINER_PADDING },
  texts: { flex: 1 },
});
