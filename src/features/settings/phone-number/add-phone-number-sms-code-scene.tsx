import type { RefObject } from 'react';
import { View } from 'react-native';

/** Stand-in: no server asks for a code yet, so nobody gets here. The field for it goes into this container. */
export const AddPhoneNumberSmsCodeScene = ({ phoneNumber }: { phoneNumber: RefObject<string | undefined> }) =>
  phoneNumber.current ? <View /> : null;
