import type { Call } from './Family';

/** Answers with an SVG drawing, or with 404 where there is none. */
export const sendPicture = (c: Call, picture?: string) =>
  picture
    ? c.body(picture, 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' })
    : c.body(null, 404);
