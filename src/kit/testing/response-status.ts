/**
 * Like Safari, Node.js 20 has no `responseStatus`. Without this mock, the client would search for images that failed to
 * load, sometimes after the end of the test.
 */
if (!('responseStatus' in PerformanceResourceTiming.prototype))
  Object.defineProperty(PerformanceResourceTiming.prototype, 'responseStatus', { value: 200 });
