/**
 * Wraps data in proxies that call onChange just before a property is set to something else or
 * deleted. Nested objects are wrapped when first read. Just arrays and plain objects that are not
 * frozen are followed; a change inside a Date or a Map goes unnoticed.
 */
const isPlain = (value: unknown): value is object =>
  (Array.isArray(value) || value?.constructor?.name === 'Object') && !Object.isFrozen(value);

/** The same data, which tells of every change made to it, however deep inside. */
export function watched<Data extends object>(data: Data, onChange: () => void): Data {
  const views = new WeakMap<object, object>();

  const watcher: ProxyHandler<Record<string | symbol, unknown>> = {
    get: (target, key) => viewOf(target[key]),
    set(target, key, value) {
      // Comparing views makes an object and its own view equal, so storing back what was read is
      // no change.
      if (viewOf(target[key]) !== viewOf(value)) onChange();
      return Reflect.set(target, key, value);
    },
    deleteProperty(target, key) {
      if (key in target) onChange();
      return Reflect.deleteProperty(target, key);
    },
  };

  function viewOf(value: unknown) {
    if (typeof value !== 'object' || value === null) return value;
    const known = views.get(value);
    if (known || !isPlain(value)) return known ?? value;
    const view = new Proxy(value, watcher);
    // The view is also its own view; otherwise one stored in the data would be wrapped again.
    views.set(value, view).set(view, view);
    return view;
  }

  return viewOf(data) as Data;
}
