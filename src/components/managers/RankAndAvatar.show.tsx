import { RankAndAvatar } from './RankAndAvatar';

export default {
  'with a medal and a picture, without a picture, without a medal': (
    <>
      <RankAndAvatar rank={1} slug="marie" pictureUrl="/img/managers/marie-orvelin.png" />
      <RankAndAvatar rank={3} slug="noah" />
      <RankAndAvatar rank={128} slug="nina" />
    </>
  ),
};
