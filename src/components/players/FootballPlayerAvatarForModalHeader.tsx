import Svg, { G, Path } from 'react-native-svg';

// Colors and SVG paths from back to front: shirt, sleeves, neck, collar, face, chin shadow, hair.
const SILHOUETTE_LAYERS = [
  ['#353845', 'M20 238c3-43 29-66 72-74h72c43 8 69 31 72 74z'],
  ['#26272C', 'M20 238c2-33 18-54 44-65l10 65zM236 238c-2-33-18-54-44-65l-10 65z'],
  ['#53566A', 'M104 118h48v48c0 11-11 20-24 20s-24-9-24-20z'],
  ['#26272C', 'M92 164l10-6c4 15 14 24 26 24s22-9 26-24l10 6c-4 21-18 34-36 34s-32-13-36-34z'],
  ['#777C96', 'M89 76c0-30 16-46 39-46s39 16 39 46c0 34-17 66-39 66S89 110 89 76z'],
  ['#53566A', 'M95 104c10 12 20 17 33 17s23-5 33-17c-6 22-18 38-33 38s-27-16-33-38z'],
  ['#26272C', 'M86 84c-8-45 12-68 43-68 30 0 49 23 41 68-3-14-8-24-16-31-14 5-38 5-52-1-8 8-13 18-16 32z'],
] as const;

/** A silhouette shown instead of a missing player picture. */
export const FootballPlayerAvatarForModalHeader = ({ height = 238 }: { height?: number }) => (
  <Svg viewBox="0 0 256 238" height={height} width={(height * 256) / 238}>
    {/* Leaves as much space above the head as photos do. */}
    <G transform="translate(36 67) scale(0.72)">
      {SILHOUETTE_LAYERS.map(([color, path]) => (
        <Path key={path} d={path} fill={color} />
      ))}
    </G>
  </Svg>
);
