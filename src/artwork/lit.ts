export { Lit } from '@corvane/core-components/pictures/lit';
