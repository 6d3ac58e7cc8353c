/** The other apps that the manifest names: Android 11 and later hide all the rest. */
export const APP_PACKAGES = {
  whatsapp: 'com.whatsapp',
  whatsappBusiness: 'com.whatsapp.w4b',
  playStore: 'com.android.vending',
};
