import { useAnnouncement } from '@/hooks/useAnnouncement';
import { Body } from './Body';

/** Stands under a form, or in place of a screen's content. Screen readers say it as it appears. */
export const ErrorText = ({ text }: { text: string }) => {
  useAnnouncement(text);
  return (
    <Body role="alert" size="small" colorRef="error">
      {text}
    </Body>
  );
};
