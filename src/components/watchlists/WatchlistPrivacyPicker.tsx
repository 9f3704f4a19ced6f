import { StyleSheet, View } from 'react-native';
import type { WatchlistPrivacy } from '@/constants/watchlists';
import { useTranslate } from '@/hooks/useTranslate';
import { getWatchlistPrivacies } from '@/i18n/watchlistOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { Body } from '@/kit/text/Body';
import { useAppSelector, type RootState } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';

interface WatchlistPrivacyPickerProps {
  privacySelectorFunction: (state: RootState) => WatchlistPrivacy;
  onPressItem: (privacy: WatchlistPrivacy) => void;
}

/** Who is to see a watchlist. */
export const WatchlistPrivacyPicker = ({ privacySelectorFunction, onPressItem }: WatchlistPrivacyPickerProps) => {
  const translate = useTranslate();
  const privacy = useAppSelector(privacySelectorFunction);
  return (
    <View style={styles.column}>
      <SegmentedButton data={getWatchlistPrivacies()} selector={privacySelectorFunction} onPressItem={onPressItem} />
      <Body size="small" colorRef="onSurfaceVariant">
        {upperFirst(translate(`watchlists.privacyExplanation.${privacy}`))}
      </Body>
    </View>
  );
};

const styles = StyleSheet.create({ column: { gap: SPACING.s, marginHorizontal: MAIN_CONTAINER_PADDING } });
