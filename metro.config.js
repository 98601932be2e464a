const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The browser's fonts.
config.resolver.assetExts.push('woff2');
// A production build writes the settings into the code, and Metro's cache alone doesn't notice when they change.
if (process.env.NODE_ENV === 'production') {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  config.cacheVersion = JSON.stringify(settings.sort());
}

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
