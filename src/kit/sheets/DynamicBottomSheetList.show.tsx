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

// Screens keep what is chosen in the store, and read it with selectors.
const NOTHING = { clubs: [] as string[], position: '' };
const Chosen = createContext(NOTHING);

const Main = ({ openList }: MainComponentProps) => {
  const { clubs, position } = use(Chosen);
  const label = getSelectedTeamsLabel(clubs, getTeams(Sports.VexaloFootball));
  return (
    <ScrollViewInDynamicList>
      <SubModalButton title="Clubs" subtitle={label} onPress={() => openList({ listIndex: 0 })} />
      <SubModalButton title="Position" subtitle={position} onPress={() => openList({ listIndex: 1 })} />
      <SubModalButton disabled title="Season" subtitle="2024" onPress={() => {}} />
      <SubModalButton icon="Jersey" title="Without a second line" tagProps={{ label: 'new' }} onPress={() => {}} />
      {Object.entries(fields).map(([name, field]) => (
        <Fragment key={name}>{field}</Fragment>
      ))}
    </ScrollViewInDynamicList>
  );
};

const Filters = ({ onClose }: { onClose: () => void }) => {
  const [chosen, setChosen] = useState(NOTHING);
  return (
    <Chosen value={chosen}>
      <DynamicBottomSheetList
        mainTitle="Filters"
        MainComponent={Main}
        lists={[
          {
            id: 'clubs',
            title: 'Clubs',
            items: getTeams(Sports.VexaloFootball),
            multiChoice: true,
            withSearch: true,
            searchPlaceholder: 'Search a club',
            selectorFunction: () => chosen.clubs,
            onPressItem: (club) => setChosen({ ...chosen, clubs: getNewValuesOnPressItem(chosen.clubs, club) }),
          },
          {
            id: 'positions',
            title: 'Position',
            items: getFootballPositions(),
            selectorFunction: () => chosen.position,
            onPressItem: (position) => setChosen({ ...chosen, position }),
          },
        ]}
        resultsSelector={() => chosen.clubs.length}
        onReset={() => setChosen(NOTHING)}
        onClose={onClose}
      />
    </Chosen>
  );
};

export const sheets = { filters: Filters };
