/**
 * Turns the build's environment into a complete record of texts, or throws. A table gives each
 * setting a form and its defaults; `readSettings` walks it in order, `readSetting` settles one
 * entry at a time, and a last check looks at two settings together. A form only judges a text and
 * never changes it, and its name completes the error message "… must be …".
 */
type Form = { name: string; fits: (text: string) => boolean };

/**
 * The two defaults decide who must set the value: with `otherwise` nobody has to, with `locally`
 * alone every build that isn't local has to.
 */
type Definition = {
  form: Form;
  /** The value of a build that doesn't set it. Without one, a real build needs the setting. */
  otherwise?: string;
  /** What a local build takes instead. A path points into the local service. */
  locally?: string;
};

/**
 * Each shape passed in is anchored at both ends, so the whole text must fit, and has no g flag, so
 * `test` keeps no position from one call to the next.
 */
const pattern = (name: string, shape: RegExp): Form => ({ name, fits: (text) => shape.test(text) });

const anyText: Form = { name: 'text', fits: () => true };
const address = pattern(
  'an https address (http for localhost)',
  /^(https:\/\/[\w.-]+|http:\/\/(localhost|127\.0\.0\.1))(:\d+)?([/?]\S*)?$/,
);
/**
 * Link codes are appended directly, as in `${APPLINK_PREFIX}community001`. Without the final
 * slash, host and code would run together.
 */
const linkPrefix = pattern('an https address that ends in "/"', /^https:\/\/[\w.-]+\/(\S*\/)?$/);
/**
 * The address form lets braces through only after the host, so the three placeholders must stand
 * in the path or the query, in whatever order.
 */
const tileAddress: Form = {
  name: `${address.name} with {z}, {x} and {y}`,
  fits: (text) => address.fits(text) && ['{z}', '{x}', '{y}'].every((key) => text.includes(key)),
};
const faceAddress: Form = {
  name: `${address.name} with {face}`,
  fits: (text) => address.fits(text) && text.includes('{face}'),
};
/**
 * No spaces are let through, because the list is later split at the commas without trimming:
 * "a.example, b.example" is refused.
 */
const hostList = pattern('host names separated by commas', /^[\w.:-]+(,[\w.:-]+)*$/);

/**
 * The order matters for errors: the first bad entry is the one reported. Each entry needs at least
 * one default, or even a local build would demand the setting. `satisfies` checks the entries but
 * keeps their names, from which `Settings` is derived; a new setting is added here alone.
 */
const definitions = {
  APP_ENV: { form: anyText, otherwise: 'local' },
  BASE_URL: { form: address, locally: '/api' },
  STATIC_PAGE_URL: { form: address, locally: '/pages' },
  PUBLIC_SITE_URL: { form: address, locally: '/pages' },
  MEDIA_UPLOAD_URL: { form: address, locally: '/api/media/upload-image' },
  SERVICE_PAGE_HOSTS: { form: hostList, otherwise: '' },
  LOCAL_SERVICE_URL: { form: address, otherwise: '' },
  WEB_BASE_PATH: { form: pattern('a path such as "/app"', /^\/[\w/-]*$/), otherwise: '/app' },
  VERSION_NAME: { form: pattern('a version such as "1.4.0"', /^\d+(\.\d+)*$/), otherwise: '1.0.0' },
  VERSION_CODE: { form: pattern('a whole number above 0', /^[1-9]\d*$/), otherwise: '1' },
  CODEPUSH_KEY: { form: anyText, otherwise: '' },
  UPDATES_URL: { form: address, otherwise: '' },
  UPDATES_CERTIFICATE_FILE: { form: anyText, otherwise: '' },
  PUSH_SERVICE_FILE: { form: anyText, otherwise: '' },
  MAPS_API_KEY: { form: anyText, otherwise: '' },
  MAP_TILE_URL: { form: tileAddress, otherwise: '' },
  MAP_SATELLITE_TILE_URL: { form: tileAddress, otherwise: '' },
  MAP_TILE_CREDIT: { form: anyText, otherwise: '' },
  LOCATION_PICTURE_URL: { form: address, otherwise: '' },
  ENABLE_DEVICE_VERIFICATION: { form: anyText, otherwise: '' },
  ANDROID_APP_STORE: { form: anyText, otherwise: 'google_play' },
  APP_PLAY_STORE_URL: {
    form: address,
    otherwise: 'https://play.google.com/store/apps/details?id=com.pelorin.leader',
  },
  PERMISSION_PICTURE_URL: { form: address, otherwise: '' },
  REPLAY_PICTURE_URL: { form: address, otherwise: '' },
  QUIZ_RING_PICTURE_URL: { form: address, otherwise: '' },
  RATING_FACE_URL: { form: faceAddress, otherwise: '' },
  RATING_FACE_HIGHLIGHTED_URL: { form: faceAddress, otherwise: '' },
  RATING_FACE_ANIMATED_URL: { form: faceAddress, otherwise: '' },
  DEFAULT_AVATAR_URL: { form: address, otherwise: '' },
  DEFAULT_LEADER_IMAGE_URL: { form: address, otherwise: '' },
  DEFAULT_MEMBER_PICTURE_URL: { form: address, otherwise: '', locally: '/media/portrait.webp' },
  WALL_SHARE_URL: { form: address, otherwise: '' },
  PROFILE_CARD_PICTURE_URL: { form: address, otherwise: '' },
  PARTNER_FIGURE_PICTURE_URL: { form: address, otherwise: '' },
  REQUESTS_PATTERN_URL: { form: address, otherwise: '' },
  REQUESTS_DONE_PICTURE_URL: { form: address, otherwise: '' },
  COUPON_PICTURE_URL: { form: address, otherwise: '' },
  WALLET_PICTURE_URL: { form: address, otherwise: '' },
  REFUND_WORK_PICTURE_URL: { form: address, otherwise: '' },
  PICKUP_WORK_PICTURE_URL: { form: address, otherwise: '' },
  DELIVERY_WORK_PICTURE_URL: { form: address, otherwise: '' },
  PICKED_UP_PICTURE_URL: { form: address, otherwise: '' },
  RETURNED_PICTURE_URL: { form: address, otherwise: '' },
  DELIVERED_PICTURE_URL: { form: address, otherwise: '' },
  REFUND_STRIP_PICTURE_URL: { form: address, otherwise: '' },
  SUCCESS_PICTURE_URL: { form: address, otherwise: '' },
  CUSTOMER_APP_URL: {
    form: address,
    otherwise: 'https://play.google.com/store/apps/details?id=com.pelorin.customer',
  },
  CUSTOMER_APP_DOWNLOAD_LINK: { form: address, otherwise: '' },
  TRAINING_PLAYLIST_URL: {
    form: address,
    otherwise: 'https://www.youtube.com/playlist?list=PelorinLeaderTraining',
  },
  REGISTRATION_FEE_SKU_ID: { form: anyText, locally: 'registration-fee' },
  APPLINKS_BASE_URL: { form: address, locally: '/api/applinks' },
  APPLINKS_KEY: { form: anyText, otherwise: 'df_fnw' },
  APPLINKS_SECRET: { form: anyText, locally: '' },
  APPLINK_PREFIX: { form: linkPrefix, locally: 'https://link.pelorin.example/' },
  LEGACY_BRANCH_PREFIX: { form: linkPrefix, locally: 'https://old-link.pelorin.example/' },
} satisfies Record<string, Definition>;

/**
 * Each value stays text, so readers convert it themselves: a switch is compared with 'true', and
 * VERSION_CODE is '1', not 1.
 */
export type Settings = Record<keyof typeof definitions, string>;

type Environment = Record<string, string | undefined>;

/**
 * A given text wins, then `locally` in a local build, then `otherwise`. With BASE_URL unset, a
 * local build gets '/api', while APP_ENV=production finds no default and throws.
 */
function readSetting(name: string, definition: Definition, environment: Environment): string {
  const { form, otherwise, locally } = definition;
  const given = environment[name];
  // An empty text counts as not given and isn't checked. Defaults aren't checked either, which
  // lets '/api' serve where the address form would refuse it.
  if (given && !form.fits(given)) throw new Error(`${name} must be ${form.name}, not "${given}".`);

  // Read from the environment itself, since settings are settled one by one. The fallback must
  // agree with the `otherwise` of APP_ENV, or the record would name one environment and the
  // defaults follow another.
  const isLocal = (environment.APP_ENV || 'local') === 'local';
  // `??` passes over undefined only, so a default that is an empty text still counts as a value
  // and isn't reported as missing.
  const value = given || ((isLocal ? locally : undefined) ?? otherwise);
  if (value === undefined) {
    throw new Error(`${name} is missing: a build with APP_ENV=${environment.APP_ENV} needs it.`);
  }
  return value;
}

/** Runs at build time. Throws one clear line for the first setting that is malformed or missing. */
export function readSettings(environment: Environment): Settings {
  // The type argument widens the entries to `Definition`, so that a default which an entry leaves
  // out can still be read, as undefined.
  const entries = Object.entries<Definition>(definitions).map(([name, definition]) => [
    name,
    readSetting(name, definition, environment),
  ]);
  const settings: Settings = Object.fromEntries(entries);
  // This rule spans two settings, so no single form can hold it. It runs once both have their
  // final values, in local builds too.
  if (settings.UPDATES_URL && !settings.UPDATES_CERTIFICATE_FILE) {
    throw new Error('UPDATES_CERTIFICATE_FILE is missing: the app runs only signed updates.');
  }
  return settings;
}
