import { Cabin_400Regular } from '@expo-google-fonts/cabin/400Regular';
import { Cabin_400Regular_Italic } from '@expo-google-fonts/cabin/400Regular_Italic';
import { Cabin_600SemiBold } from '@expo-google-fonts/cabin/600SemiBold';
import { Cinzel_700Bold } from '@expo-google-fonts/cinzel/700Bold';
import { CrimsonPro_400Regular } from '@expo-google-fonts/crimson-pro/400Regular';
import { CrimsonPro_400Regular_Italic } from '@expo-google-fonts/crimson-pro/400Regular_Italic';
import { CrimsonPro_600SemiBold } from '@expo-google-fonts/crimson-pro/600SemiBold';
import { Lexend_400Regular } from '@expo-google-fonts/lexend/400Regular';
import { Lexend_500Medium } from '@expo-google-fonts/lexend/500Medium';
import { Lexend_600SemiBold } from '@expo-google-fonts/lexend/600SemiBold';
import { Lexend_700Bold } from '@expo-google-fonts/lexend/700Bold';
import { Lexend_800ExtraBold } from '@expo-google-fonts/lexend/800ExtraBold';
import { OpenSans_400Regular } from '@expo-google-fonts/open-sans/400Regular';
import { OpenSans_400Regular_Italic } from '@expo-google-fonts/open-sans/400Regular_Italic';
import { OpenSans_600SemiBold } from '@expo-google-fonts/open-sans/600SemiBold';
import { OpenSans_700Bold } from '@expo-google-fonts/open-sans/700Bold';
import { OpenSans_700Bold_Italic } from '@expo-google-fonts/open-sans/700Bold_Italic';
import { OpenSans_800ExtraBold } from '@expo-google-fonts/open-sans/800ExtraBold';
import { Rubik_400Regular } from '@expo-google-fonts/rubik/400Regular';
import { Rubik_400Regular_Italic } from '@expo-google-fonts/rubik/400Regular_Italic';
import { Rubik_500Medium } from '@expo-google-fonts/rubik/500Medium';
import { Rubik_600SemiBold } from '@expo-google-fonts/rubik/600SemiBold';
import { Rubik_700Bold } from '@expo-google-fonts/rubik/700Bold';
import { Rubik_800ExtraBold } from '@expo-google-fonts/rubik/800ExtraBold';
import { Asset } from 'expo-asset';

const faces = {
  'Lexend-Regular': Lexend_400Regular,
  'Lexend-Medium': Lexend_500Medium,
  'Lexend-SemiBold': Lexend_600SemiBold,
  'Lexend-Bold': Lexend_700Bold,
  'Lexend-ExtraBold': Lexend_800ExtraBold,
  'Cinzel-Bold': Cinzel_700Bold,
  'Rubik-Regular': Rubik_400Regular,
  'Rubik-Medium': Rubik_500Medium,
  'Rubik-SemiBold': Rubik_600SemiBold,
  'Rubik-Bold': Rubik_700Bold,
  'Rubik-ExtraBold': Rubik_800ExtraBold,
  'Rubik-Italic': Rubik_400Regular_Italic,
  'Cabin-Regular': Cabin_400Regular,
  'Cabin-SemiBold': Cabin_600SemiBold,
  'Cabin-Italic': Cabin_400Regular_Italic,
  'CrimsonPro-Regular': CrimsonPro_400Regular,
  'CrimsonPro-SemiBold': CrimsonPro_600SemiBold,
  'CrimsonPro-Italic': CrimsonPro_400Regular_Italic,
  'OpenSans-Regular': OpenSans_400Regular,
  'OpenSans-Italic': OpenSans_400Regular_Italic,
  'OpenSans-SemiBold': OpenSans_600SemiBold,
  'OpenSans-Bold': OpenSans_700Bold,
  'OpenSans-BoldItalic': OpenSans_700Bold_Italic,
  'OpenSans-ExtraBold': OpenSans_800ExtraBold,
};

function fontFace(family: string, face: number, weight = '1 1000', style = 'normal') {
  const source = Asset.fromModule(face).uri;
  return `@font-face{font-family:"${family}";src:url("${source}");font-weight:${weight};font-style:${style};font-display:swap}`;
}

let loaded = false;

/** Only names the faces: the browser fetches one when a text first needs it, and shows the text meanwhile. */
export function loadFonts() {
  if (loaded) return;
  loaded = true;
  const sheet = document.createElement('style');
  sheet.textContent = [
    // Each name stands for one face, so a browser must not thicken it when a text asks for bold as well.
    ...Object.entries(faces).map(([family, face]) => fontFace(family, face)),
    fontFace('Rubik', Rubik_400Regular, '400'),
    fontFace('Rubik', Rubik_700Bold, '700'),
    fontFace('Rubik', Rubik_400Regular_Italic, '400', 'italic'),
  ].join('\n');
  document.head.append(sheet);
}
