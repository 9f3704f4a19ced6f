import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { ActivityIndicator } from '@/kit/buttons/ActivityIndicator';
import { Answer } from '@/kit/lists/Answer';
import { LongList } from '@/kit/lists/LongList';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { Label } from '@/kit/text/Label';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { useKeyboardHeight } from '@/platform/keyboardHeight';
import type { AutocompleteResultRecord } from '@/records/scouting';
import { useSearchManagersQuery } from '@/store/results/managersApi';
import { addAutoCompleteSearchedManagerHistory } from '@/store/results/searchedManagersSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { AutocompleteResultCard } from './AutocompleteResultCard';

export interface AutocompleteResultsProps {
  text: string;
  /** A manager was chosen: the search is over. */
  onPick: () => void;
}

/** The managers whom a text finds; without one, those who were looked at before. */
export const AutocompleteResults = ({ text, onPick }: AutocompleteResultsProps) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const pickedBefore = useAppSelector((state) => state.searchedManagers);
  const request = useSearchManagersQuery({ text }, { skip: !text });
  const managers = (text ? request.currentData : pickedBefore) ?? [];

  const pick = (manager: AutocompleteResultRecord) => {
    dispatch(addAutoCompleteSearchedManagerHistory(manager));
    onPick();
  };
  const title = translate(`gwCenter.lineups.searchManagerResults.${text ? 'managers' : 'lastViewed'}`);
  const none = translate(`gwCenter.lineups.searchManagerResults.${text ? 'noResults' : 'noHistory'}`);
  return (
    <StandardPageInnerContainer>
      <LongList
        data={managers}
        keyExtractor={({ item_id }) => item_id}
        // With a key: a finger that is down as the next answer comes would press who takes the place.
        renderItem={({ item }) => <AutocompleteResultCard key={item.item_id} item={item} onPick={pick} />}
        contentContainerStyle={{ paddingBottom: useKeyboardHeight() }}
        ListHeaderComponent={
          managers.length ? (
            <View style={styles.title}>
              <ListSectionTitle label={upperFirst(title)} />
            </View>
          ) : null
        }
        ListEmptyComponent={
          <View style={styles.empty}>
            <Answer
              to={request}
              waiting={<ActivityIndicator colorRef="onSurfaceVariant" />}
              none={
                <Label size="large" colorRef="onSurfaceVariant">
                  {upperFirst(none)}
                </Label>
              }
            />
          </View>
        }
      />
    </StandardPageInnerContainer>
  );
};

const styles = StyleSheet.create({
  title: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  empty: { alignItems: 'center', paddingTop: SPACING.xl },
});
