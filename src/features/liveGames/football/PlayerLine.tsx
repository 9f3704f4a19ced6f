import { StyleSheet, View } from 'react-native';
import { useGetEventName } from '@/components/games/EventIcon';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { singleLineCropped } from '@/theme/fonts';
import { SMALL_ICON_WIDTH, SPACING } from '@/theme/sizes';
import type { EventPlayer } from './eventPlayers';

/** Half the gap between two events, so that their touch areas meet in the middle. */
export const EVENT_HIT_SLOP = SPACING.m;

interface PlayerLineProps extends EventPlayer {
  isHome: boolean;
  /** Whether this is the first player of the event. */
  isFirst: boolean;
  isLast: boolean;
}

/** A player in an event. Tapping the name opens the player's page. */
export const PlayerLine = ({
  icon,
  secondIcon,
  name = '',
  playerId = '',
  colorRef = 'onSurface',
  isHome,
  isFirst,
  isLast,
}: PlayerLineProps) => {
  const push = useNavigationPush();
  const getEventName = useGetEventName();
  return (
    <View style={[styles.line, !isHome && styles.away]}>
      <View aria-hidden style={[styles.icons, isHome && !!secondIcon && styles.two]}>
        {secondIcon && (
          <View style={styles.second}>
            <Icon name={secondIcon} width={SMALL_ICON_WIDTH} />
          </View>
        )}
        {icon && <Icon name={icon} width={SMALL_ICON_WIDTH} />}
      </View>
      <ThemedTouchableOpacity
        role="link"
        aria-label={[icon, secondIcon]
          .flatMap((iconName) => (iconName ? getEventName(iconName) : []))
          .concat(name)
          .join(', ')}
        disabled={!playerId}
        hitSlop={{ top: isFirst ? EVENT_HIT_SLOP : 2, bottom: isLast ? EVENT_HIT_SLOP : 2 }}
        onPress={() => push('SelectedPlayer', { id: playerId })}
        backgroundColorRef="transparent"
        style={styles.name}
      >
        <Body colorRef={colorRef} {...singleLineCropped}>
          {name}
        </Body>
      </ThemedTouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  away: { flexDirection: 'row-reverse' },
  icons: { alignItems: 'center', justifyContent: 'center', width: 30 },
  // Keeps the second icon away from the name.
  two: { left: -SPACING.xxs },
  second: { left: SMALL_ICON_WIDTH, position: 'absolute' },
  name: { flexShrink: 1 },
});
