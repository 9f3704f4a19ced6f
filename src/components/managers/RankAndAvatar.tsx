import { StyleSheet, View } from 'react-native';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { ManagerAvatar, type ManagerAvatarProps } from './ManagerAvatar';
import { Rank } from './Rank';

export interface RankAndAvatarProps extends Omit<ManagerAvatarProps, 'length'> {
  /** 0 if the manager has no rank. */
  rank: number;
}

/** A manager's rank and picture. */
export const RankAndAvatar = ({ rank, ...avatarProps }: RankAndAvatarProps) => (
  <View style={styles.row}>
    <View style={styles.rank}>{!!rank && <Rank rank={rank} size="large" {...singleLine} />}</View>
    <ManagerAvatar {...avatarProps} />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', width: 60 },
  rank: { alignItems: 'flex-start', flex: 1, paddingRight: SPACING.xxs },
});
