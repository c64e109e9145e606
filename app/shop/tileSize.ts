/*
 * Sizes shop cards by the device's width: 360 gives 160 by 192.
 */
import { device } from '../platform/device';

export const SHOP_CARD_WIDTH = device.width / 2.25;
export const SHOP_CARD_HEIGHT = 1.2 * SHOP_CARD_WIDTH;
