import '@/app/entry';
// No screen asks the store for an update yet, but the one that will must find its library.
import '@/effects/updates/inAppUpdate';
