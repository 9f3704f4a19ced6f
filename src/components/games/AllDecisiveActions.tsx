import { StyleSheet, View } from 'react-native';
import type { FootballPlayerGameStatsRecord } from '@/records/games';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';
import { getDecisiveActions } from '@/utils/decisiveActions';
import { EventIcon } from './EventIcon';

export interface AllDecisiveActionsProps {
  stats?: FootballPlayerGameStatsRecord | null;
  /** The player's position. Only goalkeepers get an icon for a clean sheet. */
  position?: string;
  iconWidth?: number;
  /** Reduces the overlap of the icons. */
  largeSpacing?: boolean;
}

/** Overlapping icons for a football player's decisive actions in a game. */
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
