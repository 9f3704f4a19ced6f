/**
 * Converts a pitch coordinate to the marker's offset from the edge of the container. At 0, the marker is centered in
 * the strike zone. At 100, it is centered on the zone's far edge.
 */
export const calculatePosition = (coordinate: number) => {
  if (coordinate > 200) return 200;
  return coordinate < -150 ? 0 : 48 + 0.34 * coordinate;
};
