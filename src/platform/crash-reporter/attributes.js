// Stands in for `@sentry/conventions/attributes` (see metro.config.js): every name is its own value.
module.exports = new Proxy({}, { get: (_, name) => name });
