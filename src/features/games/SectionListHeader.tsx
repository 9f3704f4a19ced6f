import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { IconButton } from '@/kit/buttons/IconButton';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { setPinnedGamesExpanded } from '@/store/games/gamesSlice';
import { selectPinnedGamesExpanded } from '@/store/games/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GAMES_TITLE_HEIGHT } from '@/theme/gamesListSizes';
import { SPACING } from '@/theme/sizes';

export interface SectionListHeaderProps {
  type: 'pinnedGames' | 'allGames';
  numberOfGames: number;
}

/** Header for either the pinned games or all games of the day. The pinned games can be collapsed. */
export const SectionListHeader = ({ type, numberOfGames: count }: SectionListHeaderProps) =>
  type === 'pinnedGames' ? <PinnedGamesHeader count={count} /> : <AllGamesHeader count={count} />;

const PinnedGamesHeader = ({ count }: { count: number }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const isExpanded = useAppSelector(selectPinnedGamesExpanded);
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.title}>
          <Icon name="PushPin" />
          <Title size="small" role="heading">
            {`${count} ${t('gwCenter.games.pinnedGames', { count })}`}
          </Title>
        </View>
        <IconButton
          neutral
          icon={isExpanded ? 'ExpandLess' : 'ExpandMore'}
          label={t(isExpanded ? 'app.collapse' : 'app.expand')}
          onPress={() => dispatch(setPinnedGamesExpanded(!isExpanded))}
        />
      </View>
      {!isExpanded && <Divider />}
    </View>
  );
};

const AllGamesHeader = ({ count }: { count: number }) => {
  const translate = useTranslate();
  const t = useT();
  return (
    <View style={styles.row}>
      <Title size="small" role="heading">
        {t('gwCenter.games.allGames')}
      </Title>
      <Body colorRef="onSurfaceVariant">{`${count} ${translate('games.games', { count })}`}</Body>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: GAMES_TITLE_HEIGHT },
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
});
