import { useAnnouncement } from '@/hooks/useAnnouncement';
import { Body } from './Body';

/** Error message below a form or in place of a screen's content. Screen readers announce it when it appears. */
export const ErrorText = ({ text }: { text: string }) => {
  useAnnouncement(text);
  return (
    <Body role="alert" size="small" colorRef="error">
      {text}
    </Body>
  );
};
