import { StyleSheet, View } from 'react-native';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { getGameweekLabelRef } from '@/i18n/gameweekTexts';
import { IconButton, type IconButtonProps } from '@/kit/buttons/IconButton';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { RouteName } from '@/platform/navigation';
import {
  selectLineupBuilderCurrentGameweekNumber,
  selectLineupBuilderNextGameweekNumber,
  selectLineupBuilderPreviousGameweekNumber,
  selectLineupBuilderSelectedGameweek,
  selectLineupBuilderSport,
} from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { ICON_BUTTON_LENGTH } from '@/theme/buttonSizes';
import { singleLine } from '@/theme/fonts';
import { HEADER_HEIGHT_WITHOUT_TOP_INSET, layout } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { getFullGameweekStatus } from '@/utils/gameweeks';
import { upperFirst } from '@/utils/upperFirst';

interface LineupBuilderPageHeaderProps {
  title: string;
  /** The page that shows it. */
  page: RouteName;
  displayGameweek?: boolean;
  /** In place of the sport. */
  subTitle?: string;
  /** At most two, the last one at the edge. */
  rightButtons?: readonly IconButtonProps[];
}

/** Above the pages behind the lineup builder's home. */
export const LineupBuilderPageHeader = ({
  title,
  page,
  displayGameweek = true,
  subTitle,
  rightButtons = [],
}: LineupBuilderPageHeaderProps) => {
  const translate = useTranslate();
  const goBack = useGoBack();
  const getText = useGetDisplayableGameweekText();
  const sport = useAppSelector(selectLineupBuilderSport);
  const gameweek = useAppSelector(selectLineupBuilderSelectedGameweek);
  const status = getFullGameweekStatus(
    gameweek,
    useAppSelector(selectLineupBuilderCurrentGameweekNumber),
    useAppSelector(selectLineupBuilderNextGameweekNumber),
    useAppSelector(selectLineupBuilderPreviousGameweekNumber),
  );
  const { gameweekText, datesText } = getText(gameweek);
  const label = upperFirst(translate(getGameweekLabelRef(status)));
  const subject = subTitle ?? (displayGameweek ? upperFirst(translate(`sportsShort.${sport}`)) : undefined);
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.header}>
      <View style={styles.line}>
        <IconButton white icon="ChevronLeft" onPress={() => goBack(page)} />
        <Title colorRef="white" role="heading" style={styles.title} {...singleLine}>
          {title}
        </Title>
        {rightButtons.map((button) => (
          <IconButton white key={button.icon} {...button} />
        ))}
      </View>
      {!!subject && (
        <View style={[styles.line, styles.indented]}>
          <Body size="small" colorRef="white">
            {subject}
          </Body>
          {displayGameweek && (
            <>
              <ThemedView backgroundColorRef="outlineVariant" style={styles.separator} />
              <Body size="small" colorRef="white">
                {[label, gameweekText, datesText].join(' · ')}
              </Body>
            </>
          )}
        </View>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  header: {
    height: HEADER_HEIGHT_WITHOUT_TOP_INSET + layout.topInset,
    justifyContent: 'center',
    paddingTop: layout.topInset,
    width: '100%',
  },
  line: { alignItems: 'center', flexDirection: 'row' },
  title: { flex: 1 },
  indented: { paddingLeft: ICON_BUTTON_LENGTH },
  separator: { height: SPACING.m, marginHorizontal: SPACING.s, width: 1 },
});
