import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getNationalTeamPictureUrl } from '@/api/getNationalTeamPictureUrl';
import { Cost } from '@/components/players/Cost';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { PlayerAvailability } from '@/components/players/PlayerAvailability';
import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { longDateReadable, longLocalizedDate, monthAndYearLong } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScoreAveragesRecord } from '@/records/players';
import type { FootballScoreSheetRecord } from '@/records/scoreSheets';
import { singleLineCropped } from '@/theme/fonts';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

/** A player's score averages, cost, age, club, nationality and availability. */
export const PlayerData = ({ sheet }: { sheet: FootballScoreSheetRecord }) => {
  const translate = useTranslate();
  const t = useT();
  const getLocalizedDate = useGetLocalizedDate();
  const { player, team, playerStatus, cost = 0, qbScores = {} } = sheet;
  const { age, birthDate, u23EligibilityEnd, nationalTeam, country } = player;
  const u23EndDate = u23EligibilityEnd && getLocalizedDate(u23EligibilityEnd, monthAndYearLong);
  return (
    <ThemedView style={styles.block}>
      <Title role="heading" size="small" colorRef="onSurfaceVariant">
        {t('playerData.title')}
      </Title>
      <View style={styles.figures}>
        <FootballScoreAveragesFromPct qbScores={qbScores} />
        <Divider height={16} />
        <View style={[styles.half, styles.cost]}>
          <Label colorRef="onSurfaceVariant">{t('playerData.cost')}</Label>
          <Cost cost={cost} />
        </View>
      </View>
      <Divider />
      <InfoRow left={translate('playerData.age', { age: age ?? '-' })}>
        <DetailText
          text={[
            getLocalizedDate(birthDate, longDateReadable),
            u23EndDate && translate('playerData.u23', { date: u23EndDate }),
          ]
            .filter(Boolean)
            .join(' ')}
        />
      </InfoRow>
      <InfoRow left={team?.shortName} picture={team?.pictureUrl}>
        <DetailText text={team?.league} />
      </InfoRow>
      <InfoRow
        left={nationalTeam ? upperFirst(nationalTeam) : undefined}
        picture={nationalTeam && country ? getNationalTeamPictureUrl(country) : undefined}
      >
        {playerStatus && <PlayerAvailabilityDetailed playerAvailability={playerStatus} />}
      </InfoRow>
    </ThemedView>
  );
};

const GAMES_PER_AVERAGE = [5, 15, 40] as const;
const FootballScoreAveragesFromPct = ({ qbScores }: { qbScores: ScoreAveragesRecord }) => {
  const translate = useTranslate();
  const gameCounts = GAMES_PER_AVERAGE.filter((count) => count !== 40 || qbScores.avg40 !== undefined);
  return (
    <View style={[styles.half, styles.averages]}>
      {gameCounts.map((gameCount) => (
        <FootballScoreAverage
          key={gameCount}
          label={translate('scores.LX', { x: gameCount })}
          score={qbScores[`avg${gameCount}`]}
          gamesPlayedPct={qbScores[`gamesPlayed${gameCount}Pct`] ?? -1}
        />
      ))}
    </View>
  );
};

const InfoRow = ({ left, picture, children }: { left?: string; picture?: string; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.left}>
      {!!picture && <TeamImage source={picture} length={SMALL_ICON_WIDTH} />}
      <Body size="small" {...singleLineCropped} style={styles.text}>
        {left}
      </Body>
    </View>
    {children}
  </View>
);
const DetailText = ({ text }: { text?: string }) => (
  <Body size="small" colorRef="onSurfaceVariant" style={styles.detail}>
    {text}
  </Body>
);

type DetailedAvailability = NonNullable<FootballScoreSheetRecord['playerStatus']>;
/** The player's availability in words, with the end date of an injury or suspension if it is known. */
const PlayerAvailabilityDetailed = ({ playerAvailability }: { playerAvailability: DetailedAvailability }) => {
  const translate = useTranslate();
  const getLocalizedDate = useGetLocalizedDate();
  const { status, until } = playerAvailability;
  const date = until ? getLocalizedDate(until, longLocalizedDate) : '';
  const getAvailabilityText = () => {
    switch (status) {
      case AvailabilityStatuses.GameTimeDecision:
        return translate('playerAvailability.gameTimeDecision');
      case AvailabilityStatuses.Injury:
        return date ? translate('playerAvailability.outUntil', { date }) : translate('playerAvailability.injured');
      case AvailabilityStatuses.Suspension:
        return date
          ? translate('playerAvailability.suspendedUntil', { date })
          : translate('playerAvailability.suspended');
      case AvailabilityStatuses.Unknown:
        return translate('playerAvailability.unknown');
      default:
        return translate('playerAvailability.noInjury');
    }
  };
  return (
    <View style={styles.availability}>
      <DetailText text={upperFirst(getAvailabilityText())} />
      <PlayerAvailability playerAvailability={playerAvailability} />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { borderRadius: BORDER_RADIUS.large, gap: SPACING.m, padding: SPACING.m },
  figures: { alignItems: 'center', flexDirection: 'row', minHeight: 64 },
  half: { flex: 1 },
  averages: { flexDirection: 'row', gap: SPACING.m, justifyContent: 'center' },
  cost: { alignItems: 'center', gap: SPACING.xxs },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m, justifyContent: 'space-between' },
  left: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: SPACING.xs },
  text: { flexShrink: 1 },
  detail: { flexShrink: 1, textAlign: 'right' },
  availability: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: SPACING.xs },
});
