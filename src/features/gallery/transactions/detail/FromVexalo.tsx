import type { ComponentProps } from 'react';
import { ETHCard } from './ETHCard';
import { PlayerCard } from './PlayerCard';
import { ValuationCard } from './ValuationCard';

type FromVexaloProps = ComponentProps<typeof PlayerCard> & ComponentProps<typeof ValuationCard>;

/** A card that the manager has bought or won, and what it was worth. */
export const FromVexalo = ({ card, player, values, date }: FromVexaloProps) => (
  <>
    <PlayerCard card={card} player={player} />
    <ETHCard name="VEXALO" />
    <ValuationCard values={values} date={date} />
  </>
);
