import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getNationalTeamPictureUrl } from '@/api/getNationalTeamPictureUrl';
import { Cost } from '@/components/players/Cost';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { PlayerAvailability } from '@/components/players/PlayerAvailability';
import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { longDateReadable, longLocalizedDate, monthAndYearLong } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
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

/** Averages, cost, age, club, nationality and availability of a player. */
export const PlayerData = ({ sheet }: { sheet: FootballScoreSheetRecord }) => {
  const translate = useTranslate();
  const write = useWrite();
  const getDate = useGetLocalizedDate();
  const { player, team, playerStatus, cost = 0, qbScores = {} } = sheet;
  const { age, birthDate, u23EligibilityEnd, nationalTeam, country } = player;
  const until = u23EligibilityEnd && getDate(u23EligibilityEnd, monthAndYearLong);
  return (
    <ThemedView style={styles.block}>
      <Title role="heading" size="small" colorRef="onSurfaceVariant">
        {write('playerData.title')}
      </Title>
      <View style={styles.figures}>
        <FootballScoreAveragesFromPct qbScores={qbScores} />
        <Divider height={16} />
        <View style={[styles.half, styles.cost]}>
          <Label colorRef="onSurfaceVariant">{write('playerData.cost')}</Label>
          <Cost cost={cost} />
        </View>
      </View>
      <Divider />
      <Line left={translate('playerData.age', { age: age ?? '-' })}>
        <Detail
          text={[getDate(birthDate, longDateReadable), until && translate('playerData.u23', { date: until })]
            .filter(Boolean)
            .join(' ')}
        />
      </Line>
      <Line left={team?.shortName} picture={team?.pictureUrl}>
        <Detail text={team?.league} />
      </Line>
      <Line
        left={nationalTeam ? upperFirst(nationalTeam) : undefined}
        picture={nationalTeam && country ? getNationalTeamPictureUrl(country) : undefined}
      >
        {playerStatus && <PlayerAvailabilityDetailed playerAvailability={playerStatus} />}
      </Line>
    </ThemedView>
  );
};

const SPANS = [5, 15, 40] as const;
const FootballScoreAveragesFromPct = ({ qbScores }: { qbScores: ScoreAveragesRecord }) => {
  const translate = useTranslate();
  const known = SPANS.filter((games) => games !== 40 || qbScores.avg40 !== undefined);
  return (
    <View style={[styles.half, styles.averages]}>
      {known.map((x) => (
        <FootballScoreAverage
          key={x}
          label={translate('scores.LX', { x })}
          score={qbScores[`avg${x}`]}
          gamesPlayedPct={qbScores[`gamesPlayed${x}Pct`]}
        />
      ))}
    </View>
  );
};

const Line = ({ left, picture, children }: { left?: string; picture?: string; children: ReactNode }) => (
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
const Detail = ({ text }: { text?: string }) => (
  <Body size="small" colorRef="onSurfaceVariant" style={styles.detail}>
    {text}
  </Body>
);

type DetailedAvailability = NonNullable<FootballScoreSheetRecord['playerStatus']>;
/** Whether he can play, in words, and until when not. */
const PlayerAvailabilityDetailed = ({ playerAvailability }: { playerAvailability: DetailedAvailability }) => {
  const translate = useTranslate();
  const getDate = useGetLocalizedDate();
  const { status, until } = playerAvailability;
  const date = until ? getDate(until, longLocalizedDate) : '';
  const getText = () => {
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
      <Detail text={upperFirst(getText())} />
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
