/** Runs the operation once for a burst of calls: after the last, or with `leading` at the first. */
export function debounce<Args extends unknown[]>(
  operation: (...args: Args) => unknown,
  wait: number,
  leading = false,
) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  return (...args: Args): void => {
    const startsBurst = timer === undefined;
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = undefined;
      if (!leading) operation(...args);
    }, wait);
    if (leading && startsBurst) operation(...args);
  };
}
