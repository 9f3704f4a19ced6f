import { FootballPlayerAvatarForModalHeader } from './FootballPlayerAvatarForModalHeader';

export default {
  'two heights': (
    <>
      <FootballPlayerAvatarForModalHeader />
      <FootballPlayerAvatarForModalHeader height={100} />
    </>
  ),
};
