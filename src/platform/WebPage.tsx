import { useImperativeHandle, useRef, type Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { WebView } from 'react-native-webview';

import { environment } from './environment';

import { useLibrary } from './useLibrary';

export interface WebPageHandle {
  /** Runs a script inside the page. */
  run(script: string): void;
}

export interface WebPageProps {
  /** The whole page. */
  html: string;
  onLoad?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<WebPageHandle>;
  testID?: string;
}

const library = () => import('react-native-webview');

/** A page made by the app. Films in it play in their place, with sound, without a touch. */
export function WebPage({ html, onLoad, style, ref, testID }: WebPageProps) {
  const loaded = useLibrary(library);
  const page = useRef<WebView>(null);

  useImperativeHandle(ref, () => ({
    // The closing value keeps iOS from complaining about what the script gives back.
    run: (script) => page.current?.injectJavaScript(`${script};true;`),
  }));

  if (!loaded) return <View style={style} testID={testID} />;
  return (
    <loaded.WebView
      ref={page}
      // Players of films refuse a page that comes from nowhere.
      source={{ html, baseUrl: environment.WEB_URL }}
      onLoadEnd={onLoad}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      style={style}
      testID={testID}
    />
  );
}
