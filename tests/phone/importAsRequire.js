/**
 * Replaces `import()` with `require`. On a phone, `import()` takes a module from the app's only bundle, but Jest
 * would leave it to Node.
 */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(call) {
      if (call.node.callee.type !== 'Import') return;
      call.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${call.node.arguments[0]}))`,
      );
    },
  },
});
