import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';

import { staysInPage } from './staysInPage';
import type { WebPageProps } from './WebPage.types';

export function WebPage({
  address,
  style = { flex: 1 },
  script,
  hasCache = true,
  hasStorage = true,
  onAddress,
  onShow,
  onError,
}: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(arrival.current), []);
  useEffect(() => {
    if (script) view.current?.injectJavaScript(`${script};true;`);
  }, [script]);

  return (
    <View style={style}>
      <WebView
        ref={view}
        source={{ uri: address }}
        injectedJavaScriptBeforeContentLoaded={onShow && tellWhenReadable}
        injectedJavaScript={script && `${script};true;`}
        cacheEnabled={hasCache}
        domStorageEnabled={hasStorage}
        originWhitelist={['*']} // of which `staysInPage` chooses
        // What a page opens in a new window takes its place. Android would load it where nobody sees it.
        setSupportMultipleWindows={false}
        // A page on a hardware layer can crash Android while its screen slides in.
        androidLayerType="software"
        // Android tells of an address that redirects on, or whose page doesn't come, only here.
        onShouldStartLoadWithRequest={({ url, isTopFrame = true }) => {
          const stays = staysInPage(url);
          if (stays && isTopFrame) onAddress?.(url);
          return stays;
        }}
        onNavigationStateChange={({ url }) => onAddress?.(url)}
        onMessage={onShow}
        // Android says that a page has come just before it says that it hasn't.
        onLoad={() => (arrival.current = setTimeout(() => onShow?.()))}
        onError={() => {
          clearTimeout(arrival.current);
          onError?.();
        }}
        onHttpError={({ nativeEvent }) => onError?.(nativeEvent.statusCode)}
        // The phone has ended the page to get memory, likely while another application was open.
        onContentProcessDidTerminate={() => onError?.()}
        onRenderProcessGone={() => onError?.()}
        // Whoever shows the page says what went wrong.
        renderError={() => <></>}
      />
    </View>
  );
}

const tellWhenReadable =
  "document.addEventListener('DOMContentLoaded', () => window.ReactNativeWebView.postMessage(''));true;";
