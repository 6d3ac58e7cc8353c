import {
  BOOT_PATH,
  clientHeaders,
  DELAYED_DATA_PATH,
  PROFILE_QUESTIONS_PATH,
  REACTIVATION_PATH,
  versionHeaders,
} from '../src/api/requestParts';
import type { Settings } from '../src/platform/settings/readSettings';
import { USER_TOKEN } from '../src/platform/storage/keys';

/** What Home waits for, in the order in which the start asks for it. */
const LEADERS_PATHS = [BOOT_PATH, REACTIVATION_PATH, PROFILE_QUESTIONS_PATH, DELAYED_DATA_PATH];

/** Sends what the start waits for while the script still loads. The HTTP client takes it over. */
export function earlyBootScript(settings: Settings): string {
  const { BASE_URL, LOCAL_SERVICE_URL, VERSION_NAME, VERSION_CODE } = settings;
  const base = BASE_URL.startsWith('/') ? LOCAL_SERVICE_URL + BASE_URL : BASE_URL;
  const address = base.replace(/\/+$/, '');
  const headers = {
    Accept: 'application/json, text/plain, */*',
    ...versionHeaders(VERSION_NAME, VERSION_CODE),
    ...clientHeaders(VERSION_NAME),
  };

  return `<script>try {
  const token = localStorage.${USER_TOKEN} || undefined;
  const headers = Object.assign(${JSON.stringify(headers)}, { 'request-startTime': Date.now() }, token && { Authorization: token });
  const ask = (path) => fetch(${JSON.stringify(address)} + path, { headers })
    .then(async (answer) => ({ status: answer.status, text: await answer.text() }))
    .catch(() => undefined);
  const paths = token ? ${JSON.stringify(LEADERS_PATHS)} : ['${BOOT_PATH}'];
  window.earlyRequests = new Map(paths.map((path) => [path, { token, reply: ask(path) }]));
} catch {}</script>`;
}
