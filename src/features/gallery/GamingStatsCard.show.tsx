import { GamingStatsCard } from './GamingStatsCard';

const Worth = ({ all, kept }: { all: string; kept: string }) => (
  <GamingStatsCard isDouble title="Total valuation" value={all} secondaryValue={kept} subText="Current value" />
);

export default {
  'what cards are worth, and how much of it is kept': (
    <>
      <Worth all="24.5 Ξ" kept="21 Ξ" />
      <Worth all="24 500 £" kept="21 000 £" />
      <Worth all="1 234 567 £" kept="1 134 567 £" />
      <Worth all="---" kept="---" />
    </>
  ),
  'a loss': <GamingStatsCard isVariation title="Realized P/L" value="-112 345 678,90 €" subText="Current value" />,
};
