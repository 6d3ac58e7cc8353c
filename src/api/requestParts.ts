// The browser's page sends the boot request from these too, so the build reads this file.

export const BOOT_PATH = '/leader/setup-3';

export const versionHeaders = (name: string, code: string | number) => ({
  'x-app-version': name,
  'x-app-version-code': code,
});

export const clientHeaders = (codeBundleId: string) => ({
  'x-app-name': 'PL',
  'x-app-version-cp': codeBundleId,
  'use-applinks-pl': 'true',
});
