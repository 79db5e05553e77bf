/** What follows the last dot of an address, in lower case. */
export const getExtension = (address: string) =>
  address.slice(address.lastIndexOf('.') + 1).toLowerCase();
