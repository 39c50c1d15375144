export { OUT_OF_REACH } from '@corvane/core-components/utilities/out-of-reach';
