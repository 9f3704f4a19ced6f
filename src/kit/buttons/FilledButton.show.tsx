import { DefaultTag } from './DefaultTag';
import { FilledButton } from './FilledButton';

const NewTag = () => <DefaultTag live label="New" />;

export default {
  'by color': (
    <>
      <FilledButton autoWidth primary title="Primary" />
      <FilledButton autoWidth secondary title="Secondary" />
      <FilledButton autoWidth neutral title="Neutral" />
      <FilledButton autoWidth neutralAlt title="Neutral alt" />
      <FilledButton autoWidth neutralTransparentBackground title="Transparent" />
      <FilledButton autoWidth dim title="Dim" />
      <FilledButton autoWidth bright title="Bright" />
      <FilledButton autoWidth onSurface title="On surface" />
      <FilledButton autoWidth neutral error title="Error" />
    </>
  ),
  'with icons, a tag, a count': (
    <>
      <FilledButton title="Create a lineup" icon="Add" />
      <FilledButton neutral title="See the rewards" iconRight="ChevronRight" Tag={NewTag} />
      <FilledButton secondary title="Filters" icon="Search" notificationCountSelector={() => 3} />
    </>
  ),
  'disabled, loading, disabled with its normal color': (
    <>
      <FilledButton disabled title="Save" />
      <FilledButton title="Save" icon="Add" isLoading />
      <FilledButton disabled keepColorWhenDisabled title="Save" />
    </>
  ),
  'small, with a long title': <FilledButton small title="Ajouter le joueur à toutes mes listes de suivi en une fois" />,
};
