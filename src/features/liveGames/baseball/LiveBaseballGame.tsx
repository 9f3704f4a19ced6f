import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GameweekCenterBaseballLiveGamesTabs as Tabs } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import { LiveGameContainer, type LiveGameScrollProps } from '@/features/liveGames/LiveGameContainer';
import { useHasLiveConnection, useLiveChannel } from '@/features/liveGames/useLiveChannel';
import { useT } from '@/hooks/useT';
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

interface LiveBaseballGameProps extends Pick<LiveGameScrollProps, 'onRefresh'> {
  gameId: string;
}

/** Shows a baseball game in tabs. Live games open in the live tab, other games in the summary. */
export const LiveBaseballGame = ({ gameId, ...refreshProps }: LiveBaseballGameProps) => {
  const isLive = useAppSelector((state) => selectBaseballGameIsLive(state, gameId));
  const hasLiveConnection = useHasLiveConnection();
  useLiveChannel(Sports.VexaloBaseball, gameId, isLive);
  useScoreAsTitle(gameId);

  const tabs = useHeaderTabs(isLive);
  const [selectedTab, setActiveTab] = useState<Tabs>(Tabs.live);
  const activeTab = selectedTab === Tabs.live && !isLive ? Tabs.summary : selectedTab;
  // Keeps the summary selected even if the game goes live later.
  if (activeTab !== selectedTab) setActiveTab(activeTab);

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
        {activeTab === Tabs.live && (
          <GameLive gameId={gameId} refreshAllowed={!isLive || !hasLiveConnection} {...refreshProps} />
        )}
        {activeTab === Tabs.summary && <GameSummary gameId={gameId} />}
        {activeTab === Tabs.boxScore && <GameBoxScore gameId={gameId} />}
        {activeTab === Tabs.plays && (
          <LiveGameContainer refreshAllowed={false} {...refreshProps} style={styles.plays}>
            <LastPlaysSectionList gameId={gameId} />
          </LiveGameContainer>
        )}
      </ListContainer>
    </>
  );
};

const TAB_TITLE_KEYS = {
  [Tabs.live]: 'gwCenter.liveGame.live',
  [Tabs.summary]: 'gwCenter.liveGame.summary',
  [Tabs.boxScore]: 'gwCenter.liveGame.boxScore',
  [Tabs.plays]: 'gwCenter.liveGame.plays',
} as const;
/** Returns the game's tabs. Live games have no plays tab, because the live tab includes the plays. */
const useHeaderTabs = (isLive: boolean) => {
  const t = useT();
  const tabs = isLive ? [Tabs.live, Tabs.summary, Tabs.boxScore] : [Tabs.summary, Tabs.boxScore, Tabs.plays];
  return tabs.map((tab) => ({ name: t(TAB_TITLE_KEYS[tab]), value: tab }));
};

/** Shows the score in the screen's header instead of the team names. */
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
