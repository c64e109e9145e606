/*
 * Describes the calls that take a purchase from the merchant's limits to a virtual card. Config
 * gives the smallest and largest amount, analyze suggests an amount for a cart, and create opens a
 * checkout and returns its tokens and the address where the consumer approves. Confirm then trades
 * the tokens for the card, and cancel takes the same tokens. Analyze and create share one body
 * schema, and the failures made here share one error shape.
 */
import * as z from 'zod';
import { createCall } from '../createCall';
import { createScenario, success } from '../createScenario';
import { UnauthorizedErrorScenario } from '../UnauthorizedErrorScenario';

// Amounts are decimal texts in major units.
const moneySchema = z.object({ amount: z.string(), currency: z.string() });
/**
 * Like moneySchema, but the currency must have exactly three characters: "USD" passes, "US" and an
 * empty text do not. The letters themselves are not checked.
 */
const priceSchema = z.object({ amount: z.string(), currency: z.string().length(3) });
const webAddress = z.url({ protocol: /^https?$/ });

/**
 * All fields are required, but an empty text passes, so a part that an address lacks can be sent
 * as "".
 */
const addressSchema = z.object({
  name: z.string(),
  line1: z.string(),
  area1: z.string(),
  region: z.string(),
  postcode: z.string(),
  countryCode: z.string(),
  phoneNumber: z.string(),
});

/**
 * The two addresses must be present, and are null when unknown, while sku and categories may be
 * left out. This matters in the JSON body: null is sent, undefined is dropped.
 */
export const itemSchema = z.object({
  name: z.string(),
  sku: z.string().optional(),
  quantity: z.number(),
  pageUrl: webAddress.nullable(),
  imageUrl: webAddress.nullable(),
  price: priceSchema,
  categories: z.array(z.array(z.string())).optional(),
});

/** What was seen on the merchant's site. Its cart counts in cents. */
export const scrapedDetailSchema = z.object({
  cart: z
    .object({
      total: z.number(),
      currency: z.string().nullable(),
      products: z.array(
        z.object({
          name: z.string().nullable(),
          quantity: z.number(),
          lineTotal: z.number(),
          itemPrice: z.number(),
          url: webAddress.nullable(),
          imageUrl: webAddress.nullable(),
        }),
      ),
    })
    .nullable(),
  email: z.string().nullable(),
  shippingAddress: z
    .object({
      line1: z.string().nullable(),
      area1: z.string().nullable(),
      region: z.string().nullable(),
      postcode: z.string().nullable(),
      country: z.string().nullable(),
    })
    .nullable(),
});

/**
 * The body of analyze, which create extends with userInput, so a change here reaches both calls.
 * Units differ within it: amount is a decimal text in major units, the scraped cart holds numbers
 * in cents. The same sum is "84.90" in amount and 8490 in scrapedDetail.cart.total.
 */
export const createAndAnalyzeSchema = z.object({
  shopDirectoryMerchantId: z.string(),
  shopDirectoryId: z.string(),
  amount: moneySchema,
  scrapedDetail: scrapedDetailSchema.optional(),
  consumer: z.object({
    phoneNumber: z.string(),
    givenNames: z.string(),
    surname: z.string(),
    email: z.string(),
  }),
  billing: addressSchema,
  shipping: addressSchema.optional(),
  items: z.array(itemSchema),
  discounts: z.array(z.object({ displayName: z.string(), amount: priceSchema })).optional(),
  merchant: z.object({ redirectConfirmUrl: webAddress, redirectCancelUrl: webAddress }),
  taxAmount: priceSchema.optional(),
  shippingAmount: priceSchema.optional(),
});
/**
 * What a caller has to supply. No field here is transformed, so the input and output types are
 * alike.
 */
export type CheckoutBody = z.input<typeof createAndAnalyzeSchema>;

/**
 * Sent by both confirm and cancel. token and singleUseCardToken bear the names they have in the
 * reply to create, so they must be kept from there until the consumer returns from the portal.
 */
export const tokensSchema = z.object({
  /** Of the checkout. */
  token: z.string(),
  /** From the checkout portal, once the consumer has approved. */
  ppaConfirmToken: z.string(),
  singleUseCardToken: z.string(),
});

/** Never shown, stored or reported. */
export const virtualCardSchema = z.object({
  cardType: z.string(),
  cardNumber: z.string(),
  cvc: z.string(),
  /** Year and month: "2027-04". */
  expiry: z.string(),
});
export type VirtualCard = z.output<typeof virtualCardSchema>;

/**
 * The reply to analyze nests this under suggestedCheckoutDetails, so the amount is at
 * suggestedCheckoutDetails.suggestedCheckoutAmount.amount.
 */
export const suggestedAmountSchema = z.object({ suggestedCheckoutAmount: moneySchema });

/**
 * The status inside the body must equal the given one: a body that says 412 fails the schema made
 * for 422. errorCode may be any text, so among failures of one status the code has to be read from
 * the parsed data.
 */
const createErrorResponseSchema = (status: number) =>
  z.object({
    errorCode: z.string(),
    errorId: z.string(),
    message: z.string(),
    httpStatusCode: z.literal(status),
  });

/**
 * One status goes to three places, the schema's literal, the response and the sample body, so that
 * the sample always fits its own schema.
 */
const failure = (name: string, status: number, errorCode: string, message: string) =>
  createScenario({
    name,
    schema: createErrorResponseSchema(status),
    response: {
      status,
      body: { errorCode, errorId: 'c1a5e6f0', message, httpStatusCode: status },
    },
  });

/**
 * The samples agree with each other: config allows 1.00 to 1000.00, and the two limit failures of
 * create name $0.50 and $1,200.00, just outside that range. Success is 200 for config and analyze,
 * 201 for create and confirm, and 204 for cancel. A 204 has no body, so cancel uses z.unknown(),
 * which accepts whatever an empty reply is read as.
 */
export const singleUseCardCalls = {
  configSingleUseCard: createCall({
    name: 'Single Use Card: Config',
    url: 'single_use_cards/merchant/config',
    method: 'GET',
    urlQuerySchema: z.object({ shopDirectoryMerchantId: z.string(), shopDirectoryId: z.string() }),
    scenarios: [
      success(z.object({ minimumAmount: moneySchema, maximumAmount: moneySchema }), 200, {
        minimumAmount: { amount: '1.00', currency: 'USD' },
        maximumAmount: { amount: '1000.00', currency: 'USD' },
      }),
      failure('Invalid Shop Directory ID Response', 404, 'Not Found', 'No such store directory.'),
      failure('Invalid Merchant ID Response', 404, 'Not Found', 'No such merchant.'),
      UnauthorizedErrorScenario,
    ],
  }),
  analyzeSingleUseCard: createCall({
    name: 'Single Use Card: Analyze',
    url: 'single_use_cards/analyze_checkout',
    method: 'POST',
    requestSchema: createAndAnalyzeSchema,
    scenarios: [
      success(
        z.object({
          suggestedCheckoutDetails: suggestedAmountSchema,
          restrictedItems: z.array(z.string()).optional(),
        }),
        200,
        {
          suggestedCheckoutDetails: {
            suggestedCheckoutAmount: { amount: '84.90', currency: 'USD' },
          },
          restrictedItems: ['Gift card'],
        },
      ),
      UnauthorizedErrorScenario,
    ],
  }),
  createSingleUseCard: createCall({
    name: 'Single Use Card: Create',
    url: 'single_use_cards',
    method: 'POST',
    requestSchema: createAndAnalyzeSchema.extend({
      userInput: z.object({
        usingSuggestedAmount: z.boolean(),
        usingUserOverrideAmount: z.boolean(),
      }),
    }),
    scenarios: [
      success(
        z.object({
          token: z.string(),
          confirmMustBeCalledBefore: z.string(),
          redirectCheckoutUrl: webAddress,
          singleUseCardToken: z.string(),
        }),
        201,
        {
          token: 'checkout-1',
          confirmMustBeCalledBefore: '2030-01-01T00:00:00.000Z',
          redirectCheckoutUrl: 'https://checkout.tolvenar.example/checkout-1',
          singleUseCardToken: 'card-1',
        },
      ),
      UnauthorizedErrorScenario,
      failure(
        'Unsupported Payment Error Response',
        422,
        'unsupported_payment_type',
        'This order can not be paid this way.',
      ),
      failure(
        'Unsupported Currency Error Response',
        422,
        'unsupported_currency',
        'The merchant does not take this currency.',
      ),
      failure('Empty Cart Error Response', 412, 'empty_cart_contents', 'The cart is empty.'),
      failure(
        'Lower Limit Error Response',
        412,
        'checkout_amount_too_low',
        '$0.50 is less than the lower limit of $1.00.',
      ),
      failure(
        'Upper Limit Error Response',
        412,
        'checkout_amount_too_high',
        '$1,200.00 is more than the upper limit of $1,000.00.',
      ),
      failure(
        'Too Many Requests Error Response',
        429,
        'too_many_requests',
        'Too many cards were created.',
      ),
      failure('Restricted Items Error Response', 412, 'restricted_items', 'Gift card'),
    ],
  }),
  confirmSingleUseCard: createCall({
    name: 'Single Use Card: Confirm',
    url: 'single_use_cards/confirm',
    method: 'POST',
    requestSchema: tokensSchema,
    scenarios: [
      success(
        z.object({
          paymentDetails: z.object({ virtualCard: virtualCardSchema }),
          cardValidUntil: z.string(),
        }),
        201,
        {
          paymentDetails: {
            virtualCard: {
              cardType: 'VISA',
              cardNumber: '4111111111111111',
              cvc: '123',
              expiry: '2030-12',
            },
          },
          cardValidUntil: '2030-01-01T00:00:00.000Z',
        },
      ),
      UnauthorizedErrorScenario,
      failure('Error Response', 404, 'Not Found', 'Checkout not found.'),
    ],
  }),
  cancelSingleUseCard: createCall({
    name: 'Single Use Card: Cancel',
    url: 'single_use_cards/cancel',
    method: 'POST',
    requestSchema: tokensSchema,
    scenarios: [
      success(z.unknown(), 204, undefined),
      UnauthorizedErrorScenario,
      failure('Token Not Found Response', 404, 'Not Found', 'Checkout not found.'),
      failure('Invalid PPA Token Response', 401, 'Unauthorized', 'Invalid confirm token.'),
      failure(
        'Token Verification (singleUseCardToken) Failed Response',
        401,
        'Unauthorized',
        'Token verification failed.',
      ),
    ],
  }),
};
