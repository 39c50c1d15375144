export { hexToRgba } from '@corvane/core-components/utilities/colors';
