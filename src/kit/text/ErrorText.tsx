import { useScreenReaderAnnouncement } from '@/hooks/useScreenReaderAnnouncement';
import { Body } from './Body';

/** Error message. Screen readers announce it when it appears. */
export const ErrorText = ({ text }: { text: string }) => {
  useScreenReaderAnnouncement(text);
  return (
    <Body role="alert" size="small" colorRef="error">
      {text}
    </Body>
  );
};
