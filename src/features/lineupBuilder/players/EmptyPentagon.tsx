import { Pentagon, type PentagonProps } from '@/components/players/Pentagon';

export const EmptyPentagon = (props: Omit<PentagonProps, 'empty'>) => <Pentagon empty {...props} />;
