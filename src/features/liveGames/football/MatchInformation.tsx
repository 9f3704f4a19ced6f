import { StyleSheet, View } from 'react-native';
import { longDateFullyReadableWithHourWithoutTimeZone } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { FootballGameWithProgress } from '@/records/liveGames';
import type { IconName } from '@/theme/icons/iconNames';
import { SMALL_ICON_WIDTH, SPACING } from '@/theme/sizes';
import { MatchSection } from './MatchSection';

/** Teams, date and competition of a match. */
export const MatchInformation = ({ game }: { game: FootballGameWithProgress }) => {
  const getLocalizedDate = useGetLocalizedDate();
  const { homeTeam, awayTeam, gameTime, compDisplayName } = game;
  return (
    <MatchSection title="gameDetails.sections.information">
      <View style={styles.lines}>
        <Label size="large">{`${homeTeam.DisplayName ?? ''} - ${awayTeam.DisplayName ?? ''}`}</Label>
        <InfoRow icon="Event" text={getLocalizedDate(gameTime, longDateFullyReadableWithHourWithoutTimeZone)} />
        <InfoRow icon="EmojiEvents" text={compDisplayName} />
      </View>
    </MatchSection>
  );
};

const InfoRow = ({ icon, text = '' }: { icon: IconName; text?: string }) => (
  <View style={styles.line}>
    <Icon name={icon} width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />
    <Body size="small" colorRef="onSurfaceVariant" style={styles.text}>
      {text}
    </Body>
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: SPACING.s },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  text: { flexShrink: 1 },
});
