import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { displayNumberOrDash } from '@/i18n/displayValues';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Image } from '@/platform/image';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';

// Manager components that all leaderboards use in their rows.

/** The manager's picture, nearly transparent, with edges that fade into a `surfaceContainer` background. */
export const ManagerAvatarGradient = ({ pictureUrl }: { pictureUrl?: string }) => {
  const backgroundColor = useThemeColor('surfaceContainer');
  const transparent = `${backgroundColor}00`;
  return pictureUrl ? (
    <View style={styles.picture}>
      <Image source={pictureUrl} recyclingKey={pictureUrl} style={styles.faint} />
      <LinearGradient
        colors={[backgroundColor, transparent, transparent, backgroundColor]}
        locations={[0, 0.25, 0.75, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </View>
  ) : null;
};

export const ManagerNickname = ({ nickname }: { nickname?: string }) => (
  <Label size="large" colorRef="onSurfaceVariant" style={styles.shrinking} {...singleLineCropped}>
    {nickname}
  </Label>
);

export const TeamScore = ({ score }: { score: number }) => {
  const translate = useTranslate();
  const localizeNumber = useLocalizeNumber();
  return (
    <View style={styles.score}>
      <Label size="large">{displayNumberOrDash(localizeNumber(score, 1))}</Label>
      <Body size="small" colorRef="onSurfaceVariant" style={styles.shrinking} {...singleLine}>
        {translate('gwCenter.lineups.totalPoints')}
      </Body>
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { bottom: 0, left: 50, pointerEvents: 'none', position: 'absolute', top: 0, width: 200 },
  faint: { height: '100%', opacity: 0.07, width: '100%' },
  shrinking: { flexShrink: 1 },
  score: { alignItems: 'flex-end', flexDirection: 'row', flexShrink: 1, gap: SPACING.xxs, paddingRight: SPACING.s },
});
