import { config } from './config';

export interface VideoPlayerProps {
  /** Names the video where it is hosted. */
  id: string;
  isPlaying: boolean;
}

/** The player's page for one video, which starts by itself or waits. */
export const playerAddress = ({ id, isPlaying }: VideoPlayerProps) => {
  const autoplay = isPlaying ? 1 : 0;
  return `${config.videoPlayer}${encodeURIComponent(id)}?autoplay=${autoplay}&controls=0&enablejsapi=1&playsinline=1&rel=0`;
};

/** What the player's page is told. */
export const playerCommand = (isPlaying: boolean) =>
  JSON.stringify({ event: 'command', func: isPlaying ? 'playVideo' : 'pauseVideo', args: '' });
