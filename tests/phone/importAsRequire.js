/** On a phone `import()` takes a module out of the one bundle; Jest would hand it to Node. */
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
