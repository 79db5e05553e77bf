/** What the wallet needs of the login service. */
export interface WalletLogin {
  user: {
    linkedAccounts: readonly { type: string; embeddedWallets?: readonly { address: string }[] }[];
  } | null;
  wallets: readonly {
    address: string;
    getProvider(): Promise<{
      request(request: { method: string; params?: unknown }): Promise<unknown>;
    }>;
  }[];
  crossApp: {
    signMessage(message: string, address: string): Promise<string>;
    signTypedData(
      typedData: Record<string, unknown>,
      address: string,
    ): Promise<{ signature: string }>;
  };
}
