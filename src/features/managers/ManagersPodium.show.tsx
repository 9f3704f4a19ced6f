import { ManagersPodium } from './ManagersPodium';

const manager = (Slug: string, Nickname: string) => ({ Slug, Nickname });

export default {
  'with long names': (
    <ManagersPodium
      managers={[
        manager('a', 'Alessandro Castrorelli di Montefalco'),
        manager('b', 'Bartholomew Featherstone'),
        manager('c', 'Christopher of the Lake'),
      ]}
    />
  ),
  'with two managers': <ManagersPodium managers={[manager('a', 'Ann'), manager('b', 'Bo')]} />,
};
