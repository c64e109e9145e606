import type { Region } from '../base/settings';
import type { ChangeReply } from './api/call';

// How a feature asks for a call: it dispatches a request action and waits for either of its two answers.

export const TOLVENAR_REQUEST = 'auth/TOLVENAR_REQUEST';
export const EXTERNAL_REQUEST = 'auth/EXTERNAL_REQUEST';
export const SHOP_DIRECTORY_REQUEST = 'auth/SHOP_DIRECTORY_REQUEST';
export const SHOP_DIRECTORY_AUTHORIZED_REQUEST = 'auth/SHOP_DIRECTORY_AUTHORIZED_REQUEST';
export const MOBILE_API_PROXY_REQUEST = 'auth/MOBILE_API_PROXY_REQUEST';

/** The kind decides which context `apiFunction` is given before the call's own arguments. */
export type RequestKind =
  | typeof TOLVENAR_REQUEST
  | typeof EXTERNAL_REQUEST
  | typeof SHOP_DIRECTORY_REQUEST
  | typeof SHOP_DIRECTORY_AUTHORIZED_REQUEST
  | typeof MOBILE_API_PROXY_REQUEST;

export interface RequestAction {
  type: RequestKind;
  /** Answered with `data`, the reply, and the fields of `successArgs`. */
  successType: string;
  successArgs?: object;
  /**
   * Answered with `error`, what went wrong, and the fields of `failureArgs`. Without `error` nothing was sent,
   * or the call was a change and nobody knows what became of it: no text is shown, and nothing taken back.
   */
  failureType: string;
  failureArgs?: object;
  // biome-ignore lint/suspicious/noExplicitAny: each endpoint has arguments of its own
  apiFunction: (...args: any[]) => any;
  apiArgumentsArray?: unknown[];
  /** Once the same is asked for anew, only that is answered: an older reply may come later, and tell what was true before. */
  givesWay?: boolean;
  /** The answer names it as `inAnswerTo`, for whoever waits for that one alone. */
  requestId?: number;
  /** Its failure is answered with the `outcome`. */
  isChange?: boolean;
}

/** Something that the service shall change. For the type check it is no action: only `errand` sends it. */
export type ChangeRequest = ChangeReply & Pick<RequestAction, 'successArgs' | 'failureArgs'>;

type Answers = readonly [successType: string, failureType: string];
type Call<Args extends unknown[]> = (...args: Args) => unknown;
type RequestFor<Reply> = [Reply] extends [ChangeReply] ? ChangeRequest : RequestAction;

const creatorFor =
  <Context extends unknown[]>(type: RequestKind) =>
  <Args extends unknown[], Reply>(
    apiFunction: (...context: Context) => (...args: Args) => Reply,
    [successType, failureType]: Answers,
    ...apiArgumentsArray: NoInfer<Args>
  ) =>
    ({
      type,
      successType,
      failureType,
      apiFunction,
      apiArgumentsArray,
    }) as RequestAction as RequestFor<Reply>;

/** A call of the consumer API. The reducer takes whichever of the two answers comes. */
export const request = creatorFor<[accessToken: string, region: Region]>(TOLVENAR_REQUEST);

/** A call of the store directory that anybody may make. */
export const shopDirectoryRequest = creatorFor<[countryCode: string]>(SHOP_DIRECTORY_REQUEST);

/** A call of the store directory that tells who asks. */
export const shopDirectoryAuthorizedRequest = creatorFor<
  [countryCode: string, accessToken: string]
>(SHOP_DIRECTORY_AUTHORIZED_REQUEST);

export const mobileApiProxyRequest =
  creatorFor<[countryCode: string, accessToken: string, region: Region]>(MOBILE_API_PROXY_REQUEST);

/** A call that needs nothing but its own arguments. */
export const externalRequest = <Args extends unknown[]>(
  apiFunction: Call<Args>,
  [successType, failureType]: Answers,
  ...apiArgumentsArray: NoInfer<Args>
): RequestAction => ({
  type: EXTERNAL_REQUEST,
  successType,
  failureType,
  apiFunction,
  apiArgumentsArray,
});
