/**
 * Clicks a link that is never added to the page.
 */
export function offerDownload(uri: string, name: string): void {
  Object.assign(document.createElement('a'), { href: uri, download: name }).click();
}
