import type { StoreApi } from 'zustand';

export interface LoginUser {
  id: string;
  linkedAccounts: readonly {
    /** "email", or "cross_app" for an account of an outside wallet provider. */
    type: string;
    address?: string;
    /** Wallets that the outside provider keeps for the account. */
    embeddedWallets?: readonly { address: string }[];
  }[];
}

export interface WalletRequest {
  method: string;
  params?: unknown;
}

/** A wallet that the login service keeps for the user. The key never leaves the service. */
export interface LoginWallet {
  address: string;
  /** An EIP-1193 provider. It rejects with what the wallet refused, `code` included. */
  getProvider(): Promise<{ request(request: WalletRequest): Promise<unknown> }>;
}

export interface LoginState {
  /** The records of an earlier login have been read from the device. */
  isReady: boolean;
  /** Whoever is signed in to the service, with an account of this app or without. */
  user: LoginUser | null;
  wallets: readonly LoginWallet[];
}

/** What the device keeps of a login. */
export interface LoginRecord {
  token: string;
  user: LoginUser;
  walletAddresses: readonly string[];
}

/**
 * The login and embedded-wallet service. It proves who somebody is, by a code sent to their e-mail
 * address or through an outside wallet provider, and signs for them.
 */
export interface LoginService {
  state: StoreApi<LoginState>;
  sendCode(email: string): Promise<void>;
  loginWithCode(login: { email: string; code: string }): Promise<LoginUser>;
  /** Opens the outside provider's page and waits for its answer; null when the user turned back. */
  crossAppLogin(providerAppId: string): Promise<LoginUser | null>;
  /** Proves the user to the app's own server; null when nobody is signed in. */
  getAccessToken(): Promise<string | null>;
  /** Forgets the user at once, also without a network. */
  logout(): Promise<void>;
  /** Signs with an account of the outside provider. */
  crossApp: {
    signMessage(message: string, address: string): Promise<string>;
    signTypedData(
      typedData: Record<string, unknown>,
      address: string,
    ): Promise<{ signature: string }>;
  };
}
