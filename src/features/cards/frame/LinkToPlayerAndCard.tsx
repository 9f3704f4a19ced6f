import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { getVexaloCardLink } from '@/api/getVexaloCardLink';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { goToExternalLink } from '@/platform/externalLinks';
import { navigate } from '@/platform/navigation';
import type { CardRecord, LiteCardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { BUTTON_HEIGHT } from '@/theme/buttonSizes';
import { layout, MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { getCardFields } from '@/utils/cards';
import { upperFirst } from '@/utils/upperFirst';

/** What the foot covers of a sheet, besides the phone's own bar. */
export const LINK_TO_PLAYER_HEIGHT = BUTTON_HEIGHT + 2 * SPACING.l;

interface LinkToPlayerAndCardProps {
  card: CardRecord | LiteCardRecord;
  player?: PlayerRecord;
  /** Closes the sheet, before a button leads elsewhere. */
  onPress: () => void;
}

/** The foot of a card's sheet. */
export const LinkToPlayerAndCard = ({ card, player, onPress }: LinkToPlayerAndCardProps) => {
  const translate = useTranslate();
  const { Season = 0, Scarcity, SerialNumber = 0 } = getCardFields(card);
  return (
    <Animated.View
      entering={FadeIn.delay(100)}
      style={[styles.foot, { backgroundColor: useThemeColor('surfaceContainerHighest') }]}
    >
      <FilledButton
        secondary
        title={upperFirst(translate('buttons.viewPlayerInfo'))}
        disabled={!player}
        onPress={() => {
          onPress();
          navigate('SelectedPlayer', { id: player?.PlayerId ?? '' });
        }}
      />
      <FilledButton
        primary
        title={upperFirst(translate('buttons.viewCardOnVexalo'))}
        disabled={!player}
        onPress={() => {
          onPress();
          void goToExternalLink(getVexaloCardLink(player?.Slug ?? '', Season, Scarcity, SerialNumber, player?.Sport));
        }}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  foot: {
    bottom: 0,
    flexDirection: 'row',
    gap: SPACING.m,
    height: BUTTON_HEIGHT + SPACING.l + Math.max(SPACING.l, layout.bottomInset),
    left: 0,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: SPACING.l,
    position: 'absolute',
    right: 0,
  },
});
