import { render, screen } from '@testing-library/react-native';
import { TeamImage } from '@/kit/images/TeamImage';
import { CardImage } from './CardImage';

const url = 'https://pictures.example/card.png';

test('makes labeled pictures accessible on iOS', () => {
  render(
    <>
      <CardImage uri={url} width={80} label="Riku Fujokabe" />
      <TeamImage source={url} name="Arsenal" />
    </>,
  );
  for (const name of ['Riku Fujokabe', 'Arsenal']) expect(screen.getByLabelText(name)).toHaveProp('accessible', true);
});
