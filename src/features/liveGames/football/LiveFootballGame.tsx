import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LiveGameContainer, type LiveGameContainerProps } from '@/features/liveGames/LiveGameContainer';
import { useTranslate } from '@/hooks/useTranslate';
import { ListContainer } from '@/kit/lists/ListContainer';
import { TabBar } from '@/kit/lists/TabBar';
import { SafetyNet } from '@/kit/SafetyNet';
import type { FullGameRecord } from '@/records/liveGames';
import { isFootballGameData } from '@/store/liveGames/footballMatchData';
import { selectLiveFootballGameById } from '@/store/liveGames/selectors';
import { useAppSelector } from '@/store/store';
import { layout } from '@/theme/layout';
import { upperFirst } from '@/utils/upperFirst';
import { FootballFieldContainer } from './FootballFieldContainer';
import { FootballTeamsContainer } from './FootballTeamsContainer';
import { HeaderCustomTitle } from './HeaderCustomTitle';
import { SummarySkeleton } from './SummarySkeleton';
import { useAnimatedLiveGameHeader } from './useAnimatedLiveGameHeader';

const Tabs = createMaterialTopTabNavigator();

const Summary = ({ game: { gameId, homeCode, awayCode } }: { game: FullGameRecord }) => (
  <>
    <FootballTeamsContainer gameId={gameId} homeDisplayName={homeCode} awayDisplayName={awayCode} />
    <FootballFieldContainer gameId={gameId} />
  </>
);

interface LiveFootballGameProps extends Pick<LiveGameContainerProps, 'refreshing' | 'onRefresh'> {
  gameId: string;
}

/** A football game under a header of its own. Before the line-ups are known there is little but the header. */
export const LiveFootballGame = ({ gameId, ...refresh }: LiveFootballGameProps) => {
  const translate = useTranslate();
  const game = useAppSelector((state) => selectLiveFootballGameById(state, gameId));
  const { scrollHandler, header } = useAnimatedLiveGameHeader();
  if (!game) return null;
  const show = (page: (full: FullGameRecord) => ReactNode) => () =>
    isFootballGameData(game) ? (
      <LiveGameContainer {...refresh} refreshAllowed={game.refreshAllowed ?? false} scrollHandler={scrollHandler}>
        {page(game)}
      </LiveGameContainer>
    ) : (
      <SummarySkeleton text={upperFirst(translate('gwCenter.emptyStates.dataPending'))} />
    );
  return (
    <ListContainer>
      <HeaderCustomTitle game={game} animation={header} />
      <Tabs.Navigator
        backBehavior="none"
        initialLayout={{ width: layout.width }}
        screenLayout={({ children }) => <SafetyNet>{children}</SafetyNet>}
        screenOptions={{ animationEnabled: false, lazy: true, sceneStyle: styles.page }}
        tabBar={(props) => <TabBar {...props} takeAllScreen onSecondary noBorderRadius />}
      >
        <Tabs.Screen name={upperFirst(translate('gwCenter.liveGame.summary'))}>
          {show((full) => (
            <Summary game={full} />
          ))}
        </Tabs.Screen>
      </Tabs.Navigator>
    </ListContainer>
  );
};

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
