export type { IconComponent, IconProps } from './drawIcon';
export * from './chat';
export * from './controls';
export * from './guide';
export * from './live';
export * from './marks';
export * from './navigation';
export * from './ranking';
export * from './shop';
