import { ManagersPodium } from './ManagersPodium';

const createManager = (Slug: string, Nickname: string) => ({ Slug, Nickname });

export default {
  'with long names': (
    <ManagersPodium
      managers={[
        createManager('a', 'Alessandro Castrorelli di Montefalco'),
        createManager('b', 'Bartholomew Featherstone'),
        createManager('c', 'Christopher of the Lake'),
      ]}
    />
  ),
  'with two managers': <ManagersPodium managers={[createManager('a', 'Ann'), createManager('b', 'Bo')]} />,
};
