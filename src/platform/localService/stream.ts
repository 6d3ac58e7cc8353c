import type { OpenStream } from './types';

const RECONNECT_MS = 5000;

// React Native has no EventSource, but its requests report their text as it grows.
export const openStream: OpenStream = (address, onRow) => {
  const request = new XMLHttpRequest();
  let rowsSeen = 0;
  request.onprogress = () => {
    const rows = [...request.responseText.matchAll(/^data: (.*)\n/gm)];
    for (const [, json = ''] of rows.slice(rowsSeen)) onRow(json);
    rowsSeen = rows.length;
  };
  request.onloadend = () => setTimeout(() => openStream(address, onRow), RECONNECT_MS);
  request.open('GET', address);
  request.send();
};
