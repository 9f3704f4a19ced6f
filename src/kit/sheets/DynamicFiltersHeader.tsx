import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { IconButton } from '@/kit/buttons/IconButton';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { setDynamicBottomSheetSearchInput } from '@/store/sheets/filterSheetSlice';
import {
  selectDynamicBottomSheetIndexDisplayed,
  selectDynamicBottomSheetListIndexDisplayed,
  selectDynamicBottomSheetSearchInput,
} from '@/store/sheets/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, SPACING, FILTERS_HEADER_HEIGHT } from '@/theme/sizes';
import { BottomSheetHandle } from './BottomSheetHandle';

export interface DynamicFiltersHeaderBaseProps {
  mainTitle: string;
  /** Shown below the title of both pages. */
  subtitle?: string;
  /** Called when the sheet closes. By default, the sheet's route is closed. */
  onClose?: () => void;
  /** Resets the filters. If omitted, no reset button is shown. */
  onReset?: () => void;
  /** Selects the number to show below the title, such as 12 or "500+". Nothing is shown for `null` or `undefined`. */
  resultsSelector?: (state: RootState) => number | string | null | undefined;
  resultsLoadingSelector?: (state: RootState) => boolean;
  resultsSelectorTitle?: 'results' | 'notifications';
  AdditionalRightIcons?: ReactNode;
}

interface DynamicFiltersHeaderProps extends DynamicFiltersHeaderBaseProps {
  lists: readonly { title: string; withSearch?: boolean; searchPlaceholder?: string }[];
  goBack: () => void;
  onClose: () => void;
}

const selectUndefined = () => undefined;
const selectFalse = () => false;

export const DynamicFiltersHeader = ({
  mainTitle,
  subtitle,
  lists,
  onClose,
  goBack,
  onReset,
  resultsSelector = selectUndefined,
  resultsLoadingSelector = selectFalse,
  resultsSelectorTitle = 'results',
  AdditionalRightIcons,
}: DynamicFiltersHeaderProps) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const listIndex = useAppSelector(selectDynamicBottomSheetListIndexDisplayed);
  const openedList = useAppSelector(selectDynamicBottomSheetIndexDisplayed)
    ? (lists[listIndex] ?? { title: '' })
    : undefined;
  const resultCount = useAppSelector(resultsSelector);
  const isLoading = useAppSelector(resultsLoadingSelector);
  const [isSearching, setIsSearching] = useState(false);
  if (isSearching && !openedList) setIsSearching(false);

  const setSearchInput = (text: string) => dispatch(setDynamicBottomSheetSearchInput(text));
  const closeSearch = () => {
    setSearchInput('');
    setIsSearching(false);
  };
  return (
    <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.header}>
      <BottomSheetHandle backgroundColorRef="outline" />
      {isSearching ? (
        <View style={styles.search}>
          <SearchBar
            dynamic
            searchInputSelector={selectDynamicBottomSheetSearchInput}
            setSearchInput={setSearchInput}
            closeSearch={closeSearch}
            placeholder={openedList?.searchPlaceholder ?? ''}
          />
        </View>
      ) : (
        <View style={styles.line}>
          {openedList ? (
            <IconButton neutral icon="ChevronLeft" onPress={goBack} />
          ) : (
            <IconButton neutral icon="Close" onPress={onClose} />
          )}
          <View style={styles.texts}>
            <Title role="heading" {...singleLine}>
              {openedList ? openedList.title : mainTitle}
            </Title>
            {isLoading ? (
              <TextSkeleton height={12} maxWidth={110} />
            ) : (
              resultCount != null && (
                <Label size="small">{translate(`filters.${resultsSelectorTitle}`, { count: resultCount })}</Label>
              )
            )}
            {!!subtitle && <Label size="small">{subtitle}</Label>}
          </View>
          {onReset && !openedList?.withSearch && <IconButton neutral icon="Reset" onPress={onReset} />}
          {AdditionalRightIcons}
          {openedList?.withSearch && <IconButton neutral icon="Search" onPress={() => setIsSearching(true)} />}
        </View>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, height: FILTERS_HEADER_HEIGHT },
  line: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.xs, paddingHorizontal: SPACING.xs },
  texts: { flex: 1 },
  search: { flex: 1, justifyContent: 'center', paddingHorizontal: MAIN_CONTAINER_PADDING },
});
