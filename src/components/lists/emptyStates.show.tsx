import { XSEmptyState } from './XSEmptyState';

export default {
  'in a section': (
    <>
      <XSEmptyState text="No game for your players in this gameweek" />
      <XSEmptyState icon="Equalizer" text="No standings yet" />
    </>
  ),
};
