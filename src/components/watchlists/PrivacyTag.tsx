import { WatchlistPrivacy } from '@/constants/watchlists';
import { useT } from '@/hooks/useT';
import { t } from '@/i18n/translate';
import { DefaultTag, type DefaultTagProps } from '@/kit/buttons/DefaultTag';

type TagColors = Pick<DefaultTagProps, 'graphicColorRef' | 'graphicBackgroundColorRef'>;
const TAG_COLORS: Record<WatchlistPrivacy, TagColors> = {
  [WatchlistPrivacy.Private]: {
    graphicColorRef: 'qualityScaleBadOnDimQualityContainerFixed',
    graphicBackgroundColorRef: 'qualityScaleBadQualityContainerDimFixed',
  },
  [WatchlistPrivacy.Unlisted]: {
    graphicColorRef: 'onSurfaceVariant',
    graphicBackgroundColorRef: 'transparentInverseSurfaceLow',
  },
  [WatchlistPrivacy.Public]: {
    graphicColorRef: 'qualityScaleExcellentOnDimQualityContainerFixed',
    graphicBackgroundColorRef: 'qualityScaleExcellentQualityContainerDimFixed',
  },
};

/** Returns the props of a privacy tag, for lists and buttons that render the tag themselves. */
export const getPrivacyTagProps = (privacy: WatchlistPrivacy) => ({
  ...TAG_COLORS[privacy],
  label: t(`watchlists.privacy.${privacy}`),
});

/** A tag that shows who can see a watchlist. Renders nothing if `privacy` is missing. */
export const PrivacyTag = ({ privacy }: { privacy?: WatchlistPrivacy }) => {
  const t = useT();
  return privacy && <DefaultTag {...TAG_COLORS[privacy]} label={t(`watchlists.privacy.${privacy}`)} />;
};
