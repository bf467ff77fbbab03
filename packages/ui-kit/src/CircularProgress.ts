export { CircularProgress } from '@platform/CircularProgress';
