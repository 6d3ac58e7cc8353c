export * from './groups';
export * from './plain';
