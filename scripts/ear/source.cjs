// Lets plain Node run the app's TypeScript: require('./source.cjs')('backend/ai/danger', [FOLDER OF A CHECKOUT])
const { readFileSync } = require('node:fs');
const Module = require('node:module');
const { join } = require('node:path');

const babel = require('@babel/core');

const here = join(__dirname, '../..');
let root = here;

/** `import()` knows no TypeScript. */
const importAtOnce = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      call.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${call.node.arguments[0]}))`,
      );
    },
  },
});

const plugins = [
  importAtOnce,
  ...['typescript', 'modules-commonjs'].map((name) => require.resolve(`@babel/plugin-transform-${name}`)),
];

function compile(module, filename) {
  const source = readFileSync(filename, 'utf8');
  const { code } = babel.transformSync(source, { configFile: false, babelrc: false, filename, plugins });
  module._compile(code, filename);
}
Module._extensions['.ts'] = compile;
Module._extensions['.tsx'] = compile;
for (const picture of ['.webp', '.png', '.jpg']) Module._extensions[picture] = () => {};

/** What only a phone or a browser has. */
const absent = { 'expo-localization': { getLocales: () => [], getCalendars: () => [] } };
const load = Module._load;
Module._load = (name, ...rest) => absent[name] ?? load.call(Module, name, ...rest);

const resolve = Module._resolveFilename;
Module._resolveFilename = function (name, ...rest) {
  return resolve.call(this, name.startsWith('@/') ? join(root, 'src', name.slice(2)) : name, ...rest);
};

module.exports = (path, checkout = here) => {
  root = checkout;
  return require(join(root, 'src', path));
};
