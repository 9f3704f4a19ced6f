import { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { SvgIcon } from '@/kit/icons/SvgIcon';

export interface EthereumProps {
  length?: number;
  /** A color value such as "#fff", not the name of a theme color. */
  color?: string;
}

/** The Ethereum logo. */
export const Ethereum = ({ length = 21, color }: EthereumProps) => {
  const onSurface = useThemeColor('onSurface');
  return (
    <SvgIcon size={21} width={length}>
      <Path
        d="M10.1 1.7q.4-.7.8 0l4.7 8.1q.3.5-.2.8l-4.5 2.6q-.4.2-.8 0l-4.5-2.6q-.5-.3-.2-.8zM6.1 12.8q-.4-.7.3-.3l3.7 2.2q.4.2.8 0l3.7-2.2q.7-.4.3.3l-4 6q-.4.6-.8 0z"
        fill={color ?? onSurface}
      />
    </SvgIcon>
  );
};
