import { type ComponentProps, useEffect, useRef } from 'react';
import type { FocusGuideMethods, View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { AppInitSDKInstance } from '../../app-init';
import { KsTabItem, useKsSafeAreaInsets, useTheme } from '../../components';
import { useDetailsStore } from '../../details';
import { FocusGuide } from '../../platform/focus';

const TABBED_PAGE = 'ks-tabbed-details';

interface Props {
  resource: ResourceRecord;
  /** The section that's open. Its tab takes the focus: some sections have nothing else. */
  openId?: string;
  /** The section that was open last, and who wants to know its tab. */
  last?: { id: string; ref: ComponentProps<typeof FocusGuide>['ref'] };
}

/** A tab for each section of a title, in editions that have no buttons for them. */
export function SectionTabs({ resource, openId, last }: Props) {
  const { templates, spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const tabItemStyle = useDetailsStore((state) => state.tabItemStyleKey);
  const open = useRef<View & FocusGuideMethods>(null);
  useEffect(() => {
    if (openId) open.current?.requestTVFocus();
  }, [openId]);
  if (templates.details?.templateId !== TABBED_PAGE) return null;
  return (
    <FocusGuide autoFocus style={{ flexDirection: 'row', marginTop: openId ? insets.top : spacings.md }}>
      {AppInitSDKInstance.getTabsList({ resource }).map(({ id, name }) => (
        <FocusGuide key={id} ref={id === openId ? open : id === last?.id ? last.ref : undefined}>
          <KsTabItem
            id={id}
            name={name}
            selectedTab={openId ? { id: openId } : undefined}
            tabItemStyle={tabItemStyle}
            showFocusBorder={false}
            onPress={() => useDetailsStore.getState().onOpenTab(id)}
          />
        </FocusGuide>
      ))}
    </FocusGuide>
  );
}
