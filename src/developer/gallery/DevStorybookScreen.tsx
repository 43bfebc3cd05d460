import { DSColumn, DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import { deviceStories, type DeviceStory } from 'design-system/gallery/device-stories';
import type { GalleryThemeChoice } from 'design-system/gallery/GalleryTheme';
import { useState } from 'react';

import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';
import { useAppNavigation } from '~/utils/navigation';

import { DrawerExpandableRow } from '../menu/DrawerExpandableRow';
import { DrawerRow } from '../menu/DrawerRow';
import { StoryPage } from './StoryPage';

/** Shows the themed components, which screens don't use yet. Each has controls that change it. */
export function DevStorybookScreen() {
  const navigation = useAppNavigation();
  const [open, setOpen] = useState<{ title: string; story: DeviceStory }>();
  const [theme, setTheme] = useState<GalleryThemeChoice>({ palette: 'system', spacing: 'system' });
  useHardwareBack(() => {
    setOpen(undefined);
    return open !== undefined;
  });

  return (
    <DSScreen
      key={open ? open.title + open.story.name : 'list'}
      stickyHeader={
        <DSTopNavigation
          colorVariant="white"
          title={open ? `${open.title.split('/').at(-1)}: ${open.story.name}` : 'Gallery'}
          back={open ? () => setOpen(undefined) : navigation.goBack}
        />
      }
    >
      {open ? (
        <StoryPage story={open.story} theme={theme} onChangeTheme={setTheme} />
      ) : (
        <DSColumn style={{ gap: DSGrid[32], paddingTop: DSGrid[16] }}>
          {deviceStories.map(({ title, stories }) => (
            <DrawerExpandableRow key={title} label={title.replace('Design System/', '')}>
              {stories.map((story) => (
                <DrawerRow
                  key={story.name}
                  textLabel={story.name}
                  iconName="Eye"
                  onPress={() => setOpen({ title, story })}
                />
              ))}
            </DrawerExpandableRow>
          ))}
        </DSColumn>
      )}
    </DSScreen>
  );
}
