import type { ReactNode } from 'react';
import { PageTabs } from '@/components/PageTabs';
import { LiveGameContainer, type LiveGameScroll } from '@/features/liveGames/LiveGameContainer';
import { useFrameLater } from '@/hooks/useFrameLater';
import { useWrite } from '@/hooks/useWrite';
import { ListContainer } from '@/kit/lists/ListContainer';
import type { ShownFootballGame } from '@/records/liveGames';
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

type Page = (game: ShownFootballGame, scroll: LiveGameScroll) => ReactNode;

const Summary = ({ game, scroll }: { game: ShownFootballGame; scroll: LiveGameScroll }) => {
  // The pitch is there at once; what lies below it follows.
  const isFilled = useFrameLater(true, false);
  return (
    <LiveGameContainer {...scroll}>
      <FootballTeamsContainer gameId={game.gameId} homeDisplayName={game.homeCode} awayDisplayName={game.awayCode} />
      <FootballFieldContainer gameId={game.gameId} />
      {isFilled && <MatchSections game={game} />}
    </LiveGameContainer>
  );
};
const summary: Page = (game, scroll) => <Summary game={game} scroll={scroll} />;
const commentary: Page = ({ gameId }, scroll) => <PlaysSections gameId={gameId} {...scroll} />;
const players: Page = (game, scroll) => (
  <LiveGameContainer {...scroll}>
    <PlayersSections game={game} />
  </LiveGameContainer>
);
const PAGES = [
  { title: 'gwCenter.liveGame.summary', page: summary },
  { title: 'gwCenter.liveGame.commentary', page: commentary },
  { title: 'gwCenter.liveGame.players', page: players },
] as const;

interface LiveFootballGameProps extends Pick<LiveGameScroll, 'onRefresh'> {
  gameId: string;
}

/** A football game under a header of its own. Before the line-ups are known there is little but the header. */
export const LiveFootballGame = ({ gameId, ...refresh }: LiveFootballGameProps) => {
  const write = useWrite();
  const game = useAppSelector((state) => selectLiveFootballGameById(state, gameId));
  const { scrollY, header } = useAnimatedLiveGameHeader();
  if (!game) return null;
  const scroll = { ...refresh, refreshAllowed: game.refreshAllowed ?? false, scrollY };
  return (
    <ListContainer>
      <HeaderCustomTitle game={game} animation={header} />
      <PageTabs
        bar={{ onSecondary: true, noBorderRadius: true }}
        tabs={PAGES.map(({ title, page }) => ({
          title,
          render: () =>
            isFootballGameData(game) ? (
              page(game, scroll)
            ) : (
              <SummarySkeleton text={write('gwCenter.emptyStates.dataPending')} />
            ),
        }))}
      />
    </ListContainer>
  );
};
