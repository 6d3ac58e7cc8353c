import path from 'node:path';

import { productPictureRoutes } from './catalogue/pictures/routes';
import { fileAnswer } from './files';
import { mediaRoutes } from './media/routes';
import { Answer, get, type Route } from './router';

const APP = path.resolve(__dirname, '../dist');
const PHONE_PAGE = path.resolve(__dirname, 'phonePage');

/** The phone page and the app. Under `npm run dev` the app comes from the dev server. */
export const siteRoutes = (devOrigin?: string): Route[] => [
  get('/', ({ headers }) => fileAnswer(PHONE_PAGE, 'index.html', headers)),
  get('/phone/:name', ({ params, headers }) => fileAnswer(PHONE_PAGE, params.name ?? '', headers)),
  get('/app', ({ query, headers }) =>
    devOrigin
      ? new Answer(302, '', { Location: `${devOrigin}/?${new URLSearchParams(query)}` })
      : fileAnswer(APP, 'index.html', headers),
  ),
  get('/app/*name', ({ params, headers }) => fileAnswer(APP, params.name ?? '', headers)),
  ...mediaRoutes,
  ...productPictureRoutes,
];
