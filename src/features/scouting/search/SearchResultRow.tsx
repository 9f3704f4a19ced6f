import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { Sports } from '@/constants/sports';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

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
  <ThemedTouchableOpacity role="button" onPress={onPress} style={[styles.row, { height }]}>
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
  </ThemedTouchableOpacity>
);

/** The player's portrait or, for sports other than football, their card. */
export const SearchResultAvatar = ({ avatar, sport }: { avatar?: string; sport?: Sports | '' }) => (
  <PlayerAvatar avatar={avatar} sport={sport || undefined} cardPicture={!!sport && sport !== Sports.VexaloFootball} />
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    gap: SPACING.m,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  texts: { flex: 1 },
});
