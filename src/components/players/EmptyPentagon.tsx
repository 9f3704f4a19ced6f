import { Pentagon, type PentagonProps } from './Pentagon';

export const EmptyPentagon = (props: Omit<PentagonProps, 'empty'>) => <Pentagon empty {...props} />;
