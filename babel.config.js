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
  return {
    presets: ['babel-preset-expo'],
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
    ],
  };
};
