export { OwnMap as MapSurface } from './OwnMap';
