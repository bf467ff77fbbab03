export { Button as TestButton } from './Button';
