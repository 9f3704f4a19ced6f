import { screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import unknownClub from '@/assets/images/unknownClub.png';
import { render } from '@/testing/render';
import { ClubImage } from './ClubImage';
import { RoundImage } from './RoundImage';
import { TeamImage } from './TeamImage';

const address = 'https://pictures.example/club.png';

test.each([
  ['a team with a logo', <TeamImage source={address} />, [address]],
  ['a team without one, which gets a shield', <TeamImage source="" />, []],
  ['a club with a picture', <ClubImage uri={address} />, [address]],
  ['a club without one', <ClubImage uri="" />, [unknownClub]],
  ['a player without one', <RoundImage uri="" localPath="" />, []],
])('%s', (_, element, pictures) => {
  render(element);
  expect(screen.UNSAFE_queryAllByType(Image).map(({ props }) => props.source)).toEqual(pictures);
});
