/**
 * Where a pitch's marker begins, measured from the edge of the zone's box: at 0 its middle lies in the middle of the
 * zone, at 100 on the far edge of it.
 */
export const calculatePosition = (place: number) => {
  if (place > 200) return 200;
  return place < -150 ? 0 : 48 + 0.34 * place;
};
