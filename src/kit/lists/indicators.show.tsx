import { ListIndexIndicators } from './ListIndexIndicators';
import { LiveCircle } from './LiveCircle';
import { ProgressBar } from './ProgressBar';

export default {
  progress: [0, 0.01, 0.5, 1].map((progress) => <ProgressBar key={progress} progress={progress} />),
  'large progress bar with square ends': (
    <ProgressBar isSquare progress={0.4} lineWidth={160} lineHeight={8} colorRef="primary" />
  ),
  'page indicators of a carousel': (
    <>
      <ListIndexIndicators numberOfItems={4} activeIndex={1} />
      <ListIndexIndicators highContrast numberOfItems={3} activeIndex={0} />
    </>
  ),
  live: <LiveCircle />,
};
