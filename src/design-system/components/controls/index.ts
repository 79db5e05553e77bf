export { CheckCircle } from './CheckCircle';
export { Switch } from './Switch';
