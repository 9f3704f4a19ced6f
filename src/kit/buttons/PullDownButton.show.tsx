import { PullDownButton } from './PullDownButton';

export default {
  'by color': (
    <>
      <PullDownButton label="Football" />
      <PullDownButton neutralOpaqueBackground label="Football" />
      <PullDownButton neutralTransparentBackground label="Football" />
      <PullDownButton dim label="Football" />
      <PullDownButton neutralOpaqueBackground disabled label="Football" />
    </>
  ),
  'with an icon and a tag': (
    <>
      <PullDownButton neutralOpaqueBackground icon="Search" label="GW 512" tagProps={{ label: 'Live', live: true }} />
      <PullDownButton neutralOpaqueBackground small navigateIcon label="Limited" />
      <PullDownButton neutralOpaqueBackground icon="Search" />
    </>
  ),
  'as wide as its parent': (
    <PullDownButton fullWidth neutralOpaqueBackground label="All Star Champion Europe, Champion Asia and Challenger" />
  ),
};
