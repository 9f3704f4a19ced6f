import { StyleSheet, View } from 'react-native';
import Svg, { ClipPath, Ellipse, G, Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { QUILL_PATH, PIXEL_PATH } from '@/kit/icons/WhiteWatermark';
import { ThemedView } from '@/kit/themed/ThemedView';
import { layout, BORDER_RADIUS } from '@/theme/sizes';
import { FIELD_HEIGHT, LARGE_FIELD_HEIGHT } from './baseballSizes';

const SAND_COLOR = '#F0B17B';
const GRASS_COLOR = '#35985C';
const LOGO_COLOR = '#F55205';

type Point = readonly [x: number, y: number];
/** Center and radii of an ellipse. */
type EllipseShape = readonly [...Point, ...Point];
interface Diamond {
  width: number;
  height: number;
  infieldPath: string;
  grass: readonly Point[];
  bases: readonly EllipseShape[];
  /** Half the diagonal of a base. */
  base: number;
  home: EllipseShape;
  plate: readonly Point[];
  foulLines: readonly Point[];
  plateOutline: readonly Point[];
  outlineColor: string;
}

const SMALL_DIAMOND: Diamond = {
  width: 297,
  height: 213,
  infieldPath: 'M148.5 0C89.73 0 36.84 26.24 0 66.48L148.5 212.75L297 66.48C260.16 26.24 207.27 0 148.5 0z',
  grass: [
    [148.5, 21.27],
    [233.36, 106.37],
    [148.5, 191.47],
    [63.64, 106.37],
  ],
  bases: [
    [60.99, 106.37, 15.91, 15.96],
    [148.5, 18.62, 15.91, 15.96],
    [236.01, 106.37, 15.91, 15.96],
  ],
  base: 7.5,
  home: [148.5, 188.81, 23.87, 23.93],
  plate: [
    [156.46, 180.83],
    [156.46, 188.81],
    [148.5, 196.79],
    [140.55, 188.81],
    [140.55, 180.83],
  ],
  foulLines: [
    [292.25, 61.45],
    [148.5, 203.21],
    [4.75, 61.45],
    [6.63, 59.57],
    [148.5, 199.48],
    [290.37, 59.57],
  ],
  plateOutline: [
    [161.76, 175.51],
    [161.76, 191.01],
    [148.5, 204.31],
    [135.24, 191.01],
    [135.24, 175.51],
  ],
  outlineColor: 'white',
};

/** Diamond of the large field. Its left and right corners are outside the image and therefore cut off. */
const LARGE_DIAMOND: Diamond = {
  width: 343,
  height: 326,
  infieldPath: 'M171.5 0C81.27 0 .06 40.21 -56.5 101.88L171.5 326L399.5 101.88C342.94 40.21 261.73 0 171.5 0z',
  grass: [
    [171.5, 32.6],
    [301.79, 163],
    [171.5, 293.4],
    [41.21, 163],
  ],
  bases: [
    [37.14, 163, 24.43, 24.45],
    [171.5, 28.53, 24.43, 24.45],
    [305.86, 163, 24.43, 24.45],
  ],
  base: 11.52,
  home: [171.5, 289.33, 36.64, 36.68],
  plate: [
    [183.71, 277.1],
    [183.71, 289.33],
    [171.5, 301.55],
    [159.29, 289.33],
    [159.29, 277.1],
  ],
  foulLines: [
    [392.2, 94.16],
    [171.5, 311.39],
    [-49.2, 94.16],
    [-46.32, 91.28],
    [171.5, 305.68],
    [389.32, 91.28],
  ],
  plateOutline: [
    [191.86, 268.95],
    [191.86, 292.7],
    [171.5, 313.08],
    [151.14, 292.7],
    [151.14, 268.95],
  ],
  outlineColor: SAND_COLOR,
};

const toPath = (points: readonly Point[]) => `M${points.map((point) => point.join(' ')).join('L')}z`;
const toEllipseProps = ([cx, cy, rx, ry]: EllipseShape) => ({ cx, cy, rx, ry });

/** The infield from above, with home plate at the bottom and first base on the right. */
const Infield = ({ diamond }: { diamond: Diamond }) => {
  const { infieldPath, grass, bases, base, home, plate, foulLines, plateOutline, outlineColor, width } = diamond;
  const clipPathId = `infield${width}`;
  return (
    <>
      <ClipPath id={clipPathId}>
        <Path d={infieldPath} />
      </ClipPath>
      <Path d={infieldPath} fill={SAND_COLOR} />
      <Path d={toPath(grass)} fill={GRASS_COLOR} />
      <G clipPath={`url(#${clipPathId})`}>
        {bases.map((ellipse) => (
          <Ellipse key={ellipse[0]} {...toEllipseProps(ellipse)} fill={SAND_COLOR} />
        ))}
      </G>
      {bases.map(([x, y]) => (
        <Path key={x} d={`M${x - base} ${y}l${base} ${-base}l${base} ${base}l${-base} ${base}z`} fill="white" />
      ))}
      <Ellipse {...toEllipseProps(home)} fill={SAND_COLOR} />
      <Path d={toPath(plate)} fill="white" />
      <Path d={toPath(foulLines)} fill="white" />
      <Path d={toPath(plateOutline) + toPath(plate)} fillRule="evenodd" fill={outlineColor} />
    </>
  );
};

const Baseball = () => (
  <Svg width={SMALL_DIAMOND.width} height={SMALL_DIAMOND.height}>
    <Infield diamond={SMALL_DIAMOND} />
  </Svg>
);

/** Infield with the pitcher's mound on top of the app's logo. */
const LargeBaseball = () => (
  <Svg width={LARGE_DIAMOND.width} height={LARGE_DIAMOND.height}>
    <Infield diamond={LARGE_DIAMOND} />
    <G x={125} y={97.8} scale={0.96} opacity={0.4}>
      <Logo />
    </G>
    <Ellipse cx={171.5} cy={163} rx={32.57} ry={32.6} fill={SAND_COLOR} />
  </Svg>
);

const Logo = () => (
  <>
    <Path d={QUILL_PATH} fill="white" />
    <Path d={PIXEL_PATH} fill={LOGO_COLOR} />
  </>
);

const BaseballFieldFooterWatermark = () => (
  <Svg width={32} height={32} viewBox="0 0 97 136" opacity={0.5}>
    <Logo />
  </Svg>
);

const STRIPE_WIDTH = Math.round(layout.width / 10);

/** Baseball field with striped grass. The small field leaves room for the batter below the infield. */
export const BaseballField = ({ large = false }: { large?: boolean }) => {
  const stripeColor = useThemeColor('white');
  return (
    <ThemedView
      aria-hidden
      backgroundColorRef="graphicGrassFieldBackground"
      style={[styles.field, large && styles.largeField]}
    >
      {[0, 2, 4, 6, 8].map((index) => (
        <View key={index} style={[styles.stripe, { backgroundColor: stripeColor, left: index * STRIPE_WIDTH }]} />
      ))}
      <View style={large ? styles.largeDiamond : styles.diamond}>{large ? <LargeBaseball /> : <Baseball />}</View>
      <View style={large ? styles.bottomMark : styles.topMark}>
        <BaseballFieldFooterWatermark />
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  field: {
    alignItems: 'center',
    borderBottomLeftRadius: BORDER_RADIUS.medium,
    borderBottomRightRadius: BORDER_RADIUS.medium,
    height: FIELD_HEIGHT,
    overflow: 'hidden',
    width: '100%',
  },
  largeField: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, height: LARGE_FIELD_HEIGHT },
  stripe: { height: '100%', opacity: 0.05, position: 'absolute', top: 0, width: STRIPE_WIDTH },
  diamond: { position: 'absolute', top: 92 },
  largeDiamond: { position: 'absolute', top: 113 },
  topMark: { left: 24, position: 'absolute', top: 24 },
  bottomMark: { bottom: 24, position: 'absolute', right: 24 },
});
