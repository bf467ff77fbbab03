// jsdom lays nothing out: every element measures as one small phone screen, and says so at once.
const screen = { width: 375, height: 667 };
for (const [side, size] of [
  ['Width', screen.width],
  ['Height', screen.height],
])
  for (const kind of ['client', 'offset'])
    Object.defineProperty(HTMLElement.prototype, kind + side, { configurable: true, get: () => size });
window.ResizeObserver = class {
  constructor(report) {
    this.report = report;
  }
  observe(target) {
    this.report([{ target, contentRect: screen }], this);
  }
  unobserve() {}
  disconnect() {}
};
window.matchMedia = (media) => ({
  media,
  matches: false,
  addEventListener() {},
  removeEventListener() {},
  addListener() {},
  removeListener() {},
});
Object.assign(HTMLElement.prototype, {
  setPointerCapture() {},
  releasePointerCapture() {},
  hasPointerCapture: () => false,
});
Object.assign(HTMLMediaElement.prototype, { play: async () => undefined, pause() {}, load() {} });
document.title = 'page'; // frames bear this name until their own page has come
window.CSSFontFaceRule ??= class {}; // expo-font asks for it
// The preset turns each font, film and document into the number 1: give that number an asset.
require('react-native-web/asset-registry').registerAsset({
  name: 'asset',
  type: 'bin',
  hash: '0',
  httpServerLocation: '/assets',
  scales: [1],
  width: 1,
  height: 1,
});
require('fake-indexeddb/auto');
