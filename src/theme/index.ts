export * from './colors';
export * from './layout';
export * from './motion';
export * from './theme';
export * from './tokens';
export * from './typography';
