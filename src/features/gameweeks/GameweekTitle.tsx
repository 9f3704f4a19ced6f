import { StyleSheet, View } from 'react-native';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSelectedGameweekLabelTitle,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/scales';

/** "Live gameweek", and its dates. */
export const GameweekTitle = () => {
  const getText = useGetDisplayableGameweekText();
  return (
    <View style={styles.row}>
      <Title size="large" role="heading" style={styles.title}>
        {useAppSelector(selectGameweekCenterSelectedGameweekLabelTitle)}
      </Title>
      <Body colorRef="onSurfaceVariant">{getText(useAppSelector(selectGameweekCenterSelectedGameWeek)).datesText}</Body>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, justifyContent: 'space-between' },
  title: { flexShrink: 1 },
});
