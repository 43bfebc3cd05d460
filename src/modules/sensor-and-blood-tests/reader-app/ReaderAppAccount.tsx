import { DSBorderRadius, DSButton, DSColors, DSDivider, DSGrid, DSRow, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { copyText } from '~/platform/clipboard';
import { useUserLibreLinkInfoQuery } from '~/services/monolith/users';
import { Loaded } from '~/shared/lists/Loaded';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/blood-sugar-sensor';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';

/** Shows the account with which the member signs in to the reader app, the app of the sensor's maker. */
export const ReaderAppAccount = () => (
  <Loaded query={useUserLibreLinkInfoQuery()} isPart>
    {(account) => (account ? <Account {...account} /> : <NoAccount />)}
  </Loaded>
);

const NoAccount = () => (
  <DSText typography="p2Light" textAlign="center">
    <TaggedText
      text="apply-blood-sugar-sensor.librelink-account-error-message"
      elements={{ bold: <DSText typography="p2Regular" /> }}
    />
  </DSText>
);

const Account = ({ email, password }: { email: string; password: string }) => (
  <View style={styles.box}>
    <Detail label={t('apply-blood-sugar-sensor.email-label')} text={email} copied={email} />
    <DSDivider color="borderPrimary" />
    <Detail
      label={t('apply-blood-sugar-sensor.password-label')}
      text={'•'.repeat(password.length)}
      copied={password}
    />
  </View>
);

interface DetailProps {
  label: string;
  text: string;
  copied: string;
}

function Detail({ label, text, copied }: DetailProps) {
  const { showToast } = useMessage();
  const copy = async () => {
    await copyText(copied);
    showToast(t('apply-blood-sugar-sensor.copied'));
  };
  return (
    <View style={styles.detail}>
      <DSText typography="p3Regular">{label}</DSText>
      <DSRow style={styles.row}>
        <DSText typography="p2Light" style={styles.text}>
          {text}
        </DSText>
        <DSButton
          variant="primary"
          size="xs"
          text={t('apply-blood-sugar-sensor.copy')}
          accessibilityLabel={`${t('apply-blood-sugar-sensor.copy')}: ${label}`}
          iconName="Copy"
          iconPosition="right"
          shouldFitContainer={false}
          isDisabled={!copied}
          onPress={copy}
        />
      </DSRow>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderColor: DSColors.textPrimary,
    borderRadius: DSBorderRadius[16],
    borderWidth: 1,
    gap: DSGrid[12],
    padding: DSGrid[16],
    width: '100%',
  },
  detail: { gap: DSGrid[4] },
  row: { alignItems: 'center', flexWrap: 'wrap', gap: DSGrid[8], justifyContent: 'space-between' },
  text: { flexShrink: 1 },
});
