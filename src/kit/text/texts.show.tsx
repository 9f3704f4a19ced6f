import { singleLine, singleLineCropped } from '@/theme/fonts';
import { Body } from './Body';
import { Display } from './Display';
import { Headline } from './Headline';
import { Label } from './Label';
import { Title } from './Title';

const LONG = 'Borussia Mönchengladbach gegen Eintracht Frankfurt und Bayer Leverkusen';

const inSizes = (Text: typeof Label) => (
  <>
    <Text size="small">Small 98.4</Text>
    <Text>Medium 98.4</Text>
    <Text size="large">Large 98.4</Text>
  </>
);

export default {
  Label: inSizes(Label),
  Body: inSizes(Body),
  Title: inSizes(Title),
  Headline: inSizes(Headline),
  Display: inSizes(Display),
  'on one line, shrunk or cut': (
    <>
      <Body {...singleLine}>{LONG}</Body>
      <Body {...singleLineCropped}>{LONG}</Body>
    </>
  ),
};
