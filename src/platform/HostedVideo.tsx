import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import { config } from './config';
import { playerAddress, playerCommand, type VideoPlayerProps } from './videoPlayer';

const pageOf = (video: VideoPlayerProps) =>
  `<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { background: black; border: 0; display: block; height: 100%; margin: 0; width: 100% }</style>
<iframe allow="autoplay; encrypted-media" src="${playerAddress(video)}"></iframe>`;

/** Fills its parent with a hosted video, and takes no touches. Another video is another element: give it a `key`. */
export const HostedVideo = (video: VideoPlayerProps) => {
  const { isPlaying } = video;
  const view = useRef<WebView>(null);
  const [page, setPage] = useState(() => ({ html: pageOf(video), ends: 0 }));
  // Phones end the pages of apps in the background. What they leave is black, and hears nothing.
  const beginAnew = () => setPage(({ ends }) => ({ html: pageOf(video), ends: ends + 1 }));
  const tell = () => {
    const command = JSON.stringify(playerCommand(isPlaying));
    view.current?.injectJavaScript(
      `document.querySelector('iframe')?.contentWindow.postMessage(${command}, '*'); true`,
    );
  };
  useEffect(tell, [isPlaying]);
  return (
    <WebView
      key={page.ends}
      ref={view}
      source={{ html: page.html, baseUrl: config.apiUrl() }}
      onLoadEnd={tell} // it hears nothing before
      onContentProcessDidTerminate={beginAnew}
      onRenderProcessGone={beginAnew}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
      style={styles.video}
      containerStyle={styles.untouchable} // Android's pages know no such style
    />
  );
};

const styles = StyleSheet.create({ video: { backgroundColor: 'black' }, untouchable: { pointerEvents: 'none' } });
