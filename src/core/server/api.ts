import { UnauthorizedError, UnexpectedResponse, UpgradeRequiredError } from './errors';
import { HttpRequest, type Answer, type HttpMethod, type ResponseHandler } from './httpRequest';

export type { Answer, ResponseHandler } from './httpRequest';

/** The headers that tell the server which app is calling. */
export type AppInfoHeaders = Record<
  'kv-app-name' | 'kv-app-build-number' | 'kv-app-version' | 'kv-app-platform' | 'kv-app-market' | 'kv-app-hcp-label',
  string
>;

export interface AuthenticationHeaders {
  Authorization: string;
}

export interface PublicNetworkConfig {
  api_root: string;
  api_v2_root: string;
  auth_api_root: string;
  appInfoHeaders: AppInfoHeaders;
}

export interface NetworkConfig extends PublicNetworkConfig {
  authHeaders: AuthenticationHeaders;
}

type QueryValue = string | number | boolean | null | undefined;

export interface ApiRequest {
  method: HttpMethod;
  /** Sent as JSON without the members that have no value; a form is sent as it is. */
  body?: object;
  /** A list repeats its name; members without a value are left out. */
  query?: Record<string, QueryValue | readonly QueryValue[]>;
}

/** "v2" is the second root, "qa" the one of the server's test support. */
export type ApiRoot = 'v2' | 'qa';

export type Api = <T>(path: string, request: ApiRequest, handler: ResponseHandler<T>, root?: ApiRoot) => Promise<T>;

/** The calls of a signed-in patient. */
export const configureApi = (config: NetworkConfig): Api => createApi(config, config.authHeaders);

/** The calls that need no sign-in. */
export const configurePublicApi = (config: PublicNetworkConfig): Api => createApi(config);

/** The calls to the authentication root, signed in when the configuration is. */
export const configureAuthApi = (config: PublicNetworkConfig | NetworkConfig): Api =>
  createApi({ ...config, api_root: config.auth_api_root }, 'authHeaders' in config ? config.authHeaders : undefined);

function createApi(config: PublicNetworkConfig, authHeaders?: AuthenticationHeaders): Api {
  return (path, { method, body, query = {} }, handler, root) => {
    const isForm = body instanceof FormData;
    const address = `${rootAddress(config, root)}/${path.replace(/^\/+/, '')}${queryText(query, path.includes('?'))}`;
    const request = new HttpRequest(address, {
      method,
      headers: {
        Accept: 'application/json',
        ...(body && !isForm && { 'Content-Type': 'application/json' }), // a form brings its own, with the boundary
        ...config.appInfoHeaders,
        ...(authHeaders && { Authorization: authHeaders.Authorization }),
      },
      body: isForm ? body : body && JSON.stringify(body),
    });
    return request.send(async answer => {
      if (answer.status === 426) throw new UpgradeRequiredError(answer.request);
      if (answer.status === 401 && authHeaders) throw new UnauthorizedError(answer.request);
      await assertNoPage(answer);
      return handler(answer);
    });
  };
}

/** A network or a gateway on the way may answer with a page of its own and status 200. Then nothing has been saved. */
async function assertNoPage(answer: Answer) {
  if (answer.status < 300 && /^\s*</.test(await answer.text())) {
    throw new UnexpectedResponse(`${answer.request ?? 'request'}: a page in place of an answer`);
  }
}

function rootAddress(config: PublicNetworkConfig, root?: ApiRoot) {
  const main = config.api_root.replace(/\/+$/, '');
  if (root === 'v2') return config.api_v2_root.replace(/\/+$/, '');
  return root === 'qa' ? `${main.replace(/\/web$/, '')}/qa` : main;
}

function queryText(query: NonNullable<ApiRequest['query']>, continues: boolean) {
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    [value]
      .flat()
      .filter(item => item !== undefined && item !== null)
      .map(item => `${encodeURIComponent(name)}=${encodeURIComponent(item)}`),
  );
  return pairs.length ? `${continues ? '&' : '?'}${pairs.join('&')}` : '';
}
