import { StyleSheet, View } from 'react-native';
import { EmptySection, TeamSection } from '@/features/teams/TeamSection';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppSelector } from '@/store/store';
import { selectTeamInfo } from '@/store/teams/selectors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { FootballPlayfieldTopMono } from './FootballPlayfield';
import { ScoringPlayerAvatarAlt } from './ScoringPlayerAvatarAlt';

/** Shows a team's most used players, with a button that opens its usual lineup. */
export const TeamUsualLineup = ({ teamId }: { teamId: string }) => {
  const translate = useTranslate();
  const t = useT();
  const push = useNavigationPush();
  const players = useAppSelector((state) => selectTeamInfo(state, teamId)?.top_used_players);
  const title = translate('teamPage.usualStartingLineup');
  if (!players?.length)
    return (
      <TeamSection title={title}>
        <EmptySection icon="Jersey" text={translate('emptyStates.noDataForTeam')} />
      </TeamSection>
    );
  const viewAll = { title: translate('teamPage.viewAllTeam'), onPress: () => push('UsualLineup', { teamId }) };
  return (
    <TeamSection title={title} titleButton={viewAll}>
      <ThemedView style={styles.box}>
        <View style={styles.texts}>
          <Label size="large">{t('teamPage.usualStarters')}</Label>
          <Body size="small" colorRef="onSurfaceVariant">
            {t('teamPage.top3')}
          </Body>
        </View>
        <View style={styles.field}>
          <View aria-hidden style={styles.pitch}>
            <FootballPlayfieldTopMono />
          </View>
          <View style={styles.players}>
            {players.map(({ player, player_average }) => (
              <ScoringPlayerAvatarAlt key={player.PlayerId} player={player} averageScore={player_average} />
            ))}
          </View>
        </View>
      </ThemedView>
    </TeamSection>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.large, gap: SPACING.xxs, overflow: 'hidden', paddingTop: SPACING.l },
  texts: { gap: SPACING.xxs, paddingHorizontal: SPACING.l },
  field: { marginTop: SPACING.m },
  pitch: { alignItems: 'center', bottom: 0, left: 0, position: 'absolute', right: 0 },
  players: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    marginBottom: SPACING.l,
    paddingHorizontal: SPACING.m,
  },
});
