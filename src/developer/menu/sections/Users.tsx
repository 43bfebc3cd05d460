import { useState } from 'react';

import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { useAppNavigation } from '~/utils/navigation';

import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { DrawerRow } from '../DrawerRow';
import { EmulateUserModal } from './EmulateUserModal';

export function Users() {
  const navigation = useAppNavigation();
  const { isClassicMember } = useFirebaseAuthContext();
  const [isEmulating, setIsEmulating] = useState(false);
  return (
    <>
      <DrawerExpandableRow label="User accounts">
        {isClassicMember ? (
          <DrawerRow textLabel="Create test user" onPress={() => navigation.push('DevCreateTestUser')} />
        ) : null}
        <DrawerRow textLabel="Emulate user" onPress={() => setIsEmulating(true)} />
      </DrawerExpandableRow>
      <EmulateUserModal isVisible={isEmulating} dismissModal={() => setIsEmulating(false)} />
    </>
  );
}
