import 'react-native-gesture-handler';
import { getRandomValues, randomUUID } from 'expo-crypto';

// The phone's script engine has no crypto of its own, and libraries look for it here.
globalThis.crypto ??= { getRandomValues, randomUUID } as unknown as Crypto;
