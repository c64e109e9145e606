import * as z from 'zod';
import { PellixField } from '../model/PellixField';
import { readPageMessage } from '../readPageMessage';

/** Card fields and passwords never come back from a page. */
const isCaptured = (path: string) =>
  Object.values<string>(PellixField).includes(path) &&
  /^(ContactDetails|AddressDetails\.PostalAddress)\./.test(path);

const webAddress = z
  .string()
  .regex(/^https?:\/\//)
  .nullable()
  .catch(null);

const product = z.object({
  name: z.string().nullable(),
  quantity: z.number(),
  lineTotal: z.number(),
  itemPrice: z.number(),
  url: webAddress,
  imageUrl: webAddress,
});

const message = z.discriminatedUnion('type', [
  z.object({
    type: z.literal('formDetected'),
    payload: z.object({ fields: z.array(z.string()).default([]) }),
  }),
  z.object({ type: z.literal('formRedrawn') }),
  z.object({
    type: z.literal('cartDetected'),
    payload: z.object({
      total: z.number(),
      // It goes into events, and the page that writes it may hold the card.
      currency: z
        .string()
        .regex(/^[a-z]{3}$/i)
        .nullable()
        .catch(null),
      products: z.array(product),
    }),
  }),
  z.object({
    type: z.literal('valuesCaptured'),
    payload: z
      .record(z.string(), z.string())
      .transform((values) =>
        Object.fromEntries(Object.entries(values).filter(([path]) => isCaptured(path))),
      ),
  }),
]);

/** Nothing for a text of another shape: any script of the page can post one. */
export const readAutofillMessage = (text: string) => message.safeParse(readPageMessage(text)).data;
