import { View } from 'react-native';
import type { WatchlistPrivacy } from '@/constants/watchlists';
import { useT } from '@/hooks/useT';
import { getWatchlistPrivacyOptions } from '@/i18n/watchlistOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { Body } from '@/kit/text/Body';
import { useAppSelector, type RootState } from '@/store/store';
import { SPACING } from '@/theme/sizes';

export interface WatchlistPrivacyPickerProps {
  onPressItem: (privacy: WatchlistPrivacy) => void;
  privacySelectorFunction: (state: RootState) => WatchlistPrivacy;
}

/** Lets the user select who can see a watchlist, and explains the selected option. */
export const WatchlistPrivacyPicker = ({ onPressItem, privacySelectorFunction }: WatchlistPrivacyPickerProps) => {
  const t = useT();
  const privacy = useAppSelector(privacySelectorFunction);
  return (
    <View style={{ gap: SPACING.s }}>
      <SegmentedButton
        data={getWatchlistPrivacyOptions()}
        selector={privacySelectorFunction}
        onPressItem={onPressItem}
      />
      <Body size="small" colorRef="onSurfaceVariant">
        {t(`watchlists.privacyExplanation.${privacy}`)}
      </Body>
    </View>
  );
};
