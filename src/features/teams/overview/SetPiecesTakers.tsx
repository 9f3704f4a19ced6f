import { StyleSheet } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { RewardRank } from '@/components/rewards/RewardRank';
import { Sports } from '@/constants/sports';
import { TeamSection } from '@/features/teams/TeamSection';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { SetPieceTakerRecord } from '@/records/teamPage';
import { singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getMatchName } from '@/utils/playerNames';
import { upperFirst } from '@/utils/upperFirst';

const MAX_DISPLAYED_TAKERS = 3;

interface TopPlayerProps {
  rank: number;
  value: string;
  pictureUrl?: string;
  name?: string;
}

const TopPlayer = ({ rank, value, pictureUrl, name }: TopPlayerProps) => (
  <ThemedView accessible backgroundColorRef="surfaceContainerLow" style={styles.player}>
    <RewardRank small rank={rank} />
    <PlayerAvatar small avatar={pictureUrl} sport={Sports.VexaloFootball} />
    <Label style={styles.name} {...singleLineCropped}>
      {name}
    </Label>
    <Label style={styles.value}>{value}</Label>
  </ThemedView>
);

type Takers = readonly SetPieceTakerRecord[] | null | undefined;

interface SetPiecesTakersProps {
  penalty: Takers;
  freeKicks: Takers;
}

/** A team's main penalty takers, and the players whose corners and free kicks led to the most goals. */
export const SetPiecesTakers = ({ penalty, freeKicks }: SetPiecesTakersProps) => {
  const translate = useTranslate();
  const renderTakers = (caption: string, takers: Takers, getValue: (taker: SetPieceTakerRecord) => string) =>
    !!takers?.length && (
      <ThemedView style={styles.tile}>
        <Body size="small" colorRef="onSurfaceVariant" style={styles.caption}>
          {upperFirst(caption)}
        </Body>
        {takers.slice(0, MAX_DISPLAYED_TAKERS).map((taker, index) => (
          <TopPlayer
            key={taker.player.PlayerId}
            rank={index + 1}
            value={getValue(taker)}
            pictureUrl={taker.player.Avatar}
            name={getMatchName(taker.player)}
          />
        ))}
      </ThemedView>
    );
  if (!penalty?.length && !freeKicks?.length) return null;
  return (
    <TeamSection title={translate('teamPage.setPiecesTakers')}>
      {renderTakers(translate('teamPage.penaltyTakers'), penalty, ({ value = 0, total }) => `${value}/${total}`)}
      {renderTakers(translate('teamPage.freeKickTakers'), freeKicks, ({ total }) => String(total))}
    </TeamSection>
  );
};

const styles = StyleSheet.create({
  tile: { borderRadius: BORDER_RADIUS.large, gap: SPACING.s, padding: SPACING.m },
  caption: { textAlign: 'center' },
  player: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    gap: SPACING.s,
    height: 56,
    paddingHorizontal: SPACING.s,
  },
  name: { flex: 1 },
  value: { textAlign: 'center', width: 40 },
});
