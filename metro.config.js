const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The browser's fonts.
config.resolver.assetExts.push('woff2');
// A production build writes the settings into the code, and Metro's cache alone doesn't notice when they change.
if (process.env.NODE_ENV === 'production') {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  config.cacheVersion = JSON.stringify(settings.sort());
}

// Otherwise imports of their defaults and of their names would each bring a copy.
const ONCE = new Set(['i18next', 'immer']);
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest({ ...context, isESMImport: ONCE.has(name) || context.isESMImport }, name, platform);

// With bindings that follow later assignments, a browser would run every default import at the start. Nothing in its
// build assigns an export anew; on phones expo-updates does.
if (process.argv.includes('web')) process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
