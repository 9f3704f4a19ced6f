import { ScoreFilters } from '@/components/filters/ScoreFilters';
import { auctionsSheet } from '@/store/market/filters';
import { AdvancedPriceSelector } from './AdvancedPriceSelector';
import { PresetsFilters } from './PresetsFilters';

export default {
  presets: <PresetsFilters forAuctions />,
  prices: <AdvancedPriceSelector underFloorLabel list={auctionsSheet} />,
  scores: <ScoreFilters list={auctionsSheet} />,
};
