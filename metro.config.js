const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const { withLicences } = require('./scripts/licences.cjs');
require('./scripts/split.cjs');

const config = getDefaultConfig(__dirname);
// The browser's fonts.
config.resolver.assetExts.push('woff2');
// Builds write app.json into the code, and production builds the settings too. Metro's cache alone doesn't notice when
// they change.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([
  require('./app.json'),
  process.env.NODE_ENV === 'production' && settings.sort(),
]);

// `npm start` has started it, and may be killed.
process.on('disconnect', () => process.exit());
process.channel?.unref();

// The server of the app also passes on what its characters are asked.
config.server.enhanceMiddleware = (serve) => async (request, response, next) => {
  try {
    const { answerAi } = await import('./scripts/ai.mjs');
    if (!(await answerAi(request, response))) serve(request, response, next);
  } catch (error) {
    next(error);
  }
};

// Otherwise imports of their defaults and of their names would each bring a copy.
const ONCE = new Set(['i18next', 'immer']);
/** What a browser's icons are drawn with. */
const ICON = join(__dirname, 'src/platform/icon.web.tsx');
const isIconPart = (name, { originModulePath }) =>
  /(^react-native-svg|\/icon-base)$/.test(name) && originModulePath.includes('phosphor-react-native');
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && isIconPart(name, context)
    ? { type: 'sourceFile', filePath: ICON }
    : context.resolveRequest(
        { ...context, isESMImport: ONCE.has(name) || context.isESMImport },
        name,
        platform,
      );

// With bindings that follow later assignments, a browser would run every default import at the start. Nothing in its
// build assigns an export anew; on phones expo-updates does.
if (process.argv.includes('web')) process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.serializer.customSerializer = withLicences(config.serializer.customSerializer);

module.exports = config;
