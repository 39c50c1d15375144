import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { commonColor } from '@/theme/common-color';
import { useBackHandler } from '@/ui/use-back-handler';
import type { useClosePage } from '@/ui/use-close-page';

import { AlertCard, type AlertCardProps } from './alert-card';
import { ALERT_TEMPLATE_MARGIN_HORIZONTAL } from './alert-layout';
import { useFadingPage } from './use-fading-page';

export type AlertTemplateProps = AlertCardProps & {
  onComponentAppear?: () => void;
  /** Runs when the template's own close has left the page. */
  onClosePress?: () => void;
  /** The page's opacity, for a page that fades out from buttons of its own as well. */
  fadeValRef?: Animated.Value;
  /** For a page whose own buttons leave it as well: then the first way out that the user takes is the only one. */
  leaveOnce?: ReturnType<typeof useClosePage>['leaveOnce'];
  disableBackdropClose?: boolean;
  backgroundStyle?: StyleProp<ViewStyle>;
};

/** The frame of every alert page: a card over a dimmed backdrop, which fades in and out. */
export function AlertTemplate({
  onComponentAppear,
  onClosePress,
  fadeValRef,
  leaveOnce,
  disableBackdropClose = false,
  backgroundStyle,
  ...cardProps
}: AlertTemplateProps) {
  const { fade, close } = useFadingPage({ fadeValRef, leaveOnce, onClosed: onClosePress });
  const [isScrollable, setIsScrollable] = useState(false);
  useBackHandler(close);

  const onAppear = useEffectEvent(() => onComponentAppear?.());
  useEffect(() => onAppear(), []);

  return (
    <Animated.View style={[styles.page, { opacity: fade }]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={disableBackdropClose || isScrollable}
        onPress={close}
        style={[styles.backdrop, backgroundStyle]}
      />
      <View style={styles.cardHolder}>
        <AlertCard {...cardProps} isScrollable={isScrollable} onFull={() => setIsScrollable(true)} onClose={close} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  backdrop: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: commonColor.modalBackground,
  },
  cardHolder: {
    position: 'absolute',
    top: 0,
    right: ALERT_TEMPLATE_MARGIN_HORIZONTAL,
    bottom: 0,
    left: ALERT_TEMPLATE_MARGIN_HORIZONTAL,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
