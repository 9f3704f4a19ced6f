import { singleLine, singleLineCropped } from '@/theme/fonts';
import { Body } from './Body';
import { Display } from './Display';
import { Headline } from './Headline';
import { Label } from './Label';
import { Title } from './Title';

const LONG_TEXT = 'Borussia Mönchengladbach gegen Eintracht Frankfurt und Bayer Leverkusen';

const renderSizes = (Text: typeof Label) => (
  <>
    <Text size="small">Small 98.4</Text>
    <Text>Medium 98.4</Text>
    <Text size="large">Large 98.4</Text>
  </>
);

export default {
  Label: renderSizes(Label),
  Body: renderSizes(Body),
  Title: renderSizes(Title),
  Headline: renderSizes(Headline),
  Display: renderSizes(Display),
  'single line, shrunk or cropped': (
    <>
      <Body {...singleLine}>{LONG_TEXT}</Body>
      <Body {...singleLineCropped}>{LONG_TEXT}</Body>
    </>
  ),
};
