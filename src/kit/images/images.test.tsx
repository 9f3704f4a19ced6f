import { screen } from '@testing-library/react-native';
import unknownClub from '@/assets/images/unknownClub.png';
import { Image } from '@/platform/image';
import { render } from '@/testing/render';
import { ClubImage } from './ClubImage';
import { RoundImage } from './RoundImage';
import { TeamImage } from './TeamImage';

const imageUrl = 'https://pictures.example/club.png';

test.each([
  { what: 'shows the logo of a team', element: <TeamImage source={imageUrl} />, pictures: [imageUrl] },
  {
    what: 'shows no image for a team without a logo',
    element: <TeamImage source="" />,
    pictures: [],
  },
  { what: 'shows the picture of a club', element: <ClubImage uri={imageUrl} />, pictures: [imageUrl] },
  { what: 'shows a placeholder for a club without a picture', element: <ClubImage uri="" />, pictures: [unknownClub] },
  { what: 'shows no image for a player without a picture', element: <RoundImage uri="" localPath="" />, pictures: [] },
])('$what', ({ element, pictures }) => {
  render(element);
  expect(screen.UNSAFE_queryAllByType(Image).map(({ props }) => props.source)).toEqual(pictures);
});
