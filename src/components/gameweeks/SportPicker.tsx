import { StyleSheet, View } from 'react-native';
import type { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { getUniqueSports } from '@/i18n/sportOptions';
import { IconButton } from '@/kit/buttons/IconButton';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector, type RootState } from '@/store/store';

export interface SportPickerProps {
  sportSelector?: (state: RootState) => Sports;
  /** The route in which the user selects the sport. */
  route?: 'GameweekCenterSport' | 'LineupBuilderSport';
}

/**
 * A button that shows the icon of the selected sport and opens the list of sports. Uses the gameweek center's sport by
 * default.
 */
export const SportPicker = ({
  sportSelector = selectGameweekCenterSport,
  route = 'GameweekCenterSport',
}: SportPickerProps) => {
  const t = useT();
  const push = useNavigationPush();
  const sport = useAppSelector(sportSelector);
  const icon = getUniqueSports().find(({ value }) => value === sport)?.icon ?? 'SportsSoccer';
  return (
    <View style={styles.box}>
      <IconButton white icon={icon} label={t('sports.sport')} onPress={() => push(route)} />
    </View>
  );
};

const styles = StyleSheet.create({ box: { alignItems: 'center', height: 48, justifyContent: 'center', width: 48 } });
