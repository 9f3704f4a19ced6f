import { StyleSheet, View } from 'react-native';
import { getBundleLink } from '@/api/getVexaloCardLink';
import { Currencies } from '@/constants/currencies';
import { AuctionStatus } from '@/constants/market';
import { fullDateLocalized } from '@/constants/time';
import { useCountdown, useHasEnded } from '@/hooks/useCountdown';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { TextButton } from '@/kit/buttons/TextButton';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { goToExternalLink } from '@/platform/externalLinks';
import type { BundleDetailsRecord } from '@/records/market';
import { SMALL_ICON_WIDTH, SPACING } from '@/theme/sizes';
import { capitalize, ellipsizeAt, nonBreakableSpace } from '@/utils/texts';

const Countdown = ({ endingDate, large = false }: { endingDate: string; large?: boolean }) => (
  <Label size={large ? 'large' : 'medium'} colorRef="onSurfaceVariant">
    {useCountdown(endingDate)}
  </Label>
);

const MAX_NAME_LENGTH = 25;
const formatName = (name: string) => nonBreakableSpace(ellipsizeAt(name, MAX_NAME_LENGTH));

/** Creation date of an ongoing auction, or the outcome of an ended one. */
const AuctionStatusText = ({ auction: { auction, bids } }: { auction: BundleDetailsRecord }) => {
  const translate = useTranslate();
  const t = useT();
  const formatDate = useGetLocalizedDate();
  const endDate = formatDate(auction.EndingAt, fullDateLocalized);
  const renderText = () => {
    if (auction.Status === AuctionStatus.ONGOING) {
      const creationDate = auction.CreationDate && formatDate(auction.CreationDate, fullDateLocalized);
      return creationDate && `${t('market.auctionCreated')}\n${creationDate}`;
    }
    const [lastBid] = bids ?? [];
    // A missing `manager` means that there was no buyer. For an unknown buyer, the server returns `null`, which is
    // stored as `undefined`.
    if (!lastBid || !('manager' in lastBid))
      return `${t('market.auctionEnded')} ${endDate}\n${translate('market.withoutBuyer')}`;
    const { Nickname, TeamName } = lastBid.manager ?? {};
    const name = formatName(Nickname || t('market.unknownManager'));
    return (
      <>
        {t('market.auctionWon')}
        <Body size="small">{` ${name} (${formatName(TeamName || '-')})\n`}</Body>
        {`${translate('time.on')} ${endDate}`}
      </>
    );
  };
  const statusText = renderText();
  return (
    !!statusText && (
      <Body size="small" colorRef="onSurfaceVariant" style={styles.status}>
        {statusText}
      </Body>
    )
  );
};

const SoldByVexalo = () => {
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      <Body size="small" colorRef="onSurfaceVariant">
        {capitalize(translate('market.soldBy'))}
      </Body>
      <Body size="small">Vexalo</Body>
      <Icon name="Verified" colorRef="vexaloBrand" width={SMALL_ICON_WIDTH} />
    </View>
  );
};

/** A bundle's price, the status of its auction, and its seller. */
export const BundleInfo = ({ bundleDetails }: { bundleDetails: BundleDetailsRecord }) => {
  const t = useT();
  const formatEth = useGlobalEthToCurrencyFormatter();
  const [currency, secondCurrency] = useGlobalCurrencies();
  const { auction, next_bid } = bundleDetails;
  const hasEnded = useHasEnded(auction.EndingAt);
  const otherCurrency = secondCurrency || (currency === Currencies.eth ? undefined : Currencies.eth);
  const renderPriceInOtherCurrency = (eth?: number) =>
    eth !== undefined &&
    otherCurrency && (
      <Label size="large" colorRef="onSurfaceVariant">
        {formatEth(eth, otherCurrency)}
      </Label>
    );
  return (
    <>
      <View style={styles.block}>
        {!hasEnded && <Body size="small">{t('market.currentBid')}</Body>}
        <View style={styles.row}>
          <Title>{displayPriceOrDashes(formatEth(auction.CurrentPrice))}</Title>
          {renderPriceInOtherCurrency(auction.CurrentPrice)}
        </View>
        {!hasEnded && (
          <>
            <Body size="small">{t('market.nextBid')}</Body>
            <View style={styles.row}>
              <Title size="small" colorRef="superRareOnSurfaceContainer">
                {displayPriceOrDashes(formatEth(next_bid))}
              </Title>
              {!!next_bid && renderPriceInOtherCurrency(next_bid)}
            </View>
            <Countdown large endingDate={auction.EndingAt} />
          </>
        )}
        <TextButton
          primary
          small
          icon="ExitToApp"
          title={`${t('market.viewBundleOnVexalo')} Vexalo`}
          onPress={() => void goToExternalLink(getBundleLink(auction.AuctionId))}
        />
      </View>
      <View style={styles.block}>
        <AuctionStatusText auction={bundleDetails} />
        <SoldByVexalo />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: SPACING.xs },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  status: { lineHeight: SPACING.l, textAlign: 'center' },
});
