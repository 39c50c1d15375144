export { createDrawing, createIcon, type DrawingProps } from '@corvane/core-components/pictures/create-drawing';
