import { useState } from 'react';
import { LocalThemes } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { getUniqueSports } from '@/i18n/sportOptions';
import { useAppDispatch } from '@/store/store';
import { selectTheme } from '@/store/utils/selectors';
import { setTheme } from '@/store/utils/utilsSlice';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { getTeams } from '@/utils/teams';
import { BottomSheetListSelectorInModal } from './BottomSheetListSelectorInModal';

interface SheetProps {
  onClose: () => void;
}

const themeOptions = [
  { name: 'Light', value: LocalThemes.Light },
  { name: 'Dark', value: LocalThemes.Dark, secondaryLabel: 'Easy on the eyes at night' },
  { name: 'Like the phone', value: LocalThemes.Device, disabled: true, tagProps: { label: 'soon' } },
];
const ThemePicker = ({ onClose }: SheetProps) => {
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title="Theme"
      items={themeOptions}
      selectedItemSelector={selectTheme}
      onPressItem={(theme) => dispatch(setTheme(theme))}
      onClose={onClose}
    />
  );
};

const ClubPicker = ({ onClose }: SheetProps) => {
  const [clubs, setClubs] = useState<string[]>([]);
  const allClubs = getTeams(Sports.VexaloFootball);
  return (
    <BottomSheetListSelectorInModal
      multiChoice
      title="Clubs"
      subtitle={`${clubs.length} of ${allClubs.length}`}
      items={allClubs.map((club, index) => ({ ...club, isInitialValue: index === 500 }))}
      selectedItemSelector={() => clubs}
      onPressItem={(club) => setClubs((current) => getNewValuesOnPressItem(current, club))}
      onClose={onClose}
    />
  );
};

const NotificationPicker = ({ onClose }: SheetProps) => {
  const [values, setValues] = useState<string[]>(['goals']);
  return (
    <BottomSheetListSelectorInModal
      multiChoice
      title="Notifications"
      subtitle="Lyon - Paris"
      items={[
        {
          type: 'selectAll',
          label: 'All notifications',
          selectIsActivated: () => values.length > 0,
          onPress: () => setValues(values.length ? [] : ['start', 'goals', 'cards']),
        },
        { type: 'sectionTitle', label: 'Game events' },
        { name: 'Game start, halftime, fulltime', value: 'start', icon: 'Jersey' },
        { type: 'sectionTitle', label: 'Player events' },
        { name: 'Positive actions', secondaryLabel: 'Goals, assists, decisive saves', value: 'goals' },
        null,
        { name: 'Negative actions', secondaryLabel: '', value: 'cards', scarcity: 'rare' },
      ]}
      selectedItemSelector={() => values}
      onPressItem={(value) => setValues((current) => getNewValuesOnPressItem(current, value))}
      onClose={onClose}
    />
  );
};

const SportMenu = ({ onClose }: SheetProps) => (
  <BottomSheetListSelectorInModal title="Sport" items={getUniqueSports()} onPressItem={() => {}} onClose={onClose} />
);

export const sheets = {
  'single choice': ThemePicker,
  'menu without selection marks': SportMenu,
  'groups with multiple choice': NotificationPicker,
  'long list with multiple choice': ClubPicker,
};
