/**
 * Defines `responseStatus`, which is missing in Node.js 20. Without it, the client would assume that it runs in Safari
 * and check all images, sometimes after the end of the test.
 */
if (!('responseStatus' in PerformanceResourceTiming.prototype))
  Object.defineProperty(PerformanceResourceTiming.prototype, 'responseStatus', { value: 200 });
