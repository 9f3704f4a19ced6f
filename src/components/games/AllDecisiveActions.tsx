import { StyleSheet, View } from 'react-native';
import type { FootballPlayerGameStatsRecord } from '@/records/games';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';
import { getDecisiveActions } from '@/utils/decisiveActions';
import { EventIcon } from './EventIcon';

export interface AllDecisiveActionsProps {
  stats?: FootballPlayerGameStatsRecord | null;
  /** The position in which the player's card is used. */
  position?: string;
  iconWidth?: number;
  /** Reduces the overlap of the icons. */
  largeSpacing?: boolean;
}

/** The decisive actions of a football player in a game, as overlapping icons. */
export const AllDecisiveActions = ({
  stats,
  position,
  iconWidth = SMALL_ICON_WIDTH,
  largeSpacing = false,
}: AllDecisiveActionsProps) => {
  const icons = stats ? getDecisiveActions(stats, position) : [];
  const overlap = largeSpacing ? 6 : iconWidth / 2;
  return icons.length ? (
    <View style={styles.row}>
      {icons.map((icon, i) => (
        <View key={i} style={i > 0 && { marginLeft: -overlap }}>
          <EventIcon name={icon} width={iconWidth} />
        </View>
      ))}
    </View>
  ) : null;
};

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row' } });
