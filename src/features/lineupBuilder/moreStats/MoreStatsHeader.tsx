import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerTeamsLogos } from '@/components/players/PlayerTeamsLogos';
import { Icon } from '@/kit/icons/Icon';
import { TeamImage } from '@/kit/images/TeamImage';
import { Title } from '@/kit/text/Title';
import { GraphicBackground } from '@/kit/themed/GraphicBackground';
import { GRAPHIC_HEADER_TOP_BAR_HEIGHT, SPACING } from '@/theme/sizes';
import type { MoreStatsRecord } from './formatMoreStats';

/** Height of the box with the player's stats. */
export const CARD_DETAILS_HEIGHT = 92;

interface MoreStatsHeaderProps {
  height: number;
  teamLogo?: string;
  /** How far the watermark extends past the right edge. */
  overhang?: number;
  children: ReactNode;
}

/**
 * Header with the team's logo as a watermark. Extends behind the top bar, which is transparent until the user scrolls.
 */
export const MoreStatsHeader = ({ height, teamLogo, overhang = 0, children }: MoreStatsHeaderProps) => {
  const logoSize = height - 2 * SPACING.l;
  return (
    <GraphicBackground style={[styles.header, { height }]} contentStyle={styles.layer}>
      <View style={[styles.watermark, { right: -overhang }]}>
        {teamLogo ? (
          <TeamImage source={teamLogo} length={logoSize} />
        ) : (
          <Icon name="Shield" width={logoSize} colorRef="white" />
        )}
      </View>
      {children}
    </GraphicBackground>
  );
};

export const PlayerNameWithTeams = ({ player, playerTeamLogo }: MoreStatsRecord) => (
  <View style={styles.player}>
    <PlayerTeamsLogos clubPictureUrl={playerTeamLogo} country={player.Country} />
    <Title role="heading" colorRef="onSurfaceVariant" numberOfLines={2}>
      {player.DisplayName}
    </Title>
  </View>
);

const styles = StyleSheet.create({
  header: { marginTop: -GRAPHIC_HEADER_TOP_BAR_HEIGHT },
  layer: { flex: 1, overflow: 'hidden', paddingHorizontal: SPACING.l, paddingTop: GRAPHIC_HEADER_TOP_BAR_HEIGHT },
  watermark: { bottom: 0, opacity: 0.1, position: 'absolute' },
  player: { gap: SPACING.s },
});
