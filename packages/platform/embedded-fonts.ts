/** Options of the `expo-font` plugin: phone builds carry every face inside the app, under the names that the texts use. */
const faces = {
  'Lexend-Regular': [{ path: '@expo-google-fonts/lexend/400Regular/Lexend_400Regular.ttf', weight: 400 }],
  'Lexend-Medium': [{ path: '@expo-google-fonts/lexend/500Medium/Lexend_500Medium.ttf', weight: 500 }],
  'Lexend-SemiBold': [{ path: '@expo-google-fonts/lexend/600SemiBold/Lexend_600SemiBold.ttf', weight: 600 }],
  'Lexend-Bold': [{ path: '@expo-google-fonts/lexend/700Bold/Lexend_700Bold.ttf', weight: 700 }],
  'Lexend-ExtraBold': [{ path: '@expo-google-fonts/lexend/800ExtraBold/Lexend_800ExtraBold.ttf', weight: 800 }],
  'Cinzel-Bold': [{ path: '@expo-google-fonts/cinzel/700Bold/Cinzel_700Bold.ttf', weight: 700 }],
  'Rubik-Regular': [{ path: '@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf', weight: 400 }],
  'Rubik-Medium': [{ path: '@expo-google-fonts/rubik/500Medium/Rubik_500Medium.ttf', weight: 500 }],
  'Rubik-SemiBold': [{ path: '@expo-google-fonts/rubik/600SemiBold/Rubik_600SemiBold.ttf', weight: 600 }],
  'Rubik-Bold': [{ path: '@expo-google-fonts/rubik/700Bold/Rubik_700Bold.ttf', weight: 700 }],
  'Rubik-ExtraBold': [{ path: '@expo-google-fonts/rubik/800ExtraBold/Rubik_800ExtraBold.ttf', weight: 800 }],
  'Rubik-Italic': [{ path: '@expo-google-fonts/rubik/400Regular_Italic/Rubik_400Regular_Italic.ttf', weight: 400 }],
  Rubik: [
    { path: '@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf', weight: 400 },
    { path: '@expo-google-fonts/rubik/700Bold/Rubik_700Bold.ttf', weight: 700 },
    {
      path: '@expo-google-fonts/rubik/400Regular_Italic/Rubik_400Regular_Italic.ttf',
      weight: 400,
      style: 'italic' as const,
    },
  ],
  'Cabin-Regular': [{ path: '@expo-google-fonts/cabin/400Regular/Cabin_400Regular.ttf', weight: 400 }],
  'Cabin-SemiBold': [{ path: '@expo-google-fonts/cabin/600SemiBold/Cabin_600SemiBold.ttf', weight: 600 }],
  'Cabin-Italic': [{ path: '@expo-google-fonts/cabin/400Regular_Italic/Cabin_400Regular_Italic.ttf', weight: 400 }],
  'CrimsonPro-Regular': [{ path: '@expo-google-fonts/crimson-pro/400Regular/CrimsonPro_400Regular.ttf', weight: 400 }],
  'CrimsonPro-SemiBold': [
    { path: '@expo-google-fonts/crimson-pro/600SemiBold/CrimsonPro_600SemiBold.ttf', weight: 600 },
  ],
  'CrimsonPro-Italic': [
    { path: '@expo-google-fonts/crimson-pro/400Regular_Italic/CrimsonPro_400Regular_Italic.ttf', weight: 400 },
  ],
  'OpenSans-Regular': [{ path: '@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf', weight: 400 }],
  'OpenSans-Italic': [
    { path: '@expo-google-fonts/open-sans/400Regular_Italic/OpenSans_400Regular_Italic.ttf', weight: 400 },
  ],
  'OpenSans-SemiBold': [{ path: '@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf', weight: 600 }],
  'OpenSans-Bold': [{ path: '@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf', weight: 700 }],
  'OpenSans-BoldItalic': [
    { path: '@expo-google-fonts/open-sans/700Bold_Italic/OpenSans_700Bold_Italic.ttf', weight: 700 },
  ],
  'OpenSans-ExtraBold': [{ path: '@expo-google-fonts/open-sans/800ExtraBold/OpenSans_800ExtraBold.ttf', weight: 800 }],
};

export const embeddedFonts = {
  android: {
    fonts: Object.entries(faces).map(([fontFamily, fontDefinitions]) => ({ fontFamily, fontDefinitions })),
  },
  // iOS finds a face by the name inside its file, and those names are the same.
  ios: { fonts: [...new Set(Object.values(faces).flatMap((files) => files.map(({ path }) => path)))] },
};
