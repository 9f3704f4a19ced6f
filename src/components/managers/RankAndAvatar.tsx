import { StyleSheet, View } from 'react-native';
import { ManagerAvatar, type ManagerAvatarProps } from './ManagerAvatar';
import { Rank } from './Rank';

export interface RankAndAvatarProps extends Omit<ManagerAvatarProps, 'length'> {
  /** 0 if the manager has no rank. */
  rank: number;
}

/** A manager's rank and picture. */
export const RankAndAvatar = ({ rank, ...avatarProps }: RankAndAvatarProps) => (
  <View style={styles.row}>
    {rank ? <Rank rank={rank} /> : <View />}
    <ManagerAvatar {...avatarProps} />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', width: 60 },
});
