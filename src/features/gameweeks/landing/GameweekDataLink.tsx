import { LandingTile } from './LandingTile';

/** To the players of the gameweek by what they scored. */
export const GameweekDataLink = () => <LandingTile title="gwCenter.landing.gameweekData" page="GameweekData" />;
