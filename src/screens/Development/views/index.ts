export { MapSection } from './MapSection';
