import { BottomSheetFlatList, BottomSheetScrollView, BottomSheetTextInput } from '@gorhom/bottom-sheet';
import { FlatList, Platform, ScrollView, TextInput } from 'react-native';
import { FlatList as GestureFlatList } from 'react-native-gesture-handler';

import { AnimatedFlatList } from './animated-flat-list';

const ON_PAGE = {
  ScrollViewComponent: ScrollView,
  FlatListComponent: FlatList,
  AnimatedFlatListComponent: AnimatedFlatList,
  TextInputComponent: TextInput,
  HorizontalFlatListComponent: FlatList,
};

// A sheet's components take the same props; they only share their touches with the sheet.
const IN_SHEET = {
  ScrollViewComponent: BottomSheetScrollView,
  FlatListComponent: BottomSheetFlatList,
  AnimatedFlatListComponent: BottomSheetFlatList,
  // It tells the sheet of the phone's keyboard. In a browser, which has no node handles, it throws as it loses the focus.
  TextInputComponent: Platform.OS === 'web' ? TextInput : BottomSheetTextInput,
  HorizontalFlatListComponent: GestureFlatList,
} as unknown as typeof ON_PAGE;

/** The right scrolling and typing components for an ordinary page ("other") or for a bottom sheet (any other type). */
export const useComponentByContextType = ({ type }: { type?: string }) => (type === 'other' ? ON_PAGE : IN_SHEET);
