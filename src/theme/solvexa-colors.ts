/** Of the programme that the sister apps share, in all colour schemes. */
export const solvexaColors = { accentColor: '#C85000', shadowDark: '#151515' };
