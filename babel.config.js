/**
 * The chain library loads a few of its parts on demand. What these share with the rest of it would
 * then land in the script that all screens load; so they come along with the library at once.
 */
const loadAtOnce = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type !== 'Import') return;
      const load = template.expression('Promise.resolve().then(() => require(PART))');
      path.replaceWith(load({ PART: path.node.arguments[0] }));
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    overrides: [{ test: (file) => /node_modules.viem./.test(file), plugins: [loadAtOnce] }],
  };
};
