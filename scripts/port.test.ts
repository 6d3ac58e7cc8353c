/*
 * Feeds readPort texts that are no plain decimal port number.
 */
import { readPort } from './port';

// Number alone would accept '0x50' as 80 and '4100 ' as 4100.
test.each(['abc', '0', '65536', '80.5', '-1', '4100 ', '0x50'])('PORT "%s" is refused', (text) => {
  expect(() => readPort(text)).toThrow('PORT must be a whole number');
});
