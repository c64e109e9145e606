/** What development forms begin filled in with comes from the environment of the build. */
const testPassword = ({ types }) => ({
  visitor: {
    MemberExpression(path) {
      if (path.matchesPattern('process.env.TEST_DEV_PASSWORD')) {
        path.replaceWith(types.valueToNode(process.env.TEST_DEV_PASSWORD ?? ''));
      }
    },
  },
});

module.exports = {
  presets: ['module:@react-native/babel-preset'],
  plugins: [
    testPassword,
    '@babel/plugin-transform-export-namespace-from', // zod 4 needs it
  ],
};
