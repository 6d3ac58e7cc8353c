export async function fetchFile(address: string) {
  // An empty address would fetch the app's own page.
  if (!address) throw new Error('There is no address to download.');
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The download was refused with status ${response.status}.`);
  return { type: response.headers.get('Content-Type'), bytes: await response.arrayBuffer() };
}
