import { useEffect, useRef, useState } from 'react';
import { playerAddress, playerCommand, type VideoPlayerProps } from './videoPlayer';

/** Fills its parent with a hosted video, and takes no touches. Another video is another element: give it a `key`. */
export const HostedVideo = (video: VideoPlayerProps) => {
  const { isPlaying } = video;
  const frame = useRef<HTMLIFrameElement>(null);
  const [address] = useState(() => playerAddress(video));
  const tell = () => frame.current?.contentWindow?.postMessage(playerCommand(isPlaying), '*');
  useEffect(tell, [isPlaying]);
  return (
    <iframe
      ref={frame}
      src={address}
      onLoad={tell} // it hears nothing before
      allow="autoplay; encrypted-media"
      title={video.id}
      style={{ background: 'black', border: 0, height: '100%', pointerEvents: 'none', width: '100%' }}
    />
  );
};
