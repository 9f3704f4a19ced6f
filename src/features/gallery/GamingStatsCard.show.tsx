import { GamingStatsCard } from './GamingStatsCard';

const Valuation = ({ all, kept }: { all: string; kept: string }) => (
  <GamingStatsCard isDouble title="Total valuation" value={all} secondaryValue={kept} subText="Current value" />
);

export default {
  'total value and kept value': (
    <>
      <Valuation all="24.5 Ξ" kept="21 Ξ" />
      <Valuation all="24 500 £" kept="21 000 £" />
      <Valuation all="1 234 567 £" kept="1 134 567 £" />
      <Valuation all="---" kept="---" />
    </>
  ),
  'a loss': <GamingStatsCard isVariation title="Realized P/L" value="-112 345 678,90 €" subText="Current value" />,
};
