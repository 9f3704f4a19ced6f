import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { IconButton } from '@/kit/buttons/IconButton';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { toggleLineupSuggestionShowCardBack } from '@/store/lineupSuggestion/lineupSuggestionSlice';
import {
  selectLineupSuggestionDisplayLoading,
  selectLineupSuggestionIsError,
  selectPreviousLineupIsSelected,
  selectSuggestLineupProjectedReward,
} from '@/store/lineupSuggestion/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { ICON_BUTTON_LENGTH, BORDER_RADIUS, DISABLED_OPACITY, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import {
  LINEUP_SUGGESTION_BASKETBALL_HEADER_HEIGHT,
  LINEUP_SUGGESTION_FOOTBALL_HEADER_HEIGHT,
} from './suggestionSizes';

const CloseButton = ({ isPrevious }: { isPrevious: boolean }) => {
  const goBack = useGoBack();
  return (
    <View style={[styles.left, isPrevious && styles.dimmed]}>
      <IconButton white icon="Close" onPress={() => goBack()} />
    </View>
  );
};

/** Buttons that flip the cards and open the suggestion settings. */
const RightIcons = ({ isPrevious, withSettings }: { isPrevious: boolean; withSettings: boolean }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  return (
    <View style={styles.right}>
      <ThemedView backgroundColorRef={isPrevious ? 'black' : 'transparent'} style={isPrevious && styles.pill}>
        <IconButton
          white
          icon="Flip360"
          label={t('app.turnCards')}
          onPress={() => dispatch(toggleLineupSuggestionShowCardBack())}
        />
      </ThemedView>
      {withSettings && !isPrevious && (
        <IconButton
          white
          icon="SettingsSuggest"
          label={t('lineupBuilder.suggestion.settingsTitle')}
          onPress={() => push('SuggestionSettings')}
        />
      )}
    </View>
  );
};

const ProjectedReward = ({ isPrevious }: { isPrevious: boolean }) => {
  const translate = useTranslate();
  const reward = useAppSelector(selectSuggestLineupProjectedReward);
  if (reward === undefined) return null;
  const text = reward
    ? translate('lineupBuilder.suggestion.projectedReward', { reward })
    : translate('lineupBuilder.suggestion.noReward');
  return (
    <Label size="small" forceDark colorRef={isPrevious ? 'white' : 'onSurfaceVariant'} {...singleLine}>
      {upperFirst(text)}
    </Label>
  );
};

export const LineupSuggestionHeader = () => {
  const t = useT();
  const isBasketball = useAppSelector(selectLineupBuilderSport) === Sports.VexaloBasketball;
  const isLoading = useAppSelector(selectLineupSuggestionDisplayLoading);
  const isPreviousLineupShown = useAppSelector(selectPreviousLineupIsSelected);
  // After a failure, there are no cards to flip and no projected reward.
  const hasFailed = useAppSelector(selectLineupSuggestionIsError);
  const hasReward = isBasketball && !hasFailed;
  return (
    <View style={[styles.header, isBasketball && styles.tall]}>
      {isLoading ? (
        <SkeletonBox onInverse shape={styles.skeleton} />
      ) : (
        <View style={[styles.texts, hasReward && styles.withReward]}>
          <Title
            role="heading"
            forceDark
            colorRef={isPreviousLineupShown ? 'onSurfaceVariant' : 'white'}
            {...singleLine}
          >
            {t('lineupBuilder.suggestion.title')}
          </Title>
          {hasReward && <ProjectedReward isPrevious={isPreviousLineupShown} />}
        </View>
      )}
      <CloseButton isPrevious={isPreviousLineupShown} />
      {!isLoading && !hasFailed && <RightIcons isPrevious={isPreviousLineupShown} withSettings={isBasketball} />}
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    height: LINEUP_SUGGESTION_FOOTBALL_HEADER_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 2 * ICON_BUTTON_LENGTH + SPACING.s,
  },
  tall: { height: LINEUP_SUGGESTION_BASKETBALL_HEADER_HEIGHT },
  skeleton: { borderRadius: BORDER_RADIUS.halfCircle, height: 24, opacity: 0.1, width: '100%' },
  texts: { alignItems: 'center', gap: SPACING.xxs },
  withReward: { paddingTop: SPACING.l }, // moves the title down to the buttons
  left: { left: SPACING.xxs, position: 'absolute' },
  dimmed: { opacity: DISABLED_OPACITY },
  right: { flexDirection: 'row', gap: SPACING.xxs, position: 'absolute', right: SPACING.s },
  pill: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    height: 32,
    justifyContent: 'center',
    width: 64,
  },
});
