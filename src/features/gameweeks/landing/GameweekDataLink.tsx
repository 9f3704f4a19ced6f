import { LandingTile } from './LandingTile';

/** Tile that links to the gameweek's players, ranked by score. */
export const GameweekDataLink = () => <LandingTile title="gwCenter.landing.gameweekData" page="GameweekData" />;
