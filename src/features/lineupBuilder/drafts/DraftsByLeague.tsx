import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { IconButton } from '@/kit/buttons/IconButton';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballDraftLeagueRecord, LineupBuilderCompetitionRecord } from '@/records/lineupBuilder';
import { singleLineCropped } from '@/theme/fonts';
import { ICON_BUTTON_LENGTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { DraftLineupFootball } from './DraftLineupFootball';
import { DRAFT_LINEUP_SEPARATOR_HEIGHT } from './draftSizes';

/** A competition's lineups, with a button to add another. */
const DraftFootball = ({ item }: { item: LineupBuilderCompetitionRecord }) => {
  const t = useT();
  const push = useNavigationPush();
  const { id, shortName, lineupsIds = [], maxNbEntries = 0, hasMaxEntriesReached } = item;
  if (!lineupsIds.length) return null;
  return (
    <View>
      <View style={styles.competition}>
        <Label size="large" style={styles.name} {...singleLineCropped}>
          {shortName}
        </Label>
        <DefaultTag label={`${lineupsIds.length}/${maxNbEntries}`} />
        <View style={styles.end}>
          {!hasMaxEntriesReached && (
            <IconButton
              neutral
              icon="Add"
              label={[t('lineupBuilder.menu.add'), shortName].filter(Boolean).join(': ')}
              onPress={() => push('CreateLineupTeamFootball', { selectedCompetitionId: id })}
            />
          )}
        </View>
      </View>
      <Divider />
      <View style={styles.lineups}>
        {lineupsIds.map((lineupId) => (
          <DraftLineupFootball key={lineupId} id={lineupId} competition={item} />
        ))}
      </View>
    </View>
  );
};

/** A league's lineups, grouped by competition. */
export const DraftsByLeague = ({ league }: { league: FootballDraftLeagueRecord }) => {
  if (!league.lineupsIds?.length) return null;
  return (
    <ThemedView backgroundColorRef="surfaceContainer" style={styles.block}>
      <View style={styles.league}>
        <TeamImage source={league.logoUrl} length={26} />
        <Title style={styles.name} {...singleLineCropped}>
          {league.fullName}
        </Title>
      </View>
      {league.competitions?.map((competition) => (
        <DraftFootball key={competition.id} item={competition} />
      ))}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  block: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.s, padding: SPACING.m },
  league: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  name: { flexShrink: 1 },
  competition: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: ICON_BUTTON_LENGTH },
  end: { alignItems: 'flex-end', flexGrow: 1 },
  lineups: { gap: DRAFT_LINEUP_SEPARATOR_HEIGHT, paddingTop: SPACING.s },
});
