// The browser's page sends the start's first requests from these too, so the build reads this file.

export const BOOT_PATH = '/leader/setup-3';
export const REACTIVATION_PATH = '/leader/check-pl-reactivation-data';
export const PROFILE_QUESTIONS_PATH = '/leader/pl-profile-dropdown-option-1';
export const DELAYED_DATA_PATH = '/leader/delayed-setup-3';

export const versionHeaders = (name: string, code: string | number) => ({
  'x-app-version': name,
  'x-app-version-code': code,
});

export const clientHeaders = (codeBundleId: string) => ({
  'x-app-name': 'PL',
  'x-app-version-cp': codeBundleId,
  'use-applinks-pl': 'true',
});
