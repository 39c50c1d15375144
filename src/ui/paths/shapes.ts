/** What the nodes of a path are drawn with. */
export { Circle, Defs, Ellipse, LinearGradient, Path, Stop } from 'react-native-svg';
