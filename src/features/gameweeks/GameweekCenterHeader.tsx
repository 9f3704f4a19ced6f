import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SportPicker } from '@/components/gameweeks/SportPicker';
import type { GameweekCenterTab } from '@/constants/gameweeks';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { HeaderTabsFlatlist } from '@/kit/lists/HeaderTabsFlatlist';
import { TabItem } from '@/kit/lists/TabItem';
import { headerStyles } from '@/kit/text/headerStyles';
import { Divider } from '@/kit/themed/Divider';
import { selectGameweekCenterSelectedTab, selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { setGameweekCenterTab } from '@/store/gameweeks/gameweekCenterSlice';
import { selectGameweekByOffset } from '@/store/gameweeks/selection';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GAMEWEEK_CENTER_PAGES } from './gameweekCenterTabs';
import { GameweekText } from './GameweekText';
import type { useAnimatedGWCenterHeader } from './useAnimatedGWCenterHeader';

interface HeaderTab {
  name: string;
  value: GameweekCenterTab;
}
const renderGameweekCenterTabs = ({ item }: { item: HeaderTab }) => <GameweekCenterTab item={item} />;

const GameweekCenterTab = ({ item }: { item: HeaderTab }) => {
  const dispatch = useAppDispatch();
  const active = useAppSelector(selectGameweekCenterSelectedTab) === item.value;
  return (
    <TabItem onSecondary label={item.name} active={active} onPress={() => dispatch(setGameweekCenterTab(item.value))} />
  );
};

type GameweekCenterHeaderProps = Pick<
  ReturnType<typeof useAnimatedGWCenterHeader>,
  'firstLineOpacityAnim' | 'verticalShiftAnim'
>;

/**
 * Header of the gameweek center for basketball and baseball, with the sport, gameweek and tabs. Only the tabs stay
 * visible while the list is scrolled.
 */
export const GameweekCenterHeader = ({ firstLineOpacityAnim, verticalShiftAnim }: GameweekCenterHeaderProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const sport = useAppSelector(selectGameweekCenterSport);
  const activeTab = useAppSelector(selectGameweekCenterSelectedTab);
  const pages = GAMEWEEK_CENTER_PAGES[sport] ?? [];
  const tabs = pages.map(({ tab, title }) => ({ value: tab, name: t(title) }));

  // The tab bar scrolls to the active tab only when a sport is opened. After that, only the user scrolls it.
  const [lastScrolledSport, setLastScrolledSport] = useState<string>();
  const activeIndex = tabs.findIndex(({ value }) => value === activeTab);
  return (
    <Animated.View style={[headerStyles.headerContainer, verticalShiftAnim]}>
      <CustomStatusbar />
      <Animated.View style={[styles.firstLine, firstLineOpacityAnim]}>
        <SportPicker />
        <GameweekText />
        <IconButton
          white
          closed={['right']}
          icon="ChevronLeft"
          label={t('app.previousGameweek')}
          onPress={() => dispatch(selectGameweekByOffset(-1))}
        />
        <Divider colorRef="white" height={24} style={styles.separator} />
        <IconButton
          white
          closed={['left']}
          icon="ChevronRight"
          label={t('app.nextGameweek')}
          onPress={() => dispatch(selectGameweekByOffset(1))}
        />
      </Animated.View>
      <View style={styles.tabs}>
        <HeaderTabsFlatlist
          data={tabs}
          renderTabs={renderGameweekCenterTabs}
          scrollToTabIndex={lastScrolledSport === sport ? -1 : activeIndex}
          scrollComplete={() => setLastScrolledSport(sport)}
        />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  firstLine: { alignItems: 'center', flexDirection: 'row', height: 48 },
  separator: { opacity: 0.5 },
  tabs: { height: 48 },
});
