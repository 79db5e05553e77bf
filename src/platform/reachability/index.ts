import NetInfo from '@react-native-community/netinfo';
import type { Connection, Reachability } from './contract';

let connection: Connection = null;

export const reachability: Reachability = {
  isConnected: () => connection,
  onChange: (handler) =>
    NetInfo.addEventListener(({ isConnected }) => {
      connection = isConnected;
      handler();
    }),
};
