import { TextButton } from './TextButton';

export default {
  'by color': (
    <>
      <TextButton autoWidth primary title="Primary" />
      <TextButton autoWidth neutral title="Neutral" />
      <TextButton autoWidth destructive title="Destructive" />
      <TextButton autoWidth disabled title="Disabled" />
    </>
  ),
  'with an icon, small': (
    <>
      <TextButton autoWidth primary icon="Add" title="Add a player" />
      <TextButton autoWidth primary small icon="Add" title="Add a player" />
      <TextButton autoWidth primary small iconAtEnd icon="PersonAdd" title="Take back" />
    </>
  ),
  'as wide as its parent': <TextButton primary title="Supprimer définitivement toutes les alertes de prix du joueur" />,
};
