import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { paintingWork, type Work } from './painting';
import { PAINTING_SCRIPT } from './paintingScript';

const PAGE = `<!doctype html><script>${PAINTING_SCRIPT}
function draw(work) {
  var tell = function (picture) { window.ReactNativeWebView.postMessage(JSON.stringify({ id: work.id, picture: picture })); };
  var image = new Image();
  image.onerror = function () { tell(''); };
  image.onload = function () {
    var canvas = document.createElement('canvas');
    canvas.width = work.width;
    canvas.height = work.height || Math.round(work.width * image.naturalHeight / image.naturalWidth);
    var pen = canvas.getContext('2d');
    pen.drawImage(image, 0, 0, canvas.width, canvas.height);
    if (!work.height) paintOver(pen, canvas.width, canvas.height);
    tell((work.height ? canvas.toDataURL('image/png') : canvas.toDataURL('image/jpeg', 0.94)).split(',')[1]);
  };
  image.src = work.address;
}
</script>`;

/** Stands once in the app's root. */
export function PaintingPage() {
  const work = useSyncExternalStore(paintingWork.subscribe, paintingWork.current);
  return work.length ? <Page work={work} /> : null;
}

function Page({ work }: { work: readonly Work[] }) {
  const page = useRef<WebView>(null);
  const given = useRef(new Set<string>());
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    if (!isReady) return;
    for (const { settle: _settle, ...one } of work) {
      if (given.current.has(one.id)) continue;
      given.current.add(one.id);
      page.current?.injectJavaScript(`draw(${JSON.stringify(one)}); true;`);
    }
  }, [isReady, work]);
  return (
    <View
      style={styles.hidden}
      pointerEvents="none"
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    >
      <WebView
        ref={page}
        originWhitelist={['*']}
        source={{ html: PAGE }}
        onLoadEnd={() => setReady(true)}
        onMessage={({ nativeEvent }) => {
          const { id, picture } = JSON.parse(nativeEvent.data);
          work.find((one) => one.id === id)?.settle(picture);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: 1, height: 1, opacity: 0 },
});
