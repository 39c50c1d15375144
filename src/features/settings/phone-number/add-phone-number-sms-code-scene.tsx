import type { RefObject } from 'react';
import { View } from 'react-native';

/** Empty: no server asks for the code by text message, so nobody gets here. */
export const AddPhoneNumberSmsCodeScene = ({ phoneNumber }: { phoneNumber: RefObject<string | undefined> }) =>
  phoneNumber.current ? <View /> : null;
