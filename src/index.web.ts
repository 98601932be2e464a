// In a step of its own: the first error that a library throws and catches makes the browser read all functions under
// way once more, and while this script runs, that is the whole app.
queueMicrotask(() => {
  require('@expo/metro-runtime');
  (require('./platform/browserHistory') as typeof import('./platform/browserHistory')).followHistory();
  // The router's own way to begin brings more of the libraries into the first script; it shows developers their errors.
  const begin: typeof import('expo').registerRootComponent =
    process.env.NODE_ENV === 'production'
      ? require('expo').registerRootComponent
      : require('expo-router/build/renderRootComponent').renderRootComponent;
  (require('./platform/mousePull') as typeof import('./platform/mousePull')).letMousePull();
  (require('./platform/browserScripts') as typeof import('./platform/browserScripts')).followVersions();
  begin(require('./components/shell/Start').Start);
});
