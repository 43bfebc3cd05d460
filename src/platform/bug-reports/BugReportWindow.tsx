import { ScaledText } from 'design-system/base/ScaledText';
import { Touchable } from 'design-system/base/Touchable';
import { useIsMounted } from 'design-system/base/use-is-mounted';
import { DSGrid, DSScreenColumn } from 'design-system/blocks/tokens/spacing';
import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showAlert } from '~/platform/dialogs';
import { ModalLayer } from '~/platform/layers/ModalLayer';
import { getRandomBytes } from '~/platform/random-bytes';

import { AttachmentsField } from './AttachmentsField';
import { PickerField } from './PickerField';
import { TextField } from './TextField';
import { closeBugReport, getBugReportSetUp, type FormComponent } from './index';
import { sendReport, type Report } from './send-report';

/** Shows the bug report form over the current screen. */
export function BugReportWindow() {
  const { form, theme } = getBugReportSetUp();
  const { top, bottom } = useSafeAreaInsets();
  const [report, setReport] = useState(() => startReport(form));
  const isMounted = useIsMounted();
  const [isSending, setIsSending] = useState(false);
  if (!theme) return null;

  const answer = (key: string, value: Report['answers'][string]) =>
    setReport((before) => ({ ...before, answers: { ...before.answers, [key]: value } }));
  const isComplete = form.every(
    (field) => !('isRequired' in field) || !field.isRequired || String(report.answers[field.key]).trim(),
  );
  const canSend = isComplete && !isSending;

  const send = async () => {
    setIsSending(true);
    const hasArrived = await sendReport(report).then(
      () => true,
      () => false,
    );
    // The member has closed the form or logged out in the meantime, so there is no message.
    if (!isMounted()) return;
    if (hasArrived) {
      closeBugReport();
      showAlert({ title: 'Thank you', message: 'Your report has been sent.' });
    } else {
      setIsSending(false);
      showAlert({ title: 'Your report could not be sent', message: 'Please try again in a moment.' });
    }
  };

  const fieldOf = (field: FormComponent) => {
    switch (field.type) {
      case 'attachments':
        return (
          <AttachmentsField
            key={field.type}
            theme={theme}
            pictures={report.pictures}
            onChange={(change) => setReport((before) => ({ ...before, pictures: change(before.pictures) }))}
          />
        );
      case 'picker':
        return (
          <PickerField
            key={field.key}
            theme={theme}
            field={field}
            chosen={report.answers[field.key]}
            onChoose={(item) => answer(field.key, item)}
          />
        );
      default:
        return (
          <TextField
            key={field.key}
            theme={theme}
            field={field}
            value={String(report.answers[field.key])}
            onChange={(text) => answer(field.key, text)}
          />
        );
    }
  };

  const headline = { color: theme.textColor, fontFamily: theme.fontFamilyBold };
  return (
    <ModalLayer onLeave={closeBugReport} aria-label="Report a problem">
      <KeyboardAvoidingView
        behavior="height"
        style={[styles.window, { backgroundColor: theme.backgroundColor, paddingTop: top }]}
      >
        <View style={styles.header}>
          <ScaledText accessibilityRole="header" style={[styles.title, headline]}>
            Report a problem
          </ScaledText>
          <Touchable accessibilityRole="button" hitSlop={DSGrid[16]} onPress={closeBugReport}>
            <ScaledText style={[styles.text, headline]}>Cancel</ScaledText>
          </Touchable>
        </View>
        <ScrollView contentContainerStyle={styles.fields} keyboardShouldPersistTaps="handled">
          {form.map(fieldOf)}
        </ScrollView>
        <View style={[styles.foot, { paddingBottom: Math.max(bottom, DSGrid[24]) }]}>
          <Touchable
            accessibilityRole="button"
            aria-busy={isSending}
            disabled={!canSend}
            onPress={() => void send()}
            style={[styles.send, { backgroundColor: theme.accentColor }, !canSend && styles.disabled]}
          >
            <ScaledText style={[styles.text, headline, { color: theme.accentTextColor }]}>
              {isSending ? 'Sending …' : 'Send'}
            </ScaledText>
          </Touchable>
        </View>
      </KeyboardAvoidingView>
    </ModalLayer>
  );
}

function startReport(form: readonly FormComponent[]): Report {
  const answers: Report['answers'] = {};
  for (const field of form) {
    if (field.type === 'picker') answers[field.key] = field.items[0] ?? '';
    else if (field.type !== 'attachments') answers[field.key] = field.initialValue;
  }
  return { id: getRandomBytes(16).join('-'), answers, pictures: [] };
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.4 },
  fields: { ...DSScreenColumn, gap: DSGrid[24], padding: DSGrid[16] },
  foot: { ...DSScreenColumn, paddingHorizontal: DSGrid[16], paddingTop: DSGrid[16] },
  header: {
    ...DSScreenColumn,
    alignItems: 'center',
    flexDirection: 'row',
    gap: DSGrid[16],
    justifyContent: 'space-between',
    padding: DSGrid[16],
  },
  send: { alignItems: 'center', borderRadius: DSGrid[8], padding: DSGrid[16] },
  text: { fontSize: 16, lineHeight: 22 },
  title: { flexShrink: 1, fontSize: 22, lineHeight: 28 },
  window: { flex: 1 },
});
