import { Sports } from '@/constants/sports';
import { ThemedView } from '@/kit/themed/ThemedView';
import { PlayerAvatar } from './PlayerAvatar';

const toSvgUrl = (content: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 70 100">${content}</svg>`)}`;
const portrait = toSvgUrl(
  '<circle cx="35" cy="32" r="20" fill="#C98A5E"/><path d="M5 100V75q0-18 30-18t30 18v25" fill="#0375DE"/>',
);
const card = toSvgUrl('<path d="M0 0h70v100H0z" fill="#DAA658"/><circle cx="35" cy="45" r="20" fill="#C98A5E"/>');

export default {
  'player picture, card picture, placeholders': (
    <>
      <PlayerAvatar avatar={portrait} />
      <PlayerAvatar cardPicture avatar={card} />
      <PlayerAvatar avatar="" sport={Sports.VexaloFootball} />
      <PlayerAvatar sport={Sports.VexaloBasketball} />
      <PlayerAvatar sport={Sports.VexaloBaseball} />
      <PlayerAvatar />
    </>
  ),
  'small, extra small, captain': (
    <>
      <PlayerAvatar small avatar={portrait} />
      <PlayerAvatar xs avatar={portrait} />
      <PlayerAvatar captainBadge avatar={portrait} />
      <PlayerAvatar small captainBadge sport={Sports.VexaloFootball} />
    </>
  ),
  'on a pitch, with and without emphasis': (
    <ThemedView backgroundColorRef="graphicGrassFieldBackground" style={{ flexDirection: 'row', gap: 8, padding: 8 }}>
      <PlayerAvatar onField avatar={portrait} />
      <PlayerAvatar onField emphasized avatar={portrait} />
      <PlayerAvatar onField sport={Sports.VexaloFootball} />
      <PlayerAvatar onField emphasized sport={Sports.VexaloFootball} />
    </ThemedView>
  ),
};
