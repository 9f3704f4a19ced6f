import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { getUniqueSports } from '@/i18n/sportOptions';
import { IconButton } from '@/kit/buttons/IconButton';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

/** The sport that the gameweek center shows; a press leads to the others. */
export const SportPicker = () => {
  const translate = useTranslate();
  const push = useNavigationPush();
  const sport = useAppSelector(selectGameweekCenterSport);
  const icon = getUniqueSports().find(({ value }) => value === sport)?.icon ?? 'SportsSoccer';
  return (
    <View style={styles.box}>
      <IconButton
        white
        icon={icon}
        label={upperFirst(translate('sports.sport'))}
        onPress={() => push('GameweekCenterSport')}
      />
    </View>
  );
};

const styles = StyleSheet.create({ box: { alignItems: 'center', height: 48, justifyContent: 'center', width: 48 } });
