import { render, screen } from '@testing-library/react-native';
import { TeamImage } from '@/kit/images/TeamImage';
import { CardImage } from './CardImage';

const address = 'https://pictures.example/card.png';

test('an iPhone also says pictures that nothing around them says', () => {
  render(
    <>
      <CardImage uri={address} width={80} label="Riku Fujokabe" />
      <TeamImage source={address} name="Arsenal" />
    </>,
  );
  for (const name of ['Riku Fujokabe', 'Arsenal']) expect(screen.getByLabelText(name)).toHaveProp('accessible', true);
});
