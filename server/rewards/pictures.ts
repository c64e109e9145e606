/*
 * Answers picture requests with SVG drawn on the spot: one fixed invitation, and a gift card for
 * an id that `findGiftCard` knows. A card takes its colours and its goods from the shop behind it.
 */
import type { Family } from '../Family';
import { sendPicture } from '../sendPicture';
import { mix } from '../shop/palettes';
import { box, fill, line, oval } from '../shop/pictures/Drawing';
import { label, sparkle, stand, svg } from '../shop/pictures/svg';
import { findGiftCard, type GiftCard } from './giftCards';
import { INVITATION_PICTURE, PICTURES } from './pictureAddresses';

/** Stands before the list of received requests, as the shop's pictures do. */
export const rewardsPictures: Family = (routes) => {
  routes.get(`/${INVITATION_PICTURE}`, (c) => sendPicture(c, drawInvitation()));
  routes.get(`/${PICTURES}/:id/picture.svg`, (c) => {
    // An id without a card gives undefined, which `sendPicture` turns into a 404.
    const card = findGiftCard(c.req.param('id'));
    return sendPicture(c, card && drawGiftCard(card));
  });
};

/**
 * The name shrinks to fit the width: 13 letters would allow 49, so the limit of 40 holds, while 20
 * letters give 640 / 20 = 32. Shrinking begins at 17 letters.
 */
function drawGiftCard({ name, colours, good }: GiftCard) {
  const { ground, main, accent, ink } = colours;
  return svg(
    470,
    290,
    fill(mix(main, ink, 0.45), box(0, 0, 470, 290)),
    fill(ground, oval(365, 215, 140)),
    fill(accent, box(72, 96, 22, 194)),
    line(accent, 'M83 150c-50-50-64 16 0 0c50-50 64 16 0 0', 10),
    stand(good, colours, 352, 268, 150),
    sparkle('#fff', 205, 130, 14),
    label(name, 40, 66, Math.min(40, Math.floor(640 / name.length)), '#fff'),
  );
}

const drawInvitation = () =>
  svg(
    820,
    300,
    fill('#000', box(0, 0, 820, 300)),
    fill('#b2fce4', oval(700, 160, 215)),
    sparkle('#000', 660, 160, 84),
    sparkle('#000', 756, 78, 30),
    sparkle('#fff', 752, 232, 22),
    label('Pay on time,', 44, 98, 45, '#fff'),
    label('get rewarded', 44, 152, 45, '#fff'),
    fill('#b2fce4', box(44, 190, 330, 56, 28)),
    label('Join Vimro Rewards', 74, 227, 25, '#000'),
  );
