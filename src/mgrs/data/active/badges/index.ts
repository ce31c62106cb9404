export * from './races';
export * from './recharge';
export * from './welfare';
