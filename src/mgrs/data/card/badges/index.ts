export * from './heroes';
export * from './pieces';
export * from './positions';
