import { StyleSheet, View } from 'react-native';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { IconButton, type IconButtonProps } from '@/kit/buttons/IconButton';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { RouteName } from '@/platform/navigation';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSelectedGameweekLabelRef,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { LANDING_PAGE_HEADER_HEIGHT } from '@/theme/gameweekCenter';
import { layout } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';

export interface GameweekCenterPageHeaderProps {
  /** The page's own route. */
  page: RouteName;
  title: string;
  /** In place of the sport. */
  subTitle?: string;
  displayGameweek?: boolean;
  iconRight?: IconButtonProps;
  /** Stands left of the other one. */
  secondIconRight?: IconButtonProps;
}

const GameweekLine = ({ subTitle }: { subTitle?: string }) => {
  const translate = useTranslate();
  const sport = useAppSelector(selectGameweekCenterSport);
  const tag = useAppSelector(selectGameweekCenterSelectedGameweekLabelRef);
  const { gameweekText, datesText } = useGetDisplayableGameweekText()(
    useAppSelector(selectGameweekCenterSelectedGameWeek),
  );
  return (
    <>
      <Body size="small" colorRef="onSecondaryFixed">
        {subTitle ?? upperFirst(translate(`sportsShort.${sport}` as TextKey))}
      </Body>
      <ThemedView backgroundColorRef="white" style={styles.bar} />
      <Body size="small" colorRef="onSecondaryFixed" style={styles.shrinking} {...singleLineCropped}>
        {[upperFirst(translate(tag)), gameweekText, datesText].join(' · ')}
      </Body>
    </>
  );
};

/** Above every page that the gameweek center opens. */
export const GameweekCenterPageHeader = ({
  page,
  title,
  subTitle,
  displayGameweek = true,
  iconRight,
  secondIconRight,
}: GameweekCenterPageHeaderProps) => {
  const goBack = useGoBack();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.header}>
      <View style={styles.line}>
        <IconButton white icon="ChevronLeft" onPress={() => goBack(page)} />
        <Title role="heading" colorRef="onSecondaryFixed" style={styles.title} {...singleLineCropped}>
          {title}
        </Title>
        {secondIconRight && <IconButton white {...secondIconRight} />}
        {iconRight && <IconButton white {...iconRight} />}
      </View>
      {(displayGameweek || !!subTitle) && (
        <View style={styles.secondLine}>
          {displayGameweek ? (
            <GameweekLine subTitle={subTitle} />
          ) : (
            <Body size="small" colorRef="onSecondaryFixed">
              {subTitle}
            </Body>
          )}
        </View>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  header: { height: LANDING_PAGE_HEADER_HEIGHT + layout.topInset, paddingTop: layout.topInset, width: '100%' },
  line: { alignItems: 'center', flexDirection: 'row' },
  title: { flex: 1 },
  secondLine: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, paddingHorizontal: SPACING.l },
  bar: { height: SPACING.m, width: 1 },
  shrinking: { flexShrink: 1 },
});
