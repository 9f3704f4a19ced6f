import { StyleSheet, View } from 'react-native';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetList } from '@/kit/sheets/SheetList';
import type { OwnedCardRecord } from '@/records/cards';
import { setCardModalCardId, setCardModalParentModal } from '@/store/cards/cardModalSlice';
import { selectCardsOwned, selectCardsOwnedTitle, selectPlayerInfo } from '@/store/players/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { CardOwnedFullTile } from './CardOwnedFullTile';

interface CardOwnedModalMainComponentProps {
  closeModal: () => void;
  /** Despite its name, shows the selected card. */
  openList: () => void;
  playerId: string;
}

const HeaderSpacer = () => <View style={styles.space} />;

/** Lists the user's cards for a player. */
export const CardOwnedModalMainComponent = ({ closeModal, openList, playerId }: CardOwnedModalMainComponentProps) => {
  const dispatch = useAppDispatch();
  const cards = useAppSelector((state) => selectCardsOwned(state, playerId));
  const playerInfo = useAppSelector((state) => selectPlayerInfo(state, playerId));
  const renderItem = ({ item }: { item: OwnedCardRecord }) =>
    playerInfo ? (
      <View style={styles.row}>
        <CardOwnedFullTile
          cardOwned={item}
          playerInfo={playerInfo}
          onPress={() => {
            dispatch(setCardModalCardId(item.card.TokenId));
            dispatch(setCardModalParentModal('CardsOwnedModal'));
            openList();
          }}
        />
      </View>
    ) : null;
  return (
    <View style={styles.page}>
      <BottomSheetHeader
        displayDragIndicator
        titleSelector={(state) => selectCardsOwnedTitle(state, playerId)}
        closeBottomSheet={closeModal}
      />
      <SheetList
        data={cards}
        keyExtractor={({ card }) => card.TokenId}
        renderItem={renderItem}
        ListHeaderComponent={HeaderSpacer}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  space: { height: SPACING.l },
  row: { marginBottom: SPACING.s, marginHorizontal: MAIN_CONTAINER_PADDING },
});
