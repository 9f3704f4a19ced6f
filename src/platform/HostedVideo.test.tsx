import { fireEvent, render, screen } from '@testing-library/react-native';
import { HostedVideo } from './HostedVideo';

jest.mock('react-native-webview', () => 'WebView');

test.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'reloads a paused video without playing it after "%s"',
  (eventName) => {
    render(<HostedVideo isPlaying id="video" />);
    screen.rerender(<HostedVideo isPlaying={false} id="video" />);
    const { root } = screen;
    fireEvent(root, eventName);
    expect(screen.root).not.toBe(root);
    expect(screen.root.props.source.html).toContain('autoplay=0');
  },
);
