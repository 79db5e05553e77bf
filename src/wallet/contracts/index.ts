import { IVunoAbi } from './abi/IVuno';
import { VosselMinterAbi } from './abi/VosselMinter';
import { VosselV1Abi } from './abi/VosselV1';
import { VunoMinterAbi } from './abi/VunoMinter';
import { VunoV1Abi } from './abi/VunoV1';
import { deployableFactory, interfaceFactory } from './factory';

export { ISolvane__factory, SolvaneV1__factory } from './solvane';
export const VosselV1__factory = interfaceFactory(VosselV1Abi);
export const IVuno__factory = interfaceFactory(IVunoAbi);
export const VunoV1__factory = deployableFactory(VunoV1Abi);
export const VunoMinter__factory = deployableFactory(VunoMinterAbi);
export const VosselMinter__factory = deployableFactory(VosselMinterAbi);
