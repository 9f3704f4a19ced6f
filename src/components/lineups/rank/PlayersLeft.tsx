import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { LiveCircle } from '@/kit/lists/LiveCircle';
import { Label } from '@/kit/text/Label';
import { DISABLED_OPACITY, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

export interface PlayersLeftProps {
  /** The number of cards that have yet to play. */
  cardsLeft?: number;
  /** The number of cards that are playing now. */
  cardsLive?: number;
  iconColorRef?: ColorRef;
  /** Whether the background is gold, silver or bronze, which looks the same in both themes. */
  isPodium?: boolean;
}

/** Shows how many cards of a lineup can still earn points. */
export const PlayersLeft = ({
  cardsLeft = 0,
  cardsLive = 0,
  iconColorRef = 'onSurfaceVariant',
  isPodium = false,
}: PlayersLeftProps) => {
  const translate = useTranslate();
  return (
    <View style={styles.column}>
      <View style={[styles.column, cardsLeft === 0 && styles.dimmed]}>
        <View style={styles.icon}>
          <Icon name="PlayerCards" colorRef={iconColorRef} forceLight={isPodium} width={28} />
          <View style={styles.number}>
            <Label size="small" colorRef={isPodium ? 'white' : 'surfaceContainer'}>
              {cardsLeft}
            </Label>
          </View>
        </View>
        <Label size="small" colorRef={iconColorRef} forceLight={isPodium}>
          {translate('gwCenter.lineups.playersLeft', { count: cardsLeft })}
        </Label>
      </View>
      {cardsLive > 0 && (
        <View style={styles.live}>
          <LiveCircle />
          <Label size="small" colorRef={iconColorRef} forceLight={isPodium}>
            {`${cardsLive} ${translate('gwCenter.lineups.live')}`}
          </Label>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  dimmed: { opacity: DISABLED_OPACITY },
  icon: { alignItems: 'center', justifyContent: 'center' },
  number: { position: 'absolute' },
  live: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
