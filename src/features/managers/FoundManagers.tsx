import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Answer } from '@/kit/lists/Answer';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { Label } from '@/kit/text/Label';
import { useSearchManagersQuery } from '@/store/results/managersApi';
import { toggleChosenManager } from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT, SPACING } from '@/theme/sizes';

const MAX_FOUND = 20;
const waiting = <SkeletonColumn count={3} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;

const selectSlugs = ({ managersWatchlistEditor: { members, chosen } }: RootState) =>
  [...members, ...chosen].map(({ Slug }) => Slug);

interface FoundManagersProps {
  text: string;
  onPick: () => void;
}

/** Who bears the name. Whoever stands in the watchlist already is ticked for good. */
export const FoundManagers = ({ text, onPick }: FoundManagersProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const members = useAppSelector((state) => state.managersWatchlistEditor.members);
  const request = useSearchManagersQuery({ text, limit: MAX_FOUND }, { skip: !text });
  // Those who were found stay until another text has its answer.
  const currentData = text && !request.isFetching ? request.currentData : request.data;
  const nobody = !!text && (
    <View style={styles.nobody}>
      <Label size="large" colorRef="onSurfaceVariant">
        {write('gwCenter.lineups.searchManagerResults.noResults')}
      </Label>
    </View>
  );
  return (
    <Answer to={{ ...request, currentData }} waiting={waiting} none={nobody}>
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
            selectedItemsSelector={selectSlugs}
            onPressItem={() => {
              dispatch(toggleChosenManager({ Slug, Nickname, PictureUrl }));
              onPick();
            }}
          />
        ))
      }
    </Answer>
  );
};

const styles = StyleSheet.create({ nobody: { alignItems: 'center', padding: SPACING.xl } });
