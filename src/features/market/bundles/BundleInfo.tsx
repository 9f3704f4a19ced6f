import { StyleSheet, View } from 'react-native';
import { getBundleLink } from '@/api/getVexaloCardLink';
import { Currencies } from '@/constants/currencies';
import { AuctionStatus } from '@/constants/market';
import { fullDateLocalized } from '@/constants/time';
import { useCountdown, useHasEnded } from '@/hooks/useCountdown';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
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

const LONGEST_NAME = 25;
const writeName = (name: string) => nonBreakableSpace(ellipsizeAt(name, LONGEST_NAME));

/** When the auction began, or how it ended. */
const AuctionStatusText = ({ auction: { auction, bids } }: { auction: BundleDetailsRecord }) => {
  const translate = useTranslate();
  const write = useWrite();
  const getDate = useGetLocalizedDate();
  const end = getDate(auction.EndingAt, fullDateLocalized);
  const text = () => {
    if (auction.Status === AuctionStatus.ONGOING) {
      const start = auction.CreationDate && getDate(auction.CreationDate, fullDateLocalized);
      return start && `${write('market.auctionCreated')}\n${start}`;
    }
    const [last] = bids ?? [];
    // A buyer whom nobody knows came as null: his field is there, and holds nothing.
    if (!last || !('manager' in last))
      return `${write('market.auctionEnded')} ${end}\n${translate('market.withoutBuyer')}`;
    const { Nickname, TeamName } = last.manager ?? {};
    const name = writeName(Nickname || write('market.unknownManager'));
    return (
      <>
        {write('market.auctionWon')}
        <Body size="small">{` ${name} (${writeName(TeamName || '-')})\n`}</Body>
        {`${translate('time.on')} ${end}`}
      </>
    );
  };
  const written = text();
  return (
    !!written && (
      <Body size="small" colorRef="onSurfaceVariant" style={styles.status}>
        {written}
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

/** What a bundle costs, until when, and who sells it. */
export const BundleInfo = ({ bundleDetails }: { bundleDetails: BundleDetailsRecord }) => {
  const write = useWrite();
  const formatEth = useGlobalEthToCurrencyFormatter();
  const [currency, secondCurrency] = useGlobalCurrencies();
  const { auction, next_bid } = bundleDetails;
  const hasEnded = useHasEnded(auction.EndingAt);
  const second = secondCurrency || (currency === Currencies.eth ? undefined : Currencies.eth);
  const inSecond = (eth?: number) =>
    second && (
      <Label size="large" colorRef="onSurfaceVariant">
        {formatEth(eth, second)}
      </Label>
    );
  return (
    <>
      <View style={styles.block}>
        {!hasEnded && <Body size="small">{write('market.currentBid')}</Body>}
        <View style={styles.row}>
          <Title>{formatEth(auction.CurrentPrice)}</Title>
          {inSecond(auction.CurrentPrice)}
        </View>
        {!hasEnded && (
          <>
            <Body size="small">{write('market.nextBid')}</Body>
            <View style={styles.row}>
              <Title size="small" colorRef="superRareOnSurfaceContainer">
                {displayPriceOrDashes(formatEth(next_bid))}
              </Title>
              {!!next_bid && inSecond(next_bid)}
            </View>
            <Countdown large endingDate={auction.EndingAt} />
          </>
        )}
        <TextButton
          primary
          small
          icon="ExitToApp"
          title={`${write('market.viewBundleOnVexalo')} Vexalo`}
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
