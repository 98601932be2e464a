/** Puts a part that is imported later beside those that are there from the start. */
const importAtOnce = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      call.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${call.node.arguments[0]}))`,
      );
    },
  },
});

/** `export { default as View } from './View'` loads the other module when somebody asks for `View`. */
const lazyReExports = ({ template, types }) => ({
  visitor: {
    ExportNamedDeclaration(path) {
      const { source, specifiers } = path.node;
      if (!source) return;
      path.replaceWithMultiple(
        specifiers.map(
          ({ local, exported }) =>
            template.statement.ast`Object.defineProperty(exports, ${types.stringLiteral(exported.name)}, {
            enumerable: true,
            get: () => require(${source}).${local},
          });`,
        ),
      );
    },
  },
});

const ICON_WEIGHTS = ['regular', 'fill', 'bold'];

/** Every icon brings six weights; those that the app never draws would be half of it. */
const usedWeights = () => ({
  visitor: {
    NewExpression({
      node: {
        callee,
        arguments: [weights],
      },
    }) {
      if (callee.name !== 'Map' || !weights) return;
      weights.elements = weights.elements.filter(({ elements: [weight] }) =>
        ICON_WEIGHTS.includes(weight.value),
      );
    },
  },
});

module.exports = function (api) {
  const isTest = api.env('test');
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isDevelopment = api.caller((caller) => !!caller?.isDev);
  return {
    presets: [['babel-preset-expo', { web: { worklets: false } }]],
    plugins: [
      [
        'transform-imports',
        {
          'phosphor-react-native': {
            transform: 'phosphor-react-native/src/icons/${member}',
            preventFullImport: true,
            skipDefaultConversion: true,
          },
        },
      ],
      // Jest's modules know no `import()`.
      ...(isTest ? [importAtOnce] : []),
      // A phone compiles each animation anew from its text. A browser needs no such copy.
      ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
    // Its index names two hundred modules, of which the first screen needs a few.
    overrides: [
      { test: (file) => file?.endsWith('react-native-web/dist/index.js') === true, plugins: [lazyReExports] },
      {
        test: (file) => file?.includes('phosphor-react-native/src/defs/') === true,
        plugins: [usedWeights],
      },
      // The development server would build every screen anew, each with all that it shares with the others.
      ...(isDevelopment ? [{ test: './src/routes', plugins: [importAtOnce] }] : []),
    ],
  };
};
