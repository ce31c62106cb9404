export { merged as _getSameList } from '../../../../helpers/things/attributes';
export * from './equipment';
export * from './lists';
export * from './mounts';
export * from './ornaments';
export * from './souls';
