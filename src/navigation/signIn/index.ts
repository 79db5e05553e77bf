export { AuthenticationNavigator } from './AuthenticationNavigator';
export { AuthorizedNavigator } from './AuthorizedNavigator';
