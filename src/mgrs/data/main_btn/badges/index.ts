export * from './city';
export * from './legion';
export * from './rewards';
export * from './social';
