import { StyleSheet, View } from 'react-native';
import type { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { getUniqueSports } from '@/i18n/sportOptions';
import { IconButton } from '@/kit/buttons/IconButton';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector, type RootState } from '@/store/store';

export interface SportPickerProps {
  sportSelector?: (state: RootState) => Sports;
  /** Where the others are. */
  route?: 'GameweekCenterSport' | 'LineupBuilderSport';
}

/** The sport that a screen shows, at first that of the gameweek center; a press leads to the others. */
export const SportPicker = ({
  sportSelector = selectGameweekCenterSport,
  route = 'GameweekCenterSport',
}: SportPickerProps) => {
  const write = useWrite();
  const push = useNavigationPush();
  const sport = useAppSelector(sportSelector);
  const icon = getUniqueSports().find(({ value }) => value === sport)?.icon ?? 'SportsSoccer';
  return (
    <View style={styles.box}>
      <IconButton white icon={icon} label={write('sports.sport')} onPress={() => push(route)} />
    </View>
  );
};

const styles = StyleSheet.create({ box: { alignItems: 'center', height: 48, justifyContent: 'center', width: 48 } });
