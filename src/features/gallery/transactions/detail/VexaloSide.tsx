import type { ComponentProps } from 'react';
import { ETHCard } from './ETHCard';
import { PlayerCard } from './PlayerCard';
import { ValuationCard } from './ValuationCard';

type VexaloSideProps = ComponentProps<typeof PlayerCard> & ComponentProps<typeof ValuationCard>;

/** Vexalo's side of a transaction: a card that was bought at auction or won as a reward, with its value. */
export const VexaloSide = ({ card, player, values, date }: VexaloSideProps) => (
  <>
    <PlayerCard card={card} player={player} />
    <ETHCard name="VEXALO" />
    <ValuationCard values={values} date={date} />
  </>
);
