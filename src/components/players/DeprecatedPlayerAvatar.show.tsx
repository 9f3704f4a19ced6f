import { Sports } from '@/constants/sports';
import { ThemedView } from '@/kit/themed/ThemedView';
import { DeprecatedPlayerAvatar } from './DeprecatedPlayerAvatar';
import { UnknownPlayerAvatar } from './UnknownPlayerAvatar';

const PLACEHOLDER_SPORTS = [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball, undefined];

export default {
  'without a picture': PLACEHOLDER_SPORTS.map((sport) => (
    <UnknownPlayerAvatar key={sport ?? 'none'} size={80} sport={sport} />
  )),
  'sizes, border, ring with captain badge, low opacity': (
    <>
      <DeprecatedPlayerAvatar sport={Sports.VexaloFootball} />
      <DeprecatedPlayerAvatar small sport={Sports.VexaloFootball} />
      <DeprecatedPlayerAvatar xs sport={Sports.VexaloFootball} />
      <DeprecatedPlayerAvatar withBorder sport={Sports.VexaloBaseball} />
      <DeprecatedPlayerAvatar emphasized captainBadge sport={Sports.VexaloBasketball} />
      <DeprecatedPlayerAvatar lowOpacity sport={Sports.VexaloFootball} />
    </>
  ),
  'on a pitch': (
    <ThemedView backgroundColorRef="graphicGrassFieldBackground" style={{ flexDirection: 'row', padding: 8 }}>
      <DeprecatedPlayerAvatar onField sport={Sports.VexaloFootball} />
      <DeprecatedPlayerAvatar onField emphasized captainBadge sport={Sports.VexaloFootball} />
    </ThemedView>
  ),
};
