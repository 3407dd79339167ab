import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KsIcon, useLocalizedTexts, useTheme } from '../../../components';
import { ownFocusLook, Pressable } from '../../../platform/focus';

const DEFAULT_SIZE = 24;

/** What a television's pressables offer beyond those of a phone. */
type RemotePressable = View & { requestTVFocus?: () => void };

export interface ReplayButtonHandle {
  focus(): void;
  /** Shows the button as focused at once, before the television says so. */
  requestTVFocus(): void;
}

interface Props {
  onPress?: () => void;
  /** Of the area that takes the press; the button stands in its middle. */
  width?: number;
  ref?: Ref<ReplayButtonHandle>;
}

/** Stands over a film that has ended. */
export function ReplayButton({ onPress, width, ref }: Props) {
  const { organisms, colors, iconSizes, radius, scale } = useTheme();
  const { replayIcon, replayButton } = organisms.playerReplay ?? {};
  const { getString } = useLocalizedTexts();
  const [isFocused, setIsFocused] = useState(false);
  const pressable = useRef<RemotePressable>(null);
  useImperativeHandle(
    ref,
    () => ({
      focus: () => pressable.current?.focus?.(),
      requestTVFocus: () => {
        if (!pressable.current?.requestTVFocus) return;
        pressable.current.requestTVFocus();
        setIsFocused(true);
      },
    }),
    [],
  );

  const size = replayButton?.size ? iconSizes[replayButton.size] : scale(DEFAULT_SIZE);
  const hasIcon = typeof replayIcon?.size === 'string' && !!iconSizes[replayIcon.size];
  if (!replayButton || !hasIcon || !size) return null;
  const background = isFocused ? replayButton.focusedBackgroundColor : replayButton.backgroundColor;
  return (
    <Pressable
      {...ownFocusLook}
      ref={pressable}
      role="button"
      accessibilityLabel={getString('uiLibrary', 'replay')}
      onPress={onPress}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      style={[styles.centred, { width, height: size }]}
    >
      <View
        style={[
          styles.centred,
          {
            width: size,
            height: size,
            borderRadius: radius.full,
            backgroundColor: (background && colors[background]) ?? colors.transparent,
          },
        ]}
      >
        <KsIcon {...replayIcon} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
