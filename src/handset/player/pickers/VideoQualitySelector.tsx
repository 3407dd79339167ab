/*
 * Draws the picker of picture qualities and applies the row the viewer chooses. The rows are built
 * from the bit rates in the app configuration and handed to usePlaybackQualitySelection, whose
 * active quality decides which row is marked. A choice goes to that hook first and is then
 * reported to analytics.
 */
import { useMemo } from 'react';
import { useTheme } from '../../../components';
import { useText } from '../../../localization';
import { segmentAnalyticsPlayerHelper } from '../../../overrides';
import {
  PlayerQualityId,
  usePlaybackQualitySelection,
  VIDEO_QUALITY_AUTO_MAX_BITRATE,
  VIDEO_QUALITY_AUTO_MIN_BITRATE,
} from '../../../player';
import { useAppSelector } from '../../../store';
import { ListSelector } from './ListSelector';
import type { ListOption } from './options';
import { PickerFrame } from './PickerFrame';

interface QualityOption extends ListOption {
  id: PlayerQualityId;
  /** Bits a second. */
  minValue: number;
  maxValue: number;
}

/** "Auto" leaves the whole range open; the others hold the picture to one bit rate. */
function useQualityOptions(): QualityOption[] {
  const text = useText();
  const configs = useAppSelector(({ appConfig }) => appConfig.configs);
  return useMemo(() => {
    // Without maxValue both limits are the same: a configured 700 becomes a range from 700 to 700.
    const option = (id: PlayerQualityId, minValue: number, maxValue = minValue): QualityOption => {
      const title = text(`player.videoQualityMap.${id}`);
      return { id, displayTitle: title, value: title, minValue, maxValue };
    };
    // A missing key or a value that isn't a number ends as 0, because Number(undefined) is NaN and
    // NaN || 0 is 0. The row is still listed, with 0 for both limits.
    const configured = (key: string) => Number(configs?.[key]) || 0;
    return [
      option(PlayerQualityId.AUTO, VIDEO_QUALITY_AUTO_MIN_BITRATE, VIDEO_QUALITY_AUTO_MAX_BITRATE),
      option(PlayerQualityId.HIGH, configured('preferredPeakBitRate_High')),
      option(PlayerQualityId.MEDIUM, configured('preferredPeakBitRate_Medium')),
      option(PlayerQualityId.LOW, configured('preferredPeakBitRate_Low')),
    ];
  }, [text, configs]);
}

export function VideoQualitySelector({ onClose }: { onClose: () => void }) {
  const text = useText();
  const { scale } = useTheme();
  const options = useQualityOptions();
  // As long as no quality is active, the Auto row counts as the selected one.
  const { activeVideoQuality, onSelectQuality } = usePlaybackQualitySelection({ availableVideoQuality: options });
  const choose = (option: QualityOption) => {
    onSelectQuality(option);
    segmentAnalyticsPlayerHelper().onPlaybackControl('video_quality', option.displayTitle || option.id);
  };
  return (
    <PickerFrame onClose={onClose}>
      <ListSelector
        headerTitile={text('player.videoQuality')}
        listOptions={options}
        checkSelectedItem={({ id }) => id === (activeVideoQuality?.id ?? PlayerQualityId.AUTO)}
        onOptionSelect={choose}
        onClose={onClose}
        headerStyle={{ gap: scale(98) }}
        selectedItemTypography={{ typographyToken: 'title.small' }}
        defaultItemTypography={{ typographyToken: 'body.medium' }}
      />
    </PickerFrame>
  );
}
