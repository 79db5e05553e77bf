import { ISolvaneAbi } from './abi/ISolvane';
import { SolvaneV1Abi } from './abi/SolvaneV1';
import { deployableFactory, interfaceFactory } from './factory';

/** The vote contract, and the part of it that polls need. */
export const SolvaneV1__factory = deployableFactory(SolvaneV1Abi);
export const ISolvane__factory = interfaceFactory(ISolvaneAbi);
