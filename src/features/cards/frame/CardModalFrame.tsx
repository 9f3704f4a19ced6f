import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useAnimatedGraphicHeader } from '@/hooks/useAnimatedGraphicHeader';
import type { Asked } from '@/kit/lists/Answer';
import { GraphicSheetTopBar } from '@/kit/sheets/GraphicSheetTopBar';
import { SHEET_FOOT_HEIGHT } from '@/kit/sheets/SheetFoot';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardPowerFiguresRecord, CardRecord, LiteCardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { getCardFields, getPowerIsInSeason } from '@/utils/cards';
import { CardModalHeader } from './CardModalHeader';
import { LinkToPlayerAndCard } from './LinkToPlayerAndCard';

interface CardModalFrameProps {
  card: CardRecord | LiteCardRecord;
  cardPower: CardPowerFiguresRecord;
  player?: PlayerRecord;
  teamLogo?: string;
  /** What brings the player's prices. */
  priceRequest: Asked<unknown>;
  /** Closes the whole sheet. */
  closeModal: () => void;
  /** Leads back to where the card was chosen, inside the same sheet. */
  onGoBack?: () => void;
  children: ReactNode;
}

/** What the sheets of a card, an auction, an instant buy and an offer have in common: all but their middle. */
export const CardModalFrame = ({
  card,
  cardPower,
  player,
  teamLogo,
  priceRequest,
  closeModal,
  onGoBack,
  children,
}: CardModalFrameProps) => {
  const { scrollRef, opacityAnimStyle } = useAnimatedGraphicHeader();
  const isFootball = player?.Sport === Sports.VexaloFootball;
  const power = (isFootball && Number(cardPower.power) && cardPower.power) || getCardFields(card).Power;
  return (
    <ThemedView backgroundColorRef="surface" style={styles.sheet}>
      <SheetScrollView ref={scrollRef} stickyHeaderIndices={[0]} extraFooterHeight={SHEET_FOOT_HEIGHT}>
        <GraphicSheetTopBar
          closeModal={onGoBack ?? closeModal}
          canGoBack={!!onGoBack}
          title={player?.DisplayName ?? ''}
          opacityAnimStyle={opacityAnimStyle}
        />
        <CardModalHeader
          card={card}
          inSeason={getPowerIsInSeason(cardPower)}
          player={player}
          power={String(power ?? 0)}
          teamLogo={teamLogo}
          priceRequest={priceRequest}
        />
        <View style={styles.body}>{children}</View>
      </SheetScrollView>
      <LinkToPlayerAndCard card={card} player={player} onPress={closeModal} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  body: { gap: SPACING.m, paddingBottom: SPACING.l, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
