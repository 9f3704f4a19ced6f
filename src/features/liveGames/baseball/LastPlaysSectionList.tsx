import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingStates } from '@/constants/filters';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { ActivityIndicator } from '@/kit/buttons/ActivityIndicator';
import { OrangeSwitch } from '@/kit/filters/OrangeSwitch';
import { Icon } from '@/kit/icons/Icon';
import { TeamImage } from '@/kit/images/TeamImage';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BaseballPlaysSectionRecord } from '@/store/liveGames/baseballPlays';
import { selectBaseballPlaysEvents, selectHasBaseballGamePlays } from '@/store/liveGames/baseballSelectors';
import { getBaseballGamePlays } from '@/store/liveGames/operations';
import { selectLiveGamePage } from '@/store/liveGames/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { LAST_PLAYS_LINE_HEIGHT } from './baseballSizes';
import { LastPlaysSectionListItem } from './LastPlaysSectionListItem';

/**
 * Plays by half-inning, latest first. Tapping a half-inning expands it. Every row is a direct child of the scroll view,
 * so that new plays don't move what the user is reading.
 */
export const LastPlaysSectionList = ({ gameId }: { gameId: string }) => {
  const t = useT();
  const [scoringOnly, setScoringOnly] = useState(true);
  const [openSections, setOpenSections] = useState<readonly number[]>([]);
  const sections = useAppSelector((state) => selectBaseballPlaysEvents(state, gameId, scoringOnly));
  const toggleSection = (index: number) =>
    setOpenSections((openIndexes) =>
      openIndexes.includes(index) ? openIndexes.filter((openIndex) => openIndex !== index) : [...openIndexes, index],
    );
  const hasPlays = useAppSelector((state) => selectHasBaseballGamePlays(state, gameId));
  if (!hasPlays) return <PlaysPlaceholder gameId={gameId} />;
  const title = t('gwCenter.liveGame.scoringPlays');
  return (
    <>
      <ThemedView style={styles.toggle}>
        <Body size="large">{title}</Body>
        <OrangeSwitch label={title} value={scoringOnly} onValueChange={setScoringOnly} />
      </ThemedView>
      {sections.map((section) => {
        const isOpened = openSections.includes(section.index);
        return (
          <Fragment key={section.index}>
            <ThemedView style={!isOpened && styles.closed}>
              <LastPlaysSectionListHeader
                section={section}
                isOpened={isOpened}
                onPress={() => toggleSection(section.index)}
              />
            </ThemedView>
            {isOpened &&
              section.data.map((item) => (
                <ThemedView key={item.type === 'pitcher' ? item.event.playerId : item.id}>
                  <LastPlaysSectionListItem item={item} />
                </ThemedView>
              ))}
          </Fragment>
        );
      })}
      <ThemedView style={styles.end} />
    </>
  );
};

/**
 * Shows a loading indicator, an error or an empty state while there are no plays. Plays are requested after the game
 * has loaded, so `playsState` is `undefined` until then.
 */
const PlaysPlaceholder = ({ gameId }: { gameId: string }) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const playsState = useAppSelector((state) => selectLiveGamePage(state, gameId)?.playsState);
  if (playsState === LoadingStates.Rejected) {
    return <RequestErrorMessage onRetry={() => void dispatch(getBaseballGamePlays(gameId))} />;
  }
  return playsState === LoadingStates.Fulfilled ? (
    <SmallEmptyState icon="whistle" text={translate('gameDetails.sections.noCommentaries')} />
  ) : (
    <View style={styles.waiting}>
      <ActivityIndicator />
    </View>
  );
};

interface LastPlaysSectionListHeaderProps {
  section: BaseballPlaysSectionRecord;
  isOpened: boolean;
  onPress: () => void;
}
const LastPlaysSectionListHeader = ({ section, isOpened, onPress }: LastPlaysSectionListHeaderProps) => {
  const t = useT();
  const addOrdinalSuffix = useWithOrdinalSuffix();
  const { teamName, teamLogo, half, inning, run, hit, errors } = section;
  const totals = [
    `${run} ${t('gwCenter.liveGame.run', { count: run })}`,
    `${hit} ${t('gwCenter.liveGame.hit', { count: hit })}`,
    `${errors} ${t('gwCenter.liveGame.error', { count: errors })}`,
  ];
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-expanded={isOpened}
      backgroundColorRef="surfaceContainerHigh"
      onPress={onPress}
      style={styles.header}
    >
      <TeamImage source={teamLogo} length={15} />
      <Label size="large" {...singleLine} style={styles.title}>
        {`${teamName.toUpperCase()} - ${t(`games.baseball.${half}`)} ${addOrdinalSuffix(inning)}`}
      </Label>
      <Label colorRef="onSurfaceVariant">{totals.join(' ')}</Label>
      <Icon name={isOpened ? 'ExpandLess' : 'ExpandMore'} />
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  toggle: {
    alignItems: 'center',
    borderTopLeftRadius: BORDER_RADIUS.medium,
    borderTopRightRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    height: LAST_PLAYS_LINE_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  end: {
    borderBottomLeftRadius: BORDER_RADIUS.medium,
    borderBottomRightRadius: BORDER_RADIUS.medium,
    height: SPACING.l,
  },
  waiting: { alignItems: 'center', padding: SPACING.xl },
  closed: { paddingBottom: SPACING.m },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    height: LAST_PLAYS_LINE_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  title: { flex: 1 },
});
