import vm from 'node:vm';

/** One white point, as PNG. */
const POINT =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAIAAACQd1PeAAAADElEQVR4nGP4//8/AAX+Av4N70a4AAAAAElFTkSuQmCC';

/** A page that the app shows by its text. It can draw, though nothing is seen. */
export function openWebPage(html, tell) {
  class Image {
    naturalWidth = 512;
    naturalHeight = 512;
    set src(address) {
      setTimeout(() => (/^data:image\//.test(address) ? this.onload() : this.onerror()), 0);
    }
  }
  const pen = {
    drawImage() {},
    getImageData: (_x, _y, width, height) => ({ data: new Uint8ClampedArray(width * height * 4) }),
    putImageData() {},
  };
  const context = vm.createContext({
    Image,
    document: { createElement: () => ({ getContext: () => pen, toDataURL: () => POINT }) },
    ReactNativeWebView: { postMessage: tell },
  });
  const run = (code) => vm.runInContext(code, context);
  run('var window = globalThis;');
  for (const [, script] of html.matchAll(/<script>([\s\S]*?)<\/script>/g)) run(script);
  return run;
}
