import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { longDateReadable, longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { isTextKey, type TextKey } from '@/i18n/translate';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayerInjuryRecord, PlayerNewsRecord } from '@/records/playerPage';
import { SMALL_ICON_WIDTH, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

const ICONS_BY_INJURY_STATUS: Record<string, 'Questionable' | 'Out' | undefined> = {
  GTD: 'Questionable',
  OUT: 'Out',
  OFS: 'Out',
};

export const PlayerNewStatus = ({ injury: { Status } }: { injury: PlayerInjuryRecord }) => {
  const t = useT();
  const statusKey = `playerPage.newsInjury.${Status}`;
  const icon = ICONS_BY_INJURY_STATUS[Status];
  return (
    <View style={styles.status}>
      <Body size="small">{isTextKey(statusKey) ? t(statusKey) : Status}</Body>
      {icon && <Icon name={icon} width={SMALL_ICON_WIDTH} />}
    </View>
  );
};

/** A player's injury status and expected date of return. */
export const PlayerNewsInjury = ({ injury }: { injury?: PlayerInjuryRecord | null }) => {
  const t = useT();
  const formatDate = useGetLocalizedDate();
  if (!injury) return null;
  const renderColumn = (title: TextKey, content: ReactNode) => (
    <View style={styles.column}>
      <Label colorRef="onSurfaceVariant">{t(title)}</Label>
      {content}
    </View>
  );
  return (
    <>
      <Divider />
      <View style={styles.injury}>
        {renderColumn('playerPage.status', <PlayerNewStatus injury={injury} />)}
        {!!injury.ReturnDate &&
          renderColumn('date.untilDay', <Body size="small">{formatDate(injury.ReturnDate, longLocalizedDate)}</Body>)}
      </View>
    </>
  );
};

export const PlayerNews = ({ news: { news } }: { news: PlayerNewsRecord }) => {
  const t = useT();
  const formatDate = useGetLocalizedDate();
  return (
    <ThemedView style={styles.card}>
      <Title size="small">{news.Headline}</Title>
      <Divider />
      {!!news.DateTime && <Label colorRef="onSurfaceVariant">{formatDate(news.DateTime, longDateReadable)}</Label>}
      <Body size="small">{news.Notes}</Body>
      <Label colorRef="onSurfaceVariant">{t('playerPage.analysis')}</Label>
      <Body size="small">{news.Analysis}</Body>
      {!!news.Injury?.Status && <PlayerNewsInjury injury={news.Injury} />}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: {
    borderRadius: BORDER_RADIUS.large,
    gap: SPACING.s,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    padding: SPACING.m,
  },
  injury: { flexDirection: 'row' },
  column: { flex: 1, gap: SPACING.xxs },
  status: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
