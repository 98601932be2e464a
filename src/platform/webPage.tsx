import { WebView } from 'react-native-webview';

export interface WebPageProps {
  address: string;
  /** Said to screen readers. */
  title: string;
  onLoadStart: () => void;
  /** Also after a failure. */
  onLoadEnd: () => void;
  onError: (description: string | undefined) => void;
}

/** A page of the web inside the app. */
export function WebPage({ address, title, onLoadStart, onLoadEnd, onError }: WebPageProps) {
  return (
    <WebView
      accessibilityLabel={title}
      source={{ uri: address }}
      domStorageEnabled
      allowsInlineMediaPlayback
      sharedCookiesEnabled={false}
      thirdPartyCookiesEnabled={false}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => onError(nativeEvent.description)}
      style={{ flex: 1, backgroundColor: 'transparent' }}
    />
  );
}
