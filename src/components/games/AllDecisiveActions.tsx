import { StyleSheet, View } from 'react-native';
import type { FootballPlayerGameStatsRecord } from '@/records/games';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';
import { getDecisiveActions } from '@/utils/decisiveActions';
import { EventIcon } from './EventIcon';

export interface AllDecisiveActionsProps {
  stats?: FootballPlayerGameStatsRecord | null;
  /** The position that his card is played at. */
  position?: string;
  iconWidth?: number;
  /** The icons hide less of one another. */
  largeSpacing?: boolean;
}

/** What a football player did in a game, like a hand of cards. */
export const AllDecisiveActions = ({
  stats,
  position,
  iconWidth = SMALL_ICON_WIDTH,
  largeSpacing = false,
}: AllDecisiveActionsProps) => {
  const actions = stats ? getDecisiveActions(stats, position) : [];
  const overlap = largeSpacing ? 6 : iconWidth / 2;
  return actions.length ? (
    <View style={styles.row}>
      {actions.map((icon, i) => (
        <View key={i} style={i > 0 && { marginLeft: -overlap }}>
          <EventIcon name={icon} width={iconWidth} />
        </View>
      ))}
    </View>
  ) : null;
};

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row' } });
