import { StyleSheet, View } from 'react-native';
import { getNationalTeamPictureUrl } from '@/api/getNationalTeamPictureUrl';
import { CardImage } from '@/components/players/CardImage';
import { Icon } from '@/kit/icons/Icon';
import { TeamImage } from '@/kit/images/TeamImage';
import type { RequestState } from '@/kit/lists/RequestResult';
import { Title } from '@/kit/text/Title';
import { GraphicBackground } from '@/kit/themed/GraphicBackground';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import {
  FULL_LARGE_GRAPHIC_HEADER_HEIGHT,
  GRAPHIC_HEADER_TOP_BAR_HEIGHT,
  LARGE_GRAPHIC_HEADER_CONTAINER_HEIGHT,
  SPACING,
} from '@/theme/sizes';
import { toFullCardFields } from '@/utils/cards';
import { CardDetails, type CardDetailsProps } from './CardDetails';
import { CardPrice } from './CardPrice';

export interface CardModalHeaderProps extends CardDetailsProps {
  teamLogo?: string;
  /** Request for the player's prices. */
  priceRequest: RequestState<unknown>;
}

const CARD_WIDTH = (LARGE_GRAPHIC_HEADER_CONTAINER_HEIGHT - SPACING.l) / CARD_WIDTH_TO_HEIGHT_RATIO;
const WATERMARK_SIZE = FULL_LARGE_GRAPHIC_HEADER_HEIGHT - 2 * SPACING.l;

/** The card and its player. Extends behind the top bar, which is transparent until the user scrolls. */
export const CardModalHeader = ({ teamLogo, priceRequest, ...detailsProps }: CardModalHeaderProps) => {
  const { card, inSeason, player } = detailsProps;
  if (!player) return null;
  const { Scarcity, PictureUrl } = toFullCardFields(card);
  return (
    <GraphicBackground style={styles.header} contentStyle={styles.layer}>
      <View style={styles.watermark}>
        {teamLogo ? (
          <TeamImage source={teamLogo} length={WATERMARK_SIZE} />
        ) : (
          <Icon name="Shield" width={WATERMARK_SIZE} colorRef="white" />
        )}
      </View>
      <CardImage uri={PictureUrl} width={CARD_WIDTH} />
      <View style={styles.texts}>
        <View style={styles.player}>
          <View style={styles.logos}>
            <TeamImage source={teamLogo} length={24} />
            {!!player.Country && <TeamImage source={getNationalTeamPictureUrl(player.Country)} />}
          </View>
          <Title role="heading" colorRef="onSurfaceVariant" numberOfLines={2}>
            {player.DisplayName}
          </Title>
        </View>
        <View style={styles.details}>
          <CardDetails {...detailsProps} />
          <CardPrice playerId={player.PlayerId} inSeason={inSeason} scarcity={Scarcity} priceRequest={priceRequest} />
        </View>
      </View>
    </GraphicBackground>
  );
};

const styles = StyleSheet.create({
  header: { height: FULL_LARGE_GRAPHIC_HEADER_HEIGHT, marginTop: -GRAPHIC_HEADER_TOP_BAR_HEIGHT },
  layer: {
    flex: 1,
    flexDirection: 'row',
    gap: SPACING.l,
    overflow: 'hidden',
    paddingHorizontal: SPACING.l,
    paddingTop: GRAPHIC_HEADER_TOP_BAR_HEIGHT,
  },
  watermark: { bottom: 0, opacity: 0.1, position: 'absolute', right: -60 },
  texts: { flex: 1, justifyContent: 'space-between', paddingBottom: SPACING.l },
  player: { gap: SPACING.m },
  logos: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  details: { gap: SPACING.s },
});
