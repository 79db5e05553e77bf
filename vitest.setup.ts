import 'fake-indexeddb/auto';
import Module from 'node:module';

// The alias of `react-native` also has to hold for packages that Node loads with `require`.
type Resolve = (request: string, ...rest: unknown[]) => string;
const loader = Module as unknown as { _resolveFilename: Resolve };
const resolve = loader._resolveFilename;
loader._resolveFilename = (request, ...rest) =>
  resolve(request === 'react-native' ? 'react-native-web' : request, ...rest);

// What a browser has and jsdom lacks.
if (typeof window !== 'undefined') {
  // Node's libraries take only Node's own byte arrays, not those of the page.
  globalThis.Uint8Array = Object.getPrototypeOf(Buffer) as Uint8ArrayConstructor;
  window.matchMedia ??= (media) =>
    Object.assign(new EventTarget(), {
      matches: false,
      media,
      onchange: null,
      addListener: () => {},
      removeListener: () => {},
    });
  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
  window.IntersectionObserver ??= class {
    observe() {}
    disconnect() {}
  } as never;
  // The animation player draws a point as soon as it is loaded.
  const context = { fillRect: () => {} };
  HTMLCanvasElement.prototype.getContext = (() => context) as never;
}

// The build settings, which the page gives the app in a browser.
(globalThis as { tavio?: unknown }).tavio = {
  settings: {
    public: {
      BUILD_ENV: 'DEV',
      TAVIO_API_URL: 'http://api.tavio.test',
      TAVIO_WEB_URL: 'http://web.tavio.test',
    },
  },
};

// Tells React that tests flush its work with `act`.
(globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;
