import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { IconButton, type IconButtonProps } from '@/kit/buttons/IconButton';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { RouteName } from '@/platform/navigation';
import { singleLineCropped } from '@/theme/fonts';
import { LANDING_PAGE_HEADER_HEIGHT } from '@/theme/gameweekCenterSizes';
import { ICON_BUTTON_LENGTH, layout, SPACING } from '@/theme/sizes';

interface GameweekPageHeaderProps {
  /** The route that the back button closes. */
  page: RouteName;
  title: string;
  /** Shown below the title, before the gameweek. */
  subTitle?: string;
  gameweek?: string;
  /** Shown to the right of the title, from left to right. */
  buttons?: readonly (IconButtonProps | undefined)[];
}

/** The header of a screen about a single gameweek. */
export const GameweekPageHeader = ({ page, title, subTitle, gameweek, buttons = [] }: GameweekPageHeaderProps) => {
  const goBack = useGoBack();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.header}>
      <View style={styles.line}>
        <IconButton white icon="ChevronLeft" onPress={() => goBack(page)} />
        <Title role="heading" colorRef="onSecondaryFixed" style={styles.title} {...singleLineCropped}>
          {title}
        </Title>
        {buttons.map((button) => button && <IconButton white key={button.icon} {...button} />)}
      </View>
      <View style={styles.secondLine}>
        {!!subTitle && (
          <Body size="small" colorRef="onSecondaryFixed">
            {subTitle}
          </Body>
        )}
        {!!gameweek && (
          <>
            <Divider colorRef="white" height={SPACING.m} />
            <Body size="small" colorRef="onSecondaryFixed" style={styles.shrinking} {...singleLineCropped}>
              {gameweek}
            </Body>
          </>
        )}
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  header: { height: LANDING_PAGE_HEADER_HEIGHT + layout.topInset, paddingTop: layout.topInset, width: '100%' },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  title: { flex: 1 },
  secondLine: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    paddingLeft: ICON_BUTTON_LENGTH + SPACING.xxs,
    paddingRight: SPACING.l,
  },
  shrinking: { flexShrink: 1 },
});
