import type { ComponentType } from 'react';
import Check from 'lucide-react-native/icons/check';
import Chevron from 'lucide-react-native/icons/chevron-right';
import Mail from 'lucide-react-native/icons/mail';
import Play from 'lucide-react-native/icons/play';

type SizedIcon = ComponentType<{ size: number; color?: string; fill?: string; strokeWidth?: number }>;

// Their library's types know nothing of these props.
export const CheckIcon: SizedIcon = Check;
export const ChevronRightIcon: SizedIcon = Chevron;
export const MailIcon: SizedIcon = Mail;
export const PlayIcon: SizedIcon = Play;
