import { createContext, Fragment, use, useState } from 'react';
import { Sports } from '@/constants/sports';
import { getSelectedTeamsLabel } from '@/i18n/filterLabels';
import { getFootballPositions } from '@/i18n/positionOptions';
import fields from '@/kit/filters/fields.show';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { getTeams } from '@/utils/teams';
import { DynamicBottomSheetList, type MainComponentProps } from './DynamicBottomSheetList';
import { ScrollViewInDynamicList } from './ScrollViewInDynamicList';
import { SubModalButton } from './SubModalButton';

// Only used in the showroom. In the app, the selection is kept in the store and read with selectors.
const NO_SELECTION = { clubs: [] as string[], position: '' };
const SelectionContext = createContext(NO_SELECTION);

const MainPage = ({ openList }: MainComponentProps) => {
  const { clubs, position } = use(SelectionContext);
  const clubsLabel = getSelectedTeamsLabel(clubs, getTeams(Sports.VexaloFootball));
  return (
    <ScrollViewInDynamicList>
      <SubModalButton title="Clubs" subtitle={clubsLabel} onPress={() => openList({ listIndex: 0 })} />
      <SubModalButton title="Position" subtitle={position} onPress={() => openList({ listIndex: 1 })} />
      <SubModalButton disabled title="Season" subtitle="2024" onPress={() => {}} />
      <SubModalButton icon="Jersey" title="Without a second line" tagProps={{ label: 'new' }} onPress={() => {}} />
      {Object.entries(fields).map(([name, field]) => (
        <Fragment key={name}>{field}</Fragment>
      ))}
    </ScrollViewInDynamicList>
  );
};

const FilterSheet = ({ onClose }: { onClose: () => void }) => {
  const [selection, setSelection] = useState(NO_SELECTION);
  return (
    <SelectionContext value={selection}>
      <DynamicBottomSheetList
        mainTitle="Filters"
        MainComponent={MainPage}
        lists={[
          {
            id: 'clubs',
            title: 'Clubs',
            items: getTeams(Sports.VexaloFootball),
            multiChoice: true,
            withSearch: true,
            searchPlaceholder: 'Search a club',
            selectorFunction: () => selection.clubs,
            onPressItem: (club) =>
              setSelection({ ...selection, clubs: getNewValuesOnPressItem(selection.clubs, club) }),
          },
          {
            id: 'positions',
            title: 'Position',
            items: getFootballPositions(),
            selectorFunction: () => selection.position,
            onPressItem: (position) => setSelection({ ...selection, position }),
          },
        ]}
        resultsSelector={() => selection.clubs.length}
        onReset={() => setSelection(NO_SELECTION)}
        onClose={onClose}
      />
    </SelectionContext>
  );
};

export const sheets = { filters: FilterSheet };
