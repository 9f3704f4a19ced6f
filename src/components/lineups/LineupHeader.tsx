import { StyleSheet, View } from 'react-native';
import type { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { DefaultTag, TAG_MEDIUM_HEIGHT } from '@/kit/buttons/DefaultTag';
import { IconButton } from '@/kit/buttons/IconButton';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { DETAILED_CARD_HEADER, SMALL_DETAILED_CARD_HEADER } from '@/theme/lineupResultsSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getDivisionText } from '@/utils/divisions';
import { LineupResult } from './LineupResult';
import { TournamentLogo } from './TournamentLogo';

export interface LineupHeaderProps extends LineupHeaderButtonsProps {
  tournamentLogo?: string | null;
  sport: Sports;
  /** The score that the lineup has to reach. */
  thresholdTarget?: string | number;
  divisionName?: string | number;
  /** Such as "super_rare". */
  rarity?: string;
  pts?: number;
  rank?: number;
  rankColorRef: ColorRef;
  /** Only shown while the lineup is captured as an image. */
  managerNickname?: string;
  small?: boolean;
  withButtons?: boolean;
}

/** The header of a lineup, with its competition, rank and points. */
export const LineupHeader = ({
  tournamentLogo,
  sport,
  thresholdTarget,
  divisionName,
  rarity,
  pts,
  rank,
  rankColorRef,
  managerNickname,
  small = false,
  withButtons = true,
  ...buttonProps
}: LineupHeaderProps) => (
  <View style={[styles.header, small && styles.small]}>
    <TournamentLogo logoUrl={tournamentLogo} sport={sport} />
    <View style={styles.texts}>
      <View style={[styles.line, styles.first]}>
        <Label colorRef="onSurfaceVariant" {...singleLine} style={styles.name}>
          {buttonProps.tournamentName}
        </Label>
        {!!thresholdTarget && <DefaultTag icon="Target" label={`${thresholdTarget}`} />}
      </View>
      {!!divisionName && (
        <Body size="small" colorRef="onSurfaceVariant" {...singleLine}>
          {getDivisionText(divisionName, rarity)}
        </Body>
      )}
      <View style={styles.line}>
        <LineupResult lineupPoints={pts} rank={rank} rankColorRef={rankColorRef} separatorColorRef="outlineVariant" />
        {buttonProps.sharing && !!managerNickname && (
          <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.manager}>
            <Label {...singleLineCropped}>{managerNickname}</Label>
          </ThemedView>
        )}
      </View>
    </View>
    {withButtons && <LineupHeaderButtons {...buttonProps} />}
  </View>
);

interface LineupHeaderButtonsProps {
  lineupId?: string;
  tournamentId?: string;
  tournamentName?: string;
  /** Whether the user has hidden the lineup. */
  isHidden?: boolean;
  /** Whether the lineup is shown in a bottom sheet instead of a list. */
  fromDetailedModal?: boolean;
  /** Whether the lineup is being captured as an image, which must not contain buttons. */
  sharing?: boolean;
  /** If `false`, the menu button is replaced by a share button. */
  showHideBtn?: boolean;
  onPressShareButton?: () => void;
}

const LineupHeaderButtons = ({
  lineupId,
  tournamentId,
  tournamentName,
  isHidden,
  fromDetailedModal = false,
  sharing = false,
  showHideBtn = true,
  onPressShareButton,
}: LineupHeaderButtonsProps) => {
  const push = useNavigationPush();
  if (sharing) return null;
  if (!showHideBtn) return <IconButton small dim icon="IosShare" onPress={onPressShareButton} />;
  const openMenu = () =>
    push('ShareLineupMenuModal', {
      fromDetailedModal,
      isHidden,
      lineupId,
      title: tournamentName,
      tournamentId,
    });
  return <IconButton small filled dim icon="MoreHoriz" of={tournamentName} onPress={openMenu} />;
};

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    height: DETAILED_CARD_HEADER,
    width: '100%',
  },
  small: { height: SMALL_DETAILED_CARD_HEADER },
  texts: { flex: 1, height: '100%', justifyContent: 'space-evenly' },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m, justifyContent: 'space-between' },
  first: { gap: SPACING.s, justifyContent: 'flex-start' },
  name: { flexShrink: 1 },
  manager: {
    borderRadius: BORDER_RADIUS.halfCircle,
    flexShrink: 1,
    height: TAG_MEDIUM_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACING.s,
  },
});
