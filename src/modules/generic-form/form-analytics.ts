import { useCallback } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { ClassicAnalyticsEvent } from '~/analytics/classic/types';
import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import type { FormConfig } from '~/services/forms/types';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';

interface EventOfBothEditions {
  classic?: ClassicAnalyticsEvent;
  freemium?: FreemiumEvent;
}

/** Returns a function that sends the event of the member's own edition. */
export function useFormAnalyticsTrack() {
  const { isClassicMember, isFreemiumMember, isFreemiumAnonymous } = useFirebaseAuthContext();
  const isFreemium = isFreemiumMember || isFreemiumAnonymous;
  return useCallback(
    ({ classic, freemium }: EventOfBothEditions) => {
      if (classic && isClassicMember) analyticsService.track(classic);
      if (freemium && isFreemium) freemiumAnalyticsService.track(freemium);
    },
    [isClassicMember, isFreemium],
  );
}

type FormInfo = Pick<FormConfig, 'id' | 'title' | 'description'>;

export const getClassicFormAnalyticsInfo = (form?: FormInfo) => ({
  form_id: form?.id ?? null,
  form_title: form?.title ?? null,
  form_description: form?.description ?? null,
});

export const getFreemiumFormAnalyticsInfo = (form?: FormInfo) => ({
  form_id: form?.id,
  form_title: form?.title,
  form_description: form?.description,
});

const freemiumNames = {
  form_started: 'Form_Started',
  form_page_viewed: 'Form_Page_Viewed',
  form_back_button_pressed: 'Form_Back_Button_Tapped',
  form_closed: 'Form_Closed',
  form_submitted: 'Form_Submitted',
};

/** Returns a function that reports the member's progress in this form to analytics. */
export function useFormEvents(form: FormInfo | undefined, form_start_time: string) {
  const track = useFormAnalyticsTrack();
  return useCallback(
    (type: keyof typeof freemiumNames, details: Record<string, string | undefined> = {}) =>
      track({
        classic: { type, ...getClassicFormAnalyticsInfo(form), form_start_time, ...details },
        freemium: {
          event_name: freemiumNames[type],
          component_name: 'GenericForm',
          ...getFreemiumFormAnalyticsInfo(form),
          form_start_time,
          ...details,
        },
      }),
    [track, form, form_start_time],
  );
}
