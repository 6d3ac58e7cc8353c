import { BOOT_PATH, clientHeaders, versionHeaders } from '../src/api/requestParts';
import type { Settings } from '../src/platform/settings/readSettings';
import { USER_TOKEN } from '../src/platform/storage/keys';

/** Sends the boot request while the script still loads. The HTTP client takes it over from there. */
export function earlyBootScript(settings: Settings): string {
  const { BASE_URL, LOCAL_SERVICE_URL, VERSION_NAME, VERSION_CODE } = settings;
  const base = BASE_URL.startsWith('/') ? LOCAL_SERVICE_URL + BASE_URL : BASE_URL;
  const address = base.replace(/\/+$/, '') + BOOT_PATH;
  const headers = {
    Accept: 'application/json, text/plain, */*',
    ...versionHeaders(VERSION_NAME, VERSION_CODE),
    ...clientHeaders(VERSION_NAME),
  };

  return `<script>try {
  const token = localStorage.${USER_TOKEN} || undefined;
  const headers = Object.assign(${JSON.stringify(headers)}, { 'request-startTime': Date.now() }, token && { Authorization: token });
  const reply = fetch(${JSON.stringify(address)}, { headers })
    .then(async (answer) => ({ status: answer.status, text: await answer.text() }))
    .catch(() => undefined);
  window.earlyBoot = { path: '${BOOT_PATH}', token, reply };
} catch {}</script>`;
}
