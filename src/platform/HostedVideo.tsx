import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import { config } from './config';
import { getVideoPlayerUrl, getVideoPlayerCommand, type VideoPlayerProps } from './videoPlayer';

const getPageHtml = (video: VideoPlayerProps) =>
  `<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { background: black; border: 0; display: block; height: 100%; margin: 0; width: 100% }</style>
<iframe allow="autoplay; encrypted-media" src="${getVideoPlayerUrl(video)}"></iframe>`;

/** Plays a hosted video. Fills its parent and ignores touches. To switch to another video, change the `key`. */
export const HostedVideo = (video: VideoPlayerProps) => {
  const { isPlaying } = video;
  const webView = useRef<WebView>(null);
  const [page, setPage] = useState(() => ({ html: getPageHtml(video), ends: 0 }));
  // The system may end the web view's process while the app is in the background. The page then stays black and ignores
  // commands until it is reloaded.
  const reload = () => setPage(({ ends }) => ({ html: getPageHtml(video), ends: ends + 1 }));
  const sendCommand = () => {
    const command = JSON.stringify(getVideoPlayerCommand(isPlaying));
    webView.current?.injectJavaScript(
      `document.querySelector('iframe')?.contentWindow.postMessage(${command}, '*'); true`,
    );
  };
  useEffect(sendCommand, [isPlaying]);
  return (
    <WebView
      key={page.ends}
      ref={webView}
      source={{ html: page.html, baseUrl: config.apiUrl() }}
      onLoadEnd={sendCommand} // the player ignores commands that arrive before it is loaded
      onContentProcessDidTerminate={reload}
      onRenderProcessGone={reload}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
      style={styles.video}
      containerStyle={styles.untouchable} // Android's web view itself doesn't support `pointerEvents`
    />
  );
};

const styles = StyleSheet.create({ video: { backgroundColor: 'black' }, untouchable: { pointerEvents: 'none' } });
