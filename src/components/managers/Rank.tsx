import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { MEDAL_ICONS } from '@/theme/icons/medals';

interface RankProps extends ComponentProps<typeof Label> {
  rank: number;
}

/** A medal for the first three ranks, or a text such as "#4", to which all other props apply. */
export const Rank = ({ rank, ...textProps }: RankProps) => {
  const text = `#${useLocalizeNumber()(rank, 0)}`;
  const medalIcon = MEDAL_ICONS[rank];
  return medalIcon ? (
    <View accessible role="img" aria-label={text}>
      <Icon name={medalIcon} />
    </View>
  ) : (
    <Label size="small" colorRef="onSurfaceVariant" {...textProps}>
      {text}
    </Label>
  );
};
