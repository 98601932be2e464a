/** Jest's modules know no `import()`. */
const requireInTests = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      call.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${call.node.arguments[0]}))`,
      );
    },
  },
});

module.exports = function (api) {
  const isTest = api.env('test');
  const isWeb = api.caller((caller) => caller?.platform === 'web');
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
      ...(isTest ? [requireInTests] : []),
      // A phone compiles each animation anew from its text. A browser needs no such copy.
      ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
  };
};
