import { type AccessTokenReply, newAccessTokenReceived } from '../app/login/store/actions';
import { doLoginRequest } from '../app/services/api/signIn';
import { SEEDED_PASSWORD } from '../server/seeds';

/** The action that signs a consumer of the local service in. */
export async function accessTokenOf(email: string) {
  const reply = await doLoginRequest(email, SEEDED_PASSWORD, null, null, '');
  return newAccessTokenReceived(reply as AccessTokenReply);
}
