/**
 * Node.js 20 doesn't tell whether a picture came. The client would take it for Safari and look for lost pictures by
 * itself, on a busy machine after the document of the test is gone.
 */
if (!('responseStatus' in PerformanceResourceTiming.prototype))
  Object.defineProperty(PerformanceResourceTiming.prototype, 'responseStatus', { value: 200 });
