import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { SPACING } from '@/theme/scales';
import { capitalize } from '@/utils/texts';

export const NoGameNextGameweekShort = () => {
  const translate = useTranslate();
  return (
    <View style={styles.box}>
      <Body size="small" colorRef="onSurfaceVariant">
        {capitalize(translate('playerPage.noGame'))}
      </Body>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', flex: 1, height: '100%', paddingTop: SPACING.m },
});
