import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { longDateReadable, longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useWrite } from '@/hooks/useWrite';
import { hasText, type TextKey } from '@/i18n/translate';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayerInjuryRecord, PlayerNewsRecord } from '@/records/playerPage';
import { SMALL_ICON_WIDTH, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

const ICONS: Record<string, 'Questionable' | 'Out' | undefined> = { GTD: 'Questionable', OUT: 'Out', OFS: 'Out' };

export const PlayerNewStatus = ({ injury: { Status } }: { injury: PlayerInjuryRecord }) => {
  const write = useWrite();
  const key = `playerPage.newsInjury.${Status}`;
  const icon = ICONS[Status];
  return (
    <View style={styles.status}>
      <Body size="small">{hasText(key) ? write(key) : Status}</Body>
      {icon && <Icon name={icon} width={SMALL_ICON_WIDTH} />}
    </View>
  );
};

/** How badly a player is hurt, and until when. */
export const PlayerNewsInjury = ({ injury }: { injury?: PlayerInjuryRecord | null }) => {
  const write = useWrite();
  const getDate = useGetLocalizedDate();
  if (!injury) return null;
  const column = (title: TextKey, content: ReactNode) => (
    <View style={styles.column}>
      <Label colorRef="onSurfaceVariant">{write(title)}</Label>
      {content}
    </View>
  );
  return (
    <>
      <Divider />
      <View style={styles.injury}>
        {column('playerPage.status', <PlayerNewStatus injury={injury} />)}
        {!!injury.ReturnDate &&
          column('date.untilDay', <Body size="small">{getDate(injury.ReturnDate, longLocalizedDate)}</Body>)}
      </View>
    </>
  );
};

export const PlayerNews = ({ news: { news } }: { news: PlayerNewsRecord }) => {
  const write = useWrite();
  const getDate = useGetLocalizedDate();
  return (
    <ThemedView style={styles.card}>
      <Title size="small">{news.Headline}</Title>
      <Divider />
      {!!news.DateTime && <Label colorRef="onSurfaceVariant">{getDate(news.DateTime, longDateReadable)}</Label>}
      <Body size="small">{news.Notes}</Body>
      <Label colorRef="onSurfaceVariant">{write('playerPage.analysis')}</Label>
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
