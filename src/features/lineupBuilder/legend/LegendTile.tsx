import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Locales } from '@/constants/locales';
import { useLocale } from '@/hooks/useLocale';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { LEGEND_PICTURES, type LegendPictureName } from './legendPictures';

type LegendKey<Group extends string> =
  Extract<TextKey, `lineupBuilder.legend.${Group}.${string}`> extends `${string}.${string}.${string}.${infer Key}`
    ? Key
    : never;
type LegendTextKey =
  | `titles.${LegendKey<'titles'>}`
  | `subtitles.${LegendKey<'subtitles'>}`
  | `descriptions.${LegendKey<'descriptions'>}`;

/** Returns a function that translates a legend text. Its keys omit the prefix `lineupBuilder.legend.`. */
export const useLegendText = () => {
  const translate = useTranslate();
  return (key: LegendTextKey) => translate(`lineupBuilder.legend.${key}` as TextKey);
};

interface LegendPictureProps {
  name: LegendPictureName;
  width: number;
  height: number;
  /** Label for screen readers. Omit it if adjacent text says the same. */
  alt?: string;
}

const LegendPicture = ({ name, width, height, alt }: LegendPictureProps) => {
  const isFrench = useLocale() === Locales.fr;
  const theme = useSafeTheme();
  const picture = LEGEND_PICTURES[name];
  const getSource = () => {
    if (typeof picture === 'object' && 'en' in picture) return picture[isFrench ? 'fr' : 'en'];
    return typeof picture === 'object' && 'dark' in picture ? picture[theme] : picture;
  };
  return (
    <View accessible={!!alt} role={alt ? 'img' : undefined} aria-label={alt}>
      <Image source={getSource()} contentFit="contain" style={{ height, width }} />
    </View>
  );
};

interface FullWidthPictureProps extends Pick<LegendPictureProps, 'name' | 'alt'> {
  /** Width divided by height. */
  ratio: number;
}

/** Picture as wide as the screen, minus the screen's padding. */
export const FullWidthPicture = ({ ratio, ...picture }: FullWidthPictureProps) => (
  <LegendPicture {...picture} width={WIDTH_WITH_PADDING} height={WIDTH_WITH_PADDING / ratio} />
);

/**
 * Annotated picture of the player column in the list of cards. Its screen reader label says what each line of the
 * column shows.
 */
export const PlayerLegend = ({ name, ratio }: Omit<FullWidthPictureProps, 'alt'>) => {
  const translate = useTranslate();
  const lineDescriptions = (['name', 'team', 'card'] as const).map((line) => translate(`app.playerColumn.${line}`));
  return <FullWidthPicture name={name} ratio={ratio} alt={upperFirst(lineDescriptions.join(', '))} />;
};

export const LegendDivider = () => <Divider colorRef="surfaceContainerHighest" style={styles.rule} />;

/** Centered picture. It is a screenshot of the light theme, so its background is light in both themes. */
export const CenteredPicture = (picture: LegendPictureProps) => (
  <View style={styles.picture}>
    <ThemedView forceLight style={styles.ground}>
      <LegendPicture {...picture} />
    </ThemedView>
  </View>
);

interface LegendPanelProps {
  title?: string;
  subtitle?: string;
  picture?: LegendPictureProps;
  children: ReactNode;
}

export const LegendPanel = ({ title, subtitle, picture, children }: LegendPanelProps) => (
  <ThemedView style={styles.panel}>
    {!!title && (
      <Title size="small" role="heading">
        {title}
      </Title>
    )}
    {!!subtitle && <Body>{subtitle}</Body>}
    {picture && <CenteredPicture {...picture} />}
    {children}
  </ThemedView>
);

interface TileWithImageProps {
  title: LegendKey<'titles'>;
  /** Key of the description. Defaults to the title's key. */
  text?: LegendKey<'descriptions'>;
  subtitle?: LegendKey<'subtitles'>;
  picture: LegendPictureName;
  size: readonly [width: number, height: number];
  isUpperCase?: boolean;
}

/** Explains a stat with a title, a picture and a description. */
export const TileWithImage = ({ title, text, subtitle, picture, size, isUpperCase = false }: TileWithImageProps) => {
  const getText = useLegendText();
  const titleText = getText(`titles.${title}`);
  return (
    <LegendPanel
      title={isUpperCase ? titleText.toUpperCase() : upperFirst(titleText)}
      subtitle={subtitle && upperFirst(getText(`subtitles.${subtitle}`))}
      picture={{ name: picture, width: size[0], height: size[1] }}
    >
      <Body>{upperFirst(getText(`descriptions.${text ?? (title as LegendKey<'descriptions'>)}`))}</Body>
    </LegendPanel>
  );
};

/** Text such as "Win: winning the game", with the title in bold. */
export const DescriptionWithBoldTitle = ({ title, description }: { title: string; description: string }) => (
  <Body>
    <Label size="large">{title}</Label> {description}
  </Body>
);

const styles = StyleSheet.create({
  rule: { width: WIDTH_WITH_PADDING },
  panel: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.xs, padding: SPACING.m, width: WIDTH_WITH_PADDING },
  picture: { alignItems: 'center', paddingVertical: SPACING.m },
  ground: { borderRadius: BORDER_RADIUS.small, padding: SPACING.xs },
});
