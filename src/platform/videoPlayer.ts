import { config } from './config';

export interface VideoPlayerProps {
  /** The video's id on the video platform. */
  id: string;
  isPlaying: boolean;
}

/** Returns the URL of a video's player. The video starts immediately if `isPlaying` is set. */
export const getVideoPlayerUrl = ({ id, isPlaying }: VideoPlayerProps) => {
  const autoplay = isPlaying ? 1 : 0;
  return `${config.videoPlayerUrl}${encodeURIComponent(id)}?autoplay=${autoplay}&controls=0&enablejsapi=1&playsinline=1&rel=0`;
};

/** Returns the message that makes the player play or pause. */
export const getVideoPlayerCommand = (isPlaying: boolean) =>
  JSON.stringify({ event: 'command', func: isPlaying ? 'playVideo' : 'pauseVideo', args: '' });
