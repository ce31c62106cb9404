export * from './city';
export * from './groups';
export * from './legion';
export * from './rewards';
export * from './social';
