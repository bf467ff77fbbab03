export { MapsComponent as Maps } from './MapsComponent';
