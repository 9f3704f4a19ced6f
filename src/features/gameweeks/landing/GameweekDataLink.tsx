import { LandingTile } from './LandingTile';

/** Tile that links to the scores of all players in the gameweek. */
export const GameweekDataLink = () => <LandingTile title="gwCenter.landing.gameweekData" page="GameweekData" />;
