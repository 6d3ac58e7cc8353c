/*
 * Hands on each message's data; the browser's EventSource reconnects by itself.
 */
import type { OpenStream } from './types';

export const openStream: OpenStream = (address, onRow) => {
  new EventSource(address).onmessage = ({ data }) => onRow(data);
};
