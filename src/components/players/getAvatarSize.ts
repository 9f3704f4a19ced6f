import {
  AVATAR_DIAMETER,
  AVATAR_PICTURE_DIAMETER,
  SMALL_AVATAR_DIAMETER,
  SMALL_PICTURE_DIAMETER,
  XS_AVATAR_DIAMETER,
  XS_PICTURE_DIAMETER,
} from '@/theme/playerSizes';

/** Returns the diameter of the avatar and the width of the picture in it. */
export const getAvatarSize = (small = false, xs = false) => {
  if (small) return { containerDiameter: SMALL_AVATAR_DIAMETER, pictureDiameter: SMALL_PICTURE_DIAMETER };
  if (xs) return { containerDiameter: XS_AVATAR_DIAMETER, pictureDiameter: XS_PICTURE_DIAMETER };
  return { containerDiameter: AVATAR_DIAMETER, pictureDiameter: AVATAR_PICTURE_DIAMETER };
};
