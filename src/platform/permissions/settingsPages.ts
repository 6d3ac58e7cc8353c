/*
 * Opens an Android settings page by its short name, through a map from names to intent actions;
 * the notification page is handled apart from it.
 */
import { applicationId } from 'expo-application';
import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';

const PAGES = new Map([
  ['general', ActivityAction.SETTINGS],
  ['location', ActivityAction.LOCATION_SOURCE_SETTINGS],
  ['wifi', ActivityAction.WIFI_SETTINGS],
  ['wireless', ActivityAction.WIRELESS_SETTINGS],
  ['bluetooth', ActivityAction.BLUETOOTH_SETTINGS],
  ['airplane', ActivityAction.AIRPLANE_MODE_SETTINGS],
  ['date', ActivityAction.DATE_SETTINGS],
  ['locale', ActivityAction.LOCALE_SETTINGS],
  ['display', ActivityAction.DISPLAY_SETTINGS],
  ['security', ActivityAction.SECURITY_SETTINGS],
  ['storage', ActivityAction.INTERNAL_STORAGE_SETTINGS],
  ['battery', ActivityAction.IGNORE_BATTERY_OPTIMIZATION_SETTINGS],
]);

export async function openSettingsPage(name: string): Promise<void> {
  if (name === 'notification') {
    // Android shows this page for one app, which the extra must name; the pages in the map need
    // none.
    const extra = { 'android.provider.extra.APP_PACKAGE': applicationId };
    await startActivityAsync(ActivityAction.APP_NOTIFICATION_SETTINGS, { extra });
    return;
  }
  const page = PAGES.get(name);
  // Thrown before any activity starts, so the caller's promise rejects.
  if (!page) throw new Error(`There is no settings page "${name}".`);
  await startActivityAsync(page);
}
