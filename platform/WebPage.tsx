import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';

import type { WebPageProps } from './WebPage.types';

export function WebPage({
  address,
  style = { flex: 1 },
  script,
  hasCache = true,
  hasStorage = true,
  opensAnyScheme = false,
  onLoadStart,
  onNavigationStateChange,
  onShow,
  onLoad,
  onError,
}: WebPageProps) {
  const view = useRef<WebView<object>>(null);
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
        originWhitelist={opensAnyScheme ? ['*'] : undefined}
        // A page on a hardware layer can crash Android while its screen slides in.
        androidLayerType="software"
        onLoadStart={({ nativeEvent }) => onLoadStart?.(nativeEvent.url)}
        onNavigationStateChange={({ url }) => onNavigationStateChange?.(url)}
        onMessage={onShow}
        onLoad={() => {
          onShow?.();
          onLoad?.();
        }}
        onError={() => onError?.()}
        onHttpError={({ nativeEvent }) => onError?.(nativeEvent.statusCode)}
        // Whoever shows the page says what went wrong.
        renderError={() => <></>}
      />
    </View>
  );
}

const tellWhenReadable =
  "document.addEventListener('DOMContentLoaded', () => window.ReactNativeWebView.postMessage(''));true;";
