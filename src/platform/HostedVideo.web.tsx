import { useEffect, useRef, useState } from 'react';
import { getVideoPlayerUrl, getVideoPlayerCommand, type VideoPlayerProps } from './videoPlayer';

/** Plays a hosted video. Fills its parent and ignores touches. To switch to another video, change the `key`. */
export const HostedVideo = (video: VideoPlayerProps) => {
  const { isPlaying } = video;
  const iframe = useRef<HTMLIFrameElement>(null);
  const [url] = useState(() => getVideoPlayerUrl(video));
  const sendCommand = () => iframe.current?.contentWindow?.postMessage(getVideoPlayerCommand(isPlaying), '*');
  useEffect(sendCommand, [isPlaying]);
  return (
    <iframe
      ref={iframe}
      src={url}
      onLoad={sendCommand} // the player ignores commands that arrive before it is loaded
      allow="autoplay; encrypted-media"
      title={video.id}
      style={{ background: 'black', border: 0, height: '100%', pointerEvents: 'none', width: '100%' }}
    />
  );
};
