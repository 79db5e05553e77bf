import type { Credentials } from '@/core/api';
import type { LoginAnswer } from '@/data/session/userApi';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import type { ApiRequest } from '../http/router';

const V3 = '/bff/v3/users';
const open = { open: true, encrypted: true };

/** Turns a login of the login service into a session of the app, and makes accounts. */
const signIn: Feature = ({ world, routes }) => {
  const { people, sessions, logins } = world;

  const requireLogin = ({ body, bearer }: ApiRequest) => {
    // An old session that comes along would hide whose login this is.
    if (bearer) throw new ApiError(400, 'INVALID_HEADER');
    const login = logins.byAccessToken(body.token);
    // Not 401, which would have the app renew a session that it does not have yet.
    if (!login) throw new ApiError(400, 'INVALID_PRIVY_TOKEN');
    return login;
  };

  routes.post(
    `${V3}/login-by-privy`,
    (request): LoginAnswer => {
      const person = people.byAddress(requireLogin(request).wallet.address);
      if (!person) throw new ApiError(404, 'USER_NOT_FOUND');
      if (person.banned) throw new ApiError(403, 'USER_ACCESS_DENIED');
      const needUpdateNicknameBirth = !person.nickname || !person.birth;
      return { credentials: sessions.issue(person), user: { needUpdateNicknameBirth } };
    },
    open,
  );
  routes.post(
    `${V3}/register-by-privy`,
    (request): { credentials: Credentials } => {
      const { email, isLinked, wallet } = requireLogin(request);
      if (people.byAddress(wallet.address)) throw new ApiError(409, 'USER_ALREADY_EXISTS');
      const { nickname, birth } = request.body;
      const person = people.add({
        email,
        nickname: people.checkNickname(nickname),
        birth: people.checkBirth(birth),
        wasAbsLinked: isLinked,
        address: wallet.address,
      });
      return { credentials: sessions.issue(person) };
    },
    open,
  );
  routes.post(
    `${V3}/abs-migration-consent`,
    ({ person }) => {
      person.hasAgreedToAbs = true;
    },
    { encrypted: true },
  );
};
export default signIn;
