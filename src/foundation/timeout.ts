export { timeout } from '@corvane/core-components/utilities/timeout';
