import path from 'node:path';

import { type Environment, linkedVendors } from './vendors';

const inPlatform = (file: string) => path.resolve(__dirname, '../../src/platform', file);

/** For Metro: each linked vendor's twin by the stand-in that it replaces. */
export const vendorTwins = (environment: Environment) =>
  new Map(
    linkedVendors(environment)
      .flatMap(({ bindings }) => bindings)
      .map((name) => [inPlatform(`${name}.ts`), inPlatform(`${name}.vendor.ts`)]),
  );
