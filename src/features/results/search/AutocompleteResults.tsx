import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { ActivityIndicator } from '@/kit/buttons/ActivityIndicator';
import { LongList } from '@/kit/lists/LongList';
import { RequestResult } from '@/kit/lists/RequestResult';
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
  /** Called when the user selects a manager, which ends the search. */
  onPick: () => void;
}

/** Lists the managers that match `text`, or the previously selected managers if `text` is empty. */
export const AutocompleteResults = ({ text, onPick }: AutocompleteResultsProps) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const recentManagers = useAppSelector((state) => state.searchedManagers);
  const searchRequest = useSearchManagersQuery({ text }, { skip: !text });
  const managers = (text ? searchRequest.currentData : recentManagers) ?? [];

  const selectManager = (manager: AutocompleteResultRecord) => {
    dispatch(addAutoCompleteSearchedManagerHistory(manager));
    onPick();
  };
  const title = translate(`gwCenter.lineups.searchManagerResults.${text ? 'managers' : 'lastViewed'}`);
  const emptyText = translate(`gwCenter.lineups.searchManagerResults.${text ? 'noResults' : 'noHistory'}`);
  return (
    <StandardPageInnerContainer>
      <LongList
        data={managers}
        keyExtractor={({ item_id }) => item_id}
        // The key prevents a tap from opening the wrong manager if new results arrive while the finger is down.
        renderItem={({ item }) => <AutocompleteResultCard key={item.item_id} item={item} onPick={selectManager} />}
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
            <RequestResult
              request={searchRequest}
              loading={<ActivityIndicator colorRef="onSurfaceVariant" />}
              empty={
                <Label size="large" colorRef="onSurfaceVariant">
                  {upperFirst(emptyText)}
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
