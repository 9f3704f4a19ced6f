import { WatchlistPrivacy } from '@/constants/watchlists';
import { useWrite } from '@/hooks/useWrite';
import { write } from '@/i18n/translate';
import { DefaultTag, type DefaultTagProps } from '@/kit/buttons/DefaultTag';

type Colors = Pick<DefaultTagProps, 'graphicColorRef' | 'graphicBackgroundColorRef'>;
const COLORS: Record<WatchlistPrivacy, Colors> = {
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

/** For lists and buttons that draw the tag themselves. */
export const getPrivacyTagProps = (privacy: WatchlistPrivacy) => ({
  ...COLORS[privacy],
  label: write(`watchlists.privacy.${privacy}`),
});

/** Who sees a watchlist. Without a privacy there is no tag. */
export const PrivacyTag = ({ privacy }: { privacy?: WatchlistPrivacy }) => {
  const write = useWrite();
  return privacy && <DefaultTag {...COLORS[privacy]} label={write(`watchlists.privacy.${privacy}`)} />;
};
