import { StyleSheet, View } from 'react-native';
import { longDateFullyReadable } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { ClubImage } from '@/kit/images/ClubImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ManagerInfoRecord } from '@/records/gallery';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import type { IconName } from '@/theme/icons/iconNames';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { SettingsButton } from './SettingsButton';

const StatWithIcon = ({ icon, count, unit }: { icon: IconName; count: number; unit: string }) => (
  <View accessible role="img" aria-label={`${count} ${unit}`} style={styles.figure}>
    <Icon name={icon} width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />
    <Body size="small" colorRef="onSurfaceVariant">
      {count}
    </Body>
  </View>
);

/** The manager's name, start date, and number of rewards and victories. */
export const ManagerBiography = ({ manager, winning_pct: winStats }: ManagerInfoRecord) => {
  const translate = useTranslate();
  const t = useT();
  const getLocalizedDate = useGetLocalizedDate();
  const [rewardCount, victoryCount] = [winStats?.won_cards ?? 0, winStats?.victories ?? 0];
  return (
    <ThemedView style={styles.card}>
      <View style={styles.line}>
        <ClubImage uri={manager?.PictureUrl} size={48} />
        <View style={styles.names}>
          <Title {...singleLineCropped}>{manager?.Nickname}</Title>
          <Label colorRef="onSurfaceVariant" {...singleLineCropped}>
            {manager?.TeamName}
          </Label>
        </View>
        <SettingsButton />
      </View>
      <Divider />
      <View style={styles.line}>
        <Body size="small" colorRef="onSurfaceVariant" {...singleLine} style={styles.names}>
          {`${t('date.since')} ${getLocalizedDate(manager?.CreationDate, longDateFullyReadable)}`}
        </Body>
        <StatWithIcon
          icon="EmojiEvents"
          count={rewardCount}
          unit={translate('gallery.overview.rewards', { count: rewardCount })}
        />
        <StatWithIcon icon="MilitaryTech" count={victoryCount} unit={translate('gallery.stats.totalWinningLineup')} />
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.m, padding: SPACING.m },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m },
  names: { flex: 1 },
  figure: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
