/**
 * Asks for another origin's page once more, in a browser. A page that arrives, but that the app is
 * forbidden to read, has not failed.
 */
export async function failsWhenAsked(url: string): Promise<boolean> {
  const PREFETCH_LIMIT_MS = 5000;
  const readable = await fetch(url).catch(() => undefined);
  if (readable) {
    // Left unread, it would stay in memory for as long as the app runs.
    await readable.body?.cancel().catch(() => {});
    return readable.status >= 400;
  }
  if (!(await fetch(url, { mode: 'no-cors' }).catch(() => undefined))) return true;

  // Its status is hidden, but in Chromium a prefetch fails on an error status. It runs no script.
  const link = Object.assign(document.createElement('link'), { rel: 'prefetch', href: url });
  if (!link.relList.supports('prefetch')) return false;
  return new Promise<boolean>((tell) => {
    link.onload = () => tell(false);
    link.onerror = () => tell(true);
    setTimeout(() => tell(false), PREFETCH_LIMIT_MS);
    document.head.append(link);
  }).finally(() => link.remove());
}
