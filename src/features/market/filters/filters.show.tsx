import { liveAuctionsOperations } from '@/store/market/liveAuctionsFilters';
import { liveAuctionsFilters } from '@/store/market/liveAuctionsSelectors';
import { AdvancedPriceSelector } from './AdvancedPriceSelector';
import { PresetsFilters } from './PresetsFilters';
import { ScoreFilters } from './ScoreFilters';

const auctions = { select: liveAuctionsFilters, change: liveAuctionsOperations };

export default {
  presets: <PresetsFilters forAuctions />,
  prices: <AdvancedPriceSelector underFloorLabel list={auctions} />,
  scores: <ScoreFilters list={auctions} />,
};
