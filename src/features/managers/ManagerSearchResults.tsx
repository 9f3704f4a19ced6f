import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { Label } from '@/kit/text/Label';
import { useSearchManagersQuery } from '@/store/results/managersApi';
import { toggleChosenManager } from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT, SPACING } from '@/theme/sizes';

const MAX_RESULTS = 20;
const managersSkeleton = <SkeletonColumn count={3} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;

const selectCheckedManagerSlugs = ({ managersWatchlistEditor: { members, selected } }: RootState) =>
  [...members, ...selected].map(({ Slug }) => Slug);

interface ManagerSearchResultsProps {
  text: string;
  onPick: () => void;
}

/** Managers found by name. Those already in the watchlist are checked and disabled. */
export const ManagerSearchResults = ({ text, onPick }: ManagerSearchResultsProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const members = useAppSelector((state) => state.managersWatchlistEditor.members);
  const request = useSearchManagersQuery({ text, limit: MAX_RESULTS }, { skip: !text });
  // Keep showing the previous results until the results for the new text arrive.
  const currentData = text && !request.isFetching ? request.currentData : request.data;
  const emptyState = !!text && (
    <View style={styles.emptyState}>
      <Label size="large" colorRef="onSurfaceVariant">
        {t('gwCenter.lineups.searchManagerResults.noResults')}
      </Label>
    </View>
  );
  return (
    <RequestResult request={{ ...request, currentData }} loading={managersSkeleton} empty={emptyState}>
      {(managers) =>
        managers.map(({ item_id: Slug, item_name: Nickname, Picture: PictureUrl }, index) => (
          <BottomSheetListItem
            key={Slug}
            multiChoice
            isLast={index === managers.length - 1}
            item={{
              name: Nickname,
              value: Slug,
              logoUrl: PictureUrl,
              disabled: members.some((member) => member.Slug === Slug),
            }}
            selectedItemsSelector={selectCheckedManagerSlugs}
            onPressItem={() => {
              dispatch(toggleChosenManager({ Slug, Nickname, PictureUrl }));
              onPick();
            }}
          />
        ))
      }
    </RequestResult>
  );
};

const styles = StyleSheet.create({ emptyState: { alignItems: 'center', padding: SPACING.xl } });
