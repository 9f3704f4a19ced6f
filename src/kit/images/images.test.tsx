import { screen } from '@testing-library/react-native';
import unknownClub from '@/assets/images/unknownClub.png';
import { Image } from '@/platform/image';
import { render } from '@/testing/render';
import { ClubImage } from './ClubImage';
import { RoundImage } from './RoundImage';
import { TeamImage } from './TeamImage';

const address = 'https://pictures.example/club.png';

test.each([
  { what: 'a team with a logo', element: <TeamImage source={address} />, pictures: [address] },
  { what: 'a team without one, which gets a shield', element: <TeamImage source="" />, pictures: [] },
  { what: 'a club with a picture', element: <ClubImage uri={address} />, pictures: [address] },
  { what: 'a club without one', element: <ClubImage uri="" />, pictures: [unknownClub] },
  { what: 'a player without one', element: <RoundImage uri="" localPath="" />, pictures: [] },
])('$what', ({ element, pictures }) => {
  render(element);
  expect(screen.UNSAFE_queryAllByType(Image).map(({ props }) => props.source)).toEqual(pictures);
});
