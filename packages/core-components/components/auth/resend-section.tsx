/*
 * Offers a new code once the cooldown since the last one is over, and shows the time left until
 * then. The time is worked out from the clock at each tick instead of being counted down, so late
 * or skipped ticks cause no drift. While a resend or a verification is running, plain text takes
 * the place of the link.
 */
import { memo, useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import { AUTH_STRINGS } from '../../strings/auth-strings';
import { GLOBAL_STRINGS } from '../../strings/global-strings';
import { CoreText } from '../core-text';
import { createCodeVerificationSceneStyles } from './code-verification-styles';

type ResendSectionProps = {
  /** When the last code went out, in milliseconds since the epoch. */
  emailSentTimestamp: number;
  /** Seconds. */
  resendCooldown: number;
  isResending?: boolean;
  isVerifying?: boolean;
  onResend: () => void;
};

export const ResendSection = memo(function ResendSection({
  emailSentTimestamp,
  resendCooldown,
  isResending = false,
  isVerifying = false,
  onResend,
}: ResendSectionProps) {
  const { styles } = useStyles(createCodeVerificationSceneStyles);
  // A timestamp of 0 lies far beyond the cooldown, so the link is offered at once.
  const secondsLeft = useSecondsLeft(emailSentTimestamp, resendCooldown);
  const canResend = secondsLeft === 0 && !isResending && !isVerifying;

  return (
    <View style={styles.resendRow}>
      <CoreText variant="heading/14-semibold" style={styles.resendQuestion}>
        {`${AUTH_STRINGS.RESEND_QUESTION} `}
      </CoreText>
      {canResend ? (
        <Pressable role="button" hitSlop={8} onPress={onResend}>
          <CoreText variant="heading/14-semibold" style={styles.resendLink}>
            {GLOBAL_STRINGS.RESEND}
          </CoreText>
        </Pressable>
      ) : (
        <CoreText variant="heading/14-semibold" style={styles.resendWait}>
          {isResending ? AUTH_STRINGS.RESENDING : `${AUTH_STRINGS.RESEND_IN} ${formatTime(secondsLeft)}`}
        </CoreText>
      )}
    </View>
  );
});
ResendSection.displayName = 'ResendSection';

function useSecondsLeft(start: number, duration: number) {
  const [now, setNow] = useState(() => Date.now());
  useEffect(() => {
    // A new start or duration restarts the interval, so its ticks fall on whole seconds from about
    // that moment.
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [start, duration]);
  // A start after the last tick is a moment ago.
  const elapsed = Math.max(0, now - start);
  // Part seconds are rounded off the elapsed time: with a cooldown of 30 and 3200 ms gone, 30 - 3
  // = 27. Past the end the result stays at 0, which `canResend` tests for.
  return Math.max(0, duration - Math.floor(elapsed / 1000));
}

/**
 * 27 becomes '0:27' and 65 becomes '1:05'; without the padding the latter would read '1:5'.
 */
const formatTime = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
