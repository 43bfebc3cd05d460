import {
  DSButton,
  DSColumn,
  DSGrid,
  DSRadioButtonGroup,
  DSRotatingLoader,
  DSScreen,
  DSText,
  DSTextField,
  DSTopNavigation,
} from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { StudyType, SupportedCountry } from '~/domain/test-programme/study';
import { showAlert } from '~/platform/dialogs';
import { useCreateTestUserMutation } from '~/services/monolith/test-users';
import { PasswordInput } from '~/shared/credentials/PasswordInput';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { useLogout } from '~/shared/identity/use-logout';
import { useAppNavigation } from '~/utils/navigation';

import { onCreateUserFail, onCreateUserSuccess } from './create-user-alerts';
import { buildCreateUserRequest, readStudyDay, type TestUserValues } from './test-user-values';

const countries = [SupportedCountry.US, SupportedCountry.GB];

const studyTypeLabels: [type: StudyType, label: string][] = [
  [StudyType.Product1P3, 'With CGM (aka Study)'],
  [StudyType.Product1, 'Without CGM (aka Non-Study)'],
];

const initialValues: TestUserValues = {
  day: 0,
  password: '',
  country: SupportedCountry.US,
  studyType: StudyType.Product1P3,
};

/** Lets staff create a test member on any day of the test, and sign in as them. */
export function DevCreateTestUserScreen() {
  const navigation = useAppNavigation();
  const { hasStaffRole } = useFirebaseAuthContext();
  const { onLogout } = useLogout();
  const [values, setValues] = useState(initialValues);
  const [createTestUser, { isLoading }] = useCreateTestUserMutation();
  const change = (changes: Partial<TestUserValues>) => setValues((before) => ({ ...before, ...changes }));

  const submit = async () => {
    if (!hasStaffRole) {
      return showAlert({
        title: 'Staff Privileges Required',
        message: 'You need to ensure that your account has STAFF privileges to create tester accounts.',
      });
    }
    const { data: user, error } = await createTestUser(buildCreateUserRequest(values));
    if (user) await onCreateUserSuccess(user.username, user.password, onLogout);
    else onCreateUserFail(error);
  };

  return (
    <DSScreen
      stickyHeader={
        <DSTopNavigation colorVariant="white" title="Create test user" back={navigation.goBack} />
      }
    >
      <DSColumn style={styles.form}>
        <DSText typography="p2Regular">Day</DSText>
        <DSTextField
          variant="secondary"
          inputMode="numeric"
          placeholder="Day"
          accessibilityHint="input"
          value={String(values.day)}
          onChangeText={(text) => change({ day: readStudyDay(text) })}
        />
        <DSText typography="p3Light">
          0 = no start date, between 1 and 39 = test started, results not shipped, between 40 and 100 = test
          finished, results shipped
        </DSText>
        <PasswordInput
          autoComplete="new-password"
          placeholder="Password"
          placeholderBackgroundColor="surfacePrimary"
          accessibilityLabel="Test user password"
          accessibilityHint="input"
          showLabel="Show password"
          hideLabel="Hide password"
          contextEnabled
          contextMessage="If left empty, will be generated."
          value={values.password}
          onChangeText={(password) => change({ password })}
        />
        <DSText typography="p2Regular">Choose country:</DSText>
        <DSRadioButtonGroup
          size="L"
          options={countries.map((value) => ({ value }))}
          selectedValue={values.country}
          onChange={(value) => change({ country: countries.find((country) => country === value) })}
        />
        <DSText typography="p2Regular">Choose testing config (study type):</DSText>
        <DSRadioButtonGroup
          size="L"
          options={studyTypeLabels.map(([, value]) => ({ value }))}
          selectedValue={studyTypeLabels.find(([type]) => type === values.studyType)?.[1]}
          onChange={(value) =>
            change({ studyType: studyTypeLabels.find(([, label]) => label === value)?.[0] })
          }
        />
        <DSButton
          testID="createTestUser"
          variant="primary"
          size="xl"
          text="Create Test User"
          onPress={submit}
        />
        {isLoading ? (
          <View style={styles.loader}>
            <DSRotatingLoader size="xxl" />
          </View>
        ) : null}
      </DSColumn>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  form: { gap: DSGrid[16], paddingBottom: DSGrid[24] },
  loader: {
    inset: 0,
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
