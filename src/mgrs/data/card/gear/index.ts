export * from './equipment';
export * from './lists';
export * from './merged';
export * from './mounts';
export * from './ornaments';
export * from './souls';
