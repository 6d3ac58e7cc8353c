export { crashLog } from './log';
export { crashReporter } from './reporter';
