import { SmallEmptyState } from './SmallEmptyState';
import { XSEmptyState } from './XSEmptyState';

export default {
  'for a list': (
    <>
      <SmallEmptyState text="You have no card that matches these filters" />
      <SmallEmptyState
        withMarginTop={false}
        icon="trophy"
        text="No rewards yet"
        subText="They appear here once the gameweek has ended and every lineup is ranked."
      />
    </>
  ),
  'for a section': (
    <>
      <XSEmptyState text="No game for your players in this gameweek" />
      <XSEmptyState icon="Equalizer" text="No standings yet" />
    </>
  ),
};
