import { StyleSheet, View } from 'react-native';
import { ManagerAvatar, type ManagerAvatarProps } from './ManagerAvatar';
import { Rank } from './Rank';

export interface RankAndAvatarProps extends Omit<ManagerAvatarProps, 'length'> {
  /** 0 without one. */
  rank: number;
}

/** A manager's place beside his picture. */
export const RankAndAvatar = ({ rank, ...manager }: RankAndAvatarProps) => (
  <View style={styles.row}>
    {rank ? <Rank rank={rank} /> : <View />}
    <ManagerAvatar {...manager} />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', width: 60 },
});
