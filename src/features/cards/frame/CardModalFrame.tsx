import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useAnimatedGraphicHeader } from '@/hooks/useAnimatedGraphicHeader';
import type { RequestState } from '@/kit/lists/RequestResult';
import { FLOATING_FOOTER_HEIGHT } from '@/kit/sheets/FloatingSheetFooter';
import { GraphicSheetTopBar } from '@/kit/sheets/GraphicSheetTopBar';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardPowerFiguresRecord, CardRecord, LiteCardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { toFullCardFields, hasSeasonBonus } from '@/utils/cards';
import { CardModalHeader } from './CardModalHeader';
import { LinkToPlayerAndCard } from './LinkToPlayerAndCard';

interface CardModalFrameProps {
  card: CardRecord | LiteCardRecord;
  cardPower: CardPowerFiguresRecord;
  player?: PlayerRecord;
  teamLogo?: string;
  /** Request for the player's prices. */
  priceRequest: RequestState<unknown>;
  /** Closes the whole bottom sheet. */
  closeModal: () => void;
  /** Returns to the list that the card was selected from, which is in the same bottom sheet. */
  onGoBack?: () => void;
  children: ReactNode;
}

/** Shared layout of the bottom sheets for cards, auctions, instant buys and public offers. */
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
  const power = (isFootball && Number(cardPower.power) && cardPower.power) || toFullCardFields(card).Power;
  return (
    <ThemedView backgroundColorRef="surface" style={styles.sheet}>
      <SheetScrollView ref={scrollRef} stickyHeaderIndices={[0]} extraFooterHeight={FLOATING_FOOTER_HEIGHT}>
        <GraphicSheetTopBar
          closeModal={onGoBack ?? closeModal}
          canGoBack={!!onGoBack}
          title={player?.DisplayName ?? ''}
          opacityAnimStyle={opacityAnimStyle}
        />
        <CardModalHeader
          card={card}
          inSeason={hasSeasonBonus(cardPower)}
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
