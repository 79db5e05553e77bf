export { PageReport } from './PageReport';
