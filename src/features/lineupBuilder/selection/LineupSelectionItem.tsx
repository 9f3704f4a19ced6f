import { StyleSheet, View } from 'react-native';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { LineupSelectionPlayer } from '@/features/lineupBuilder/players/LineupSelectionPlayer';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { TextButton } from '@/kit/buttons/TextButton';
import { Icon } from '@/kit/icons/Icon';
import { useTapShield } from '@/kit/TapShield';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { pickCandidate } from '@/store/lineupBuilder/actions';
import type { BaseballCandidate, BasketballCandidate } from '@/store/lineupBuilder/americanCandidates';
import type { FootballCandidate } from '@/store/lineupBuilder/footballCandidates';
import { selectLineupBuilderPlayerSelected } from '@/store/lineupBuilder/selectedLineup';
import { selectHidePlayerPicture, selectLineupBuilderSelectedLineupId } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import type { IconName } from '@/theme/icons/iconNames';
import { LINEUP_SELECTION_ITEM_THIRD_ROW_HEIGHT } from '@/theme/lineupBuilderSizes';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, MIN_TOUCH_TARGET, SPACING, XS_BUTTON_HEIGHT } from '@/theme/sizes';
import { getAvailabilityFromStatus } from '@/utils/availability';
import { getCardIsInSeason } from '@/utils/cards';
import { isFootballCandidate } from '@/utils/lineupCosts';
import { getMatchName } from '@/utils/playerNames';
import { upperFirst } from '@/utils/upperFirst';
import { MainStats } from './MainStats';
import { SecondaryStats } from './SecondaryStats';
import { getLineupSelectionItemHeight, LINEUP_SELECTION_PLAYER_CARD_FOOTER_HEIGHT } from './selectionSizes';

export type Candidate = FootballCandidate | BasketballCandidate | BaseballCandidate;

/** Returns the lineup that already contains a football card. The name is empty if the server didn't send it. */
const getLineupWithCard = (item: Candidate) => {
  if (!isFootballCandidate(item) || !item.lineup) return undefined;
  const { pickedStatus, lineup } = item as FootballCandidate & { lineup: { id: string } };
  if (!pickedStatus?.picked) return { id: lineup.id, name: '' };
  const { lineupId: id = '', divisionName = '', teamNumber } = pickedStatus;
  return { id, name: teamNumber ? `${divisionName} - Team ${teamNumber}` : divisionName };
};

interface LineupSelectionItemFooterProps {
  lineupId?: string;
  lineupName?: string;
  hasOngoingOffer: boolean;
}

/** Shows that the card is already in a lineup or has an ongoing offer. */
const LineupSelectionItemFooter = ({ lineupId, lineupName, hasOngoingOffer }: LineupSelectionItemFooterProps) => {
  const translate = useTranslate();
  const isInSelectedLineup = useAppSelector(
    (state) => lineupId !== undefined && selectLineupBuilderSelectedLineupId(state) === lineupId,
  );
  const getIconAndText = (): [IconName, string] => {
    if (isInSelectedLineup) return ['CheckSmall', translate('lineupBuilder.selection.alreadySelected')];
    if (hasOngoingOffer) return ['Sell', translate('lineupBuilder.selection.hasOnGoingOffer')];
    return ['EmergencyHome', `${translate('lineupBuilder.selection.pickedIn')} ${lineupName}`];
  };
  const [icon, text] = getIconAndText();
  return (
    <ThemedView backgroundColorRef="surfaceContainerHighest" style={styles.footer}>
      <Icon name={icon} width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />
      <Label size="small" colorRef="onSurfaceVariant" {...singleLineCropped} style={styles.footerText}>
        {upperFirst(text)}
      </Label>
    </ThemedView>
  );
};

/** Extends the link's hit area up to the divider, but not further, because taps above the divider pick the card. */
const LINK_TOP_HIT_SLOP = (LINEUP_SELECTION_ITEM_THIRD_ROW_HEIGHT - XS_BUTTON_HEIGHT) / 2;
const LINK_HIT_SLOP = { top: LINK_TOP_HIT_SLOP, bottom: MIN_TOUCH_TARGET - XS_BUTTON_HEIGHT - LINK_TOP_HIT_SLOP };

const MoreStatsLink = ({ cardId, name }: { cardId: string; name: string }) => {
  const t = useT();
  const push = useNavigationPush();
  return (
    <TextButton
      primary
      small
      autoWidth
      icon="Equalizer"
      hitSlop={LINK_HIT_SLOP}
      title={t('lineupBuilder.moreStats.title')}
      of={name}
      onPress={() => push('MoreStatsModal', { cardId, context: 'lineupBuilder', isLineupBuilder: true })}
    />
  );
};

/** A candidate for the selected position. Tapping it adds the card to the lineup. */
export const LineupSelectionItem = ({ item }: { item: Candidate }) => {
  const { card, player } = item;
  const dispatch = useAppDispatch();
  const blockNextTap = useTapShield();
  const isPictureHidden = useAppSelector(selectHidePlayerPicture);
  const isSelected = useAppSelector((state) => selectLineupBuilderPlayerSelected(state)?.card.TokenId === card.TokenId);
  const isFootball = isFootballCandidate(item);
  const lineup = getLineupWithCard(item);
  const playerName = getMatchName(player);
  const hasFooter = !!lineup || !!item.hasOngoingOffer;
  const availabilityStatus = isFootball ? item.availability_status : item.playerStatus;
  return (
    <ThemedView
      borderColorRef={isSelected ? 'primary' : 'transparent'}
      style={[
        rowStyles.container,
        { height: getLineupSelectionItemHeight(isPictureHidden, hasFooter), borderWidth: isSelected ? 1 : 0 },
      ]}
    >
      <ThemedTouchableOpacity
        role="button"
        aria-selected={isSelected}
        backgroundColorRef="transparent"
        onPress={() => {
          // Prevents a double tap from also picking the next card, which may move up into this row.
          blockNextTap();
          dispatch(pickCandidate(item));
        }}
        style={rowStyles.firstRow}
      >
        <LineupSelectionPlayer
          name={playerName}
          playerAvatarUrl={player.Avatar}
          availabilityStatus={getAvailabilityFromStatus(availabilityStatus)}
          clubPictureUrl={isFootball ? item.player_team.PictureUrl : item.team.AlternateLogo}
          duplicates={isFootball ? undefined : item.duplicates}
          highlightSeason={getCardIsInSeason(card)}
          mainPosition={(isFootball ? card.Position : player.Position) ?? ''}
          secondaryPosition={isFootball ? item.positions_adjusted?.[0]?.Position : undefined}
          power={card.Power === undefined ? undefined : String(card.Power)}
          scarcity={card.Scarcity}
          season={Number(card.Season)}
        />
        <MainStats item={item} />
      </ThemedTouchableOpacity>
      <Divider />
      <View style={rowStyles.thirdRow}>
        <View accessible style={styles.secondary}>
          <SecondaryStats item={item} />
        </View>
        {isFootball && <MoreStatsLink cardId={card.TokenId} name={playerName} />}
      </View>
      {hasFooter && (
        <LineupSelectionItemFooter
          lineupId={lineup?.id}
          lineupName={lineup?.name}
          hasOngoingOffer={!!item.hasOngoingOffer}
        />
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  secondary: { alignItems: 'flex-start', flex: 1 },
  footer: {
    alignItems: 'center',
    borderBottomLeftRadius: BORDER_RADIUS.small,
    borderBottomRightRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    gap: SPACING.xxs,
    height: LINEUP_SELECTION_PLAYER_CARD_FOOTER_HEIGHT,
    paddingHorizontal: SPACING.m,
    width: '100%',
  },
  footerText: { flexShrink: 1 },
});
