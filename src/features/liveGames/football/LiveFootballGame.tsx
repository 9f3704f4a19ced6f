import type { ReactNode } from 'react';
import { PageTabs } from '@/components/PageTabs';
import { LiveGameContainer, type LiveGameScrollProps } from '@/features/liveGames/LiveGameContainer';
import { useFrameDelayedValue } from '@/hooks/useFrameDelayedValue';
import { useT } from '@/hooks/useT';
import { ListContainer } from '@/kit/lists/ListContainer';
import type { FootballGameWithProgress } from '@/records/liveGames';
import { isFootballGameData } from '@/store/liveGames/footballMatchData';
import { selectLiveFootballGameById } from '@/store/liveGames/selectors';
import { useAppSelector } from '@/store/store';
import { FootballFieldContainer } from './FootballFieldContainer';
import { FootballTeamsContainer } from './FootballTeamsContainer';
import { HeaderCustomTitle } from './HeaderCustomTitle';
import { MatchSections } from './MatchSections';
import { PlayersSections } from './PlayersSections';
import { PlaysSections } from './PlaysSections';
import { SummarySkeleton } from './SummarySkeleton';
import { useAnimatedLiveGameHeader } from './useAnimatedLiveGameHeader';

type TabRenderer = (game: FootballGameWithProgress, scrollProps: LiveGameScrollProps) => ReactNode;

const SummaryTab = ({ game, scrollProps }: { game: FootballGameWithProgress; scrollProps: LiveGameScrollProps }) => {
  // Renders the pitch first, and the sections below it in the next frame.
  const shouldRenderSections = useFrameDelayedValue(true, false);
  return (
    <LiveGameContainer {...scrollProps}>
      <FootballTeamsContainer gameId={game.gameId} homeDisplayName={game.homeCode} awayDisplayName={game.awayCode} />
      <FootballFieldContainer gameId={game.gameId} />
      {shouldRenderSections && <MatchSections game={game} />}
    </LiveGameContainer>
  );
};
const renderSummary: TabRenderer = (game, scrollProps) => <SummaryTab game={game} scrollProps={scrollProps} />;
const renderCommentary: TabRenderer = ({ gameId }, scrollProps) => <PlaysSections gameId={gameId} {...scrollProps} />;
const renderPlayers: TabRenderer = (game, scrollProps) => (
  <LiveGameContainer {...scrollProps}>
    <PlayersSections game={game} />
  </LiveGameContainer>
);
const GAME_TABS = [
  { title: 'gwCenter.liveGame.summary', page: renderSummary },
  { title: 'gwCenter.liveGame.commentary', page: renderCommentary },
  { title: 'gwCenter.liveGame.players', page: renderPlayers },
] as const;

interface LiveFootballGameProps extends Pick<LiveGameScrollProps, 'onRefresh'> {
  gameId: string;
}

/** Shows a football game in tabs below a custom header. The tabs show a placeholder until the lineups are available. */
export const LiveFootballGame = ({ gameId, ...refreshProps }: LiveFootballGameProps) => {
  const t = useT();
  const game = useAppSelector((state) => selectLiveFootballGameById(state, gameId));
  const { scrollY, header } = useAnimatedLiveGameHeader();
  if (!game) return null;
  const scrollProps = { ...refreshProps, refreshAllowed: game.refreshAllowed ?? false, scrollY };
  return (
    <ListContainer>
      <HeaderCustomTitle game={game} animation={header} />
      <PageTabs
        bar={{ onSecondary: true, noBorderRadius: true }}
        tabs={GAME_TABS.map(({ title, page }) => ({
          title,
          render: () =>
            isFootballGameData(game) ? (
              page(game, scrollProps)
            ) : (
              <SummarySkeleton text={t('gwCenter.emptyStates.dataPending')} />
            ),
        }))}
      />
    </ListContainer>
  );
};
