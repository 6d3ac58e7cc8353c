/**
 * Holds the app's names and the port from which the native installation builds its local origin.
 */
export const AppManifest = { name: 'pelorin', displayName: 'pelorin' };

export const LOCAL_SERVICE_PORT = 4100;
