// PixiJS looks at the browser when it is loaded; under Node this much is enough.
if (!globalThis.navigator)
  Object.defineProperty(globalThis, 'navigator', { value: { userAgent: 'node', platform: '' } });
