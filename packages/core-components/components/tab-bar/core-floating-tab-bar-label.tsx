/*
 * Renders a tab's label with typography from the variant, free of font scaling, and a colour from
 * the caller. The combined style is rebuilt only when one of those two changes. A style passed in
 * comes after it and wins where both set the same property.
 */
import { memo, useMemo } from 'react';
import type { ColorValue, StyleProp, TextStyle } from 'react-native';

import { type CoreTextVariant, lexendTypographyWithoutFontScale } from '../../tokens/typography';
import { CoreText } from '../core-text';

export const DEFAULT_VARIANT: CoreTextVariant = 'label/14-semibold';

type CoreFloatingTabBarLabelProps = {
  children: string;
  color: ColorValue;
  variant?: CoreTextVariant;
  style?: StyleProp<TextStyle>;
};

/** What a tab's option `tabBarLabel` returns. */
export const CoreFloatingTabBarLabel = memo(function CoreFloatingTabBarLabel({
  children,
  color,
  variant = DEFAULT_VARIANT,
  style,
}: CoreFloatingTabBarLabelProps) {
  const labelStyle = useMemo(() => createLabelStyle(color, variant), [color, variant]);
  return <CoreText style={[labelStyle, style]}>{children}</CoreText>;
});
CoreFloatingTabBarLabel.displayName = 'CoreFloatingTabBarLabel';

export const getTypographyStyle = (variant: CoreTextVariant) => lexendTypographyWithoutFontScale[variant];

/**
 * The colour comes last, so it replaces one that the typography might bring.
 */
export const createLabelStyle = (color: ColorValue, variant: CoreTextVariant) => ({
  ...getTypographyStyle(variant),
  color,
});
