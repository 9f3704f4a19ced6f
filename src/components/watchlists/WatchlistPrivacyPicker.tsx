import { View } from 'react-native';
import type { WatchlistPrivacy } from '@/constants/watchlists';
import { useWrite } from '@/hooks/useWrite';
import { getWatchlistPrivacies } from '@/i18n/watchlistOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { Body } from '@/kit/text/Body';
import { useAppSelector, type RootState } from '@/store/store';
import { SPACING } from '@/theme/sizes';

export interface WatchlistPrivacyPickerProps {
  onPressItem: (privacy: WatchlistPrivacy) => void;
  /** Gives the chosen one. */
  privacySelectorFunction: (state: RootState) => WatchlistPrivacy;
}

/** Who is to see a watchlist, and what that means. */
export const WatchlistPrivacyPicker = ({ onPressItem, privacySelectorFunction }: WatchlistPrivacyPickerProps) => {
  const write = useWrite();
  const privacy = useAppSelector(privacySelectorFunction);
  return (
    <View style={{ gap: SPACING.s }}>
      <SegmentedButton data={getWatchlistPrivacies()} selector={privacySelectorFunction} onPressItem={onPressItem} />
      <Body size="small" colorRef="onSurfaceVariant">
        {write(`watchlists.privacyExplanation.${privacy}`)}
      </Body>
    </View>
  );
};
