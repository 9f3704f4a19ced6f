import { StyleSheet, View } from 'react-native';
import { PrivacyTag } from '@/components/watchlists/PrivacyTag';
import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import type { WatchlistRecord } from '@/records/watchlists';
import { SPACING } from '@/theme/sizes';
import { SportTag } from './SportTag';

type Details = Pick<WatchlistRecord, 'sport' | 'nbItems'> & { privacy?: WatchlistRecord['privacy'] };

/** Tags for a watchlist's privacy, sport and number of players. */
export const WatchlistDetailsTags = ({ watchlist: { privacy, sport, nbItems = 0 } }: { watchlist: Details }) => {
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      <PrivacyTag privacy={privacy} />
      <SportTag sport={sport} />
      <DefaultTag neutral icon="PlayerCards" label={`${nbItems} ${translate('player.player', { count: nbItems })}`} />
    </View>
  );
};

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s } });
