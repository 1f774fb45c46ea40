/*
 * Shows a page given as HTML text in an iframe that fills a View, and hands the parent a ref whose
 * run executes a script inside that page.
 */
import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { WebPageProps } from './WebPage';

const filling = { position: 'absolute', width: '100%', height: '100%', border: 0 } as const;

export function WebPage({ html, onLoad, style, ref, testID }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useImperativeHandle(ref, () => ({
    run(script) {
      // Before the iframe is mounted there is no document, and the script is dropped silently.
      const page = frame.current?.contentDocument;
      if (!page) return;
      const element = page.createElement('script');
      element.textContent = script;
      page.body.append(element);
      // An inline script runs as soon as it is appended, so the element can go at once and
      // repeated calls leave nothing behind.
      element.remove();
    },
  }));

  return (
    <View style={style} testID={testID}>
      <iframe
        ref={frame}
        srcDoc={html}
        onLoad={onLoad}
        allow="autoplay; encrypted-media; fullscreen"
        style={filling}
      />
    </View>
  );
}
