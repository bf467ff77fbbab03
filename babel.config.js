module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const plugins = [];
  // Phones run animations beside the application and get their code as text as well, which a browser would only read.
  if (isWeb) plugins.push(['react-native-worklets/plugin', { omitNativeOnlyData: true }]);
  if (api.env('test')) plugins.push(importAsRequire);
  return { presets: [['babel-preset-expo', { worklets: !isWeb }]], plugins };
};

/** Jest knows only `require`. */
const importAsRequire = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      call.replaceWith(template.expression.ast`Promise.resolve(require(${call.node.arguments[0]}))`);
    },
  },
});
