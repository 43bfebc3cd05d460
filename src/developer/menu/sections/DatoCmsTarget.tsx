import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { CMSTarget, setTargetCMS } from '~/store/slices/content';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { DrawerRow } from '../DrawerRow';

/**
 * Chooses where the app loads its editorial content from. Loaded content stays until the app requests it
 * again.
 */
export const DatoCmsTarget = () => (
  <DrawerExpandableRow label="DatoCMS target">
    {Object.values(CMSTarget).map((target) => (
      <DevCMSTargetDrawerRow key={target} rowCMS={target} />
    ))}
  </DrawerExpandableRow>
);

function DevCMSTargetDrawerRow({ rowCMS }: { rowCMS: CMSTarget }) {
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const isActive = useAppSelector((state) => state.content.targetCMS === rowCMS);

  const switchTarget = () => {
    dispatch(setTargetCMS(rowCMS));
    showToast(`Switched to ${rowCMS} DatoCMS environment. Please reload the app to apply the change`, {
      dismissAfter: DefaultUIMessageDismissTime,
    });
  };
  return <DrawerRow textLabel={`Switch to ${rowCMS}${isActive ? ' (active)' : ''}`} onPress={switchTarget} />;
}
