export type DeviceInfo = {
  /** "android" or "web". */
  os: string;
  osVersion: string;
  brand: string;
  manufacturer: string;
  /** The maker's code for the model. */
  deviceId: string;
  deviceType: 'Handset' | 'Tablet' | 'Desktop' | 'unknown';
  deviceName: string;
  buildId: string;
  fingerprint: string;
  locale: string;
  installerPackageName: string;
  isEmulator: boolean;
  /** The same for as long as the app stays installed. */
  getUniqueId(): Promise<string>;
  getNetwork(): Promise<{ ip: string; carrier: string }>;
  /** Fails where the device offers no advertising id. */
  getAdvertisingId(): Promise<{ id?: string; isAdTrackingLimited: boolean }>;
  isPlayStoreInstalled(): Promise<boolean>;
};

/** What a text holds that the device doesn't tell. */
export const UNKNOWN = 'unknown';
