import { ScoreFilters } from '@/components/filters/ScoreFilters';
import { ScoreSelectors } from '@/components/filters/ScoreSelectors';
import { auctionsSheet } from '@/store/market/filters';
import { AdvancedPriceSelector } from './AdvancedPriceSelector';
import { PresetsFilters } from './PresetsFilters';

export default {
  presets: <PresetsFilters forAuctions />,
  prices: <AdvancedPriceSelector underFloorLabel list={auctionsSheet} />,
  scores: <ScoreFilters list={auctionsSheet} Selectors={ScoreSelectors} />,
};
