import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GameweekCenterBaseballLiveGamesTabs as Tabs } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import { LiveGameContainer, type LiveGameScroll } from '@/features/liveGames/LiveGameContainer';
import { useIsRealTime, useLiveChannel } from '@/features/liveGames/useLiveChannel';
import { useWrite } from '@/hooks/useWrite';
import { HeaderTabsFlatlist } from '@/kit/lists/HeaderTabsFlatlist';
import { ListContainer } from '@/kit/lists/ListContainer';
import { TabItem } from '@/kit/lists/TabItem';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectBaseballGameIsLive } from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { GameBoxScore } from './GameBoxScore';
import { GameLive } from './GameLive';
import { GameSummary } from './GameSummary';
import { HeaderCustomTitle } from './HeaderCustomTitle';
import { LastPlaysSectionList } from './LastPlaysSectionList';

interface LiveBaseballGameProps extends Pick<LiveGameScroll, 'onRefresh'> {
  gameId: string;
}

/** A baseball game in tabs. A live one has its live view first, any other its summary. */
export const LiveBaseballGame = ({ gameId, ...pull }: LiveBaseballGameProps) => {
  const isLive = useAppSelector((state) => selectBaseballGameIsLive(state, gameId));
  const isRealTime = useIsRealTime();
  useLiveChannel(Sports.VexaloBaseball, gameId, isLive);
  useScoreAsTitle(gameId);

  const tabs = useHeaderTabs(isLive);
  const [chosenTab, setActiveTab] = useState<Tabs>(Tabs.live);
  const activeTab = chosenTab === Tabs.live && !isLive ? Tabs.summary : chosenTab;
  // Once the live view has ended, it doesn't come back by itself.
  if (activeTab !== chosenTab) setActiveTab(activeTab);

  return (
    <>
      <ThemedView backgroundColorRef="secondaryFixed">
        <HeaderTabsFlatlist
          data={tabs}
          renderTabs={({ item }) => (
            <TabItem
              onSecondary
              label={item.name}
              active={item.value === activeTab}
              onPress={() => setActiveTab(item.value)}
            />
          )}
        />
      </ThemedView>
      <ListContainer>
        {activeTab === Tabs.live && <GameLive gameId={gameId} refreshAllowed={!isLive || !isRealTime} {...pull} />}
        {activeTab === Tabs.summary && <GameSummary gameId={gameId} />}
        {activeTab === Tabs.boxScore && <GameBoxScore gameId={gameId} />}
        {activeTab === Tabs.plays && (
          <LiveGameContainer refreshAllowed={false} {...pull} style={styles.plays}>
            <LastPlaysSectionList gameId={gameId} />
          </LiveGameContainer>
        )}
      </ListContainer>
    </>
  );
};

const TITLES = {
  [Tabs.live]: 'gwCenter.liveGame.live',
  [Tabs.summary]: 'gwCenter.liveGame.summary',
  [Tabs.boxScore]: 'gwCenter.liveGame.boxScore',
  [Tabs.plays]: 'gwCenter.liveGame.plays',
} as const;
/** The live view shows the plays too. */
const useHeaderTabs = (isLive: boolean) => {
  const write = useWrite();
  const tabs = isLive ? [Tabs.live, Tabs.summary, Tabs.boxScore] : [Tabs.summary, Tabs.boxScore, Tabs.plays];
  return tabs.map((value) => ({ name: write(TITLES[value]), value }));
};

/** In place of the teams' names in the screen's header. */
const useScoreAsTitle = (gameId: string) => {
  const navigation = useNavigation<NavigationProp<ParamListBase, string, undefined, never, StackNavigationOptions>>();
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <HeaderCustomTitle gameId={gameId} /> });
    return () => navigation.setOptions({ headerTitle: undefined });
  }, [navigation, gameId]);
};

const styles = StyleSheet.create({
  plays: { paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
});
