import { StyleSheet, View } from 'react-native';
import { useEventName } from '@/components/games/EventIcon';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { singleLineCropped } from '@/theme/fonts';
import { SMALL_ICON_WIDTH, ACTIVE_OPACITIES, SPACING } from '@/theme/sizes';
import type { EventLine } from './eventLines';

/** A finger feels the name up to the middle between two events. */
export const ROOM_AROUND_EVENTS = SPACING.m;

interface PlayerLineProps extends EventLine {
  isHome: boolean;
  /** Of the lines of an event. */
  isFirst: boolean;
  isLast: boolean;
}

/** A player's name leads to his page. */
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
  const getEventName = useEventName();
  return (
    <View style={[styles.line, !isHome && styles.away]}>
      <View aria-hidden style={styles.icons}>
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
          .flatMap((one) => (one ? getEventName(one) : []))
          .concat(name)
          .join(', ')}
        disabled={!playerId}
        hitSlop={{ top: isFirst ? ROOM_AROUND_EVENTS : 2, bottom: isLast ? ROOM_AROUND_EVENTS : 2 }}
        onPress={() => push('SelectedPlayer', { id: playerId })}
        activeOpacity={ACTIVE_OPACITIES.middle}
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
  second: { left: SMALL_ICON_WIDTH, position: 'absolute' },
  name: { flexShrink: 1 },
});
