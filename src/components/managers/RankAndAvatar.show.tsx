import { RankAndAvatar } from './RankAndAvatar';

export default {
  'on the podium, below it, without a picture': (
    <>
      <RankAndAvatar rank={1} slug="marie" pictureUrl="/img/managers/marie-orvelin.png" />
      <RankAndAvatar rank={3} slug="noah" />
      <RankAndAvatar rank={128} slug="nina" />
    </>
  ),
};
