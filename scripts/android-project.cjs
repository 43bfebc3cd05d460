const { mkdirSync, writeFileSync } = require('fs');
const { join } = require('path');

const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withDangerousMod,
  withGradleProperties,
  withMainActivity,
} = require('expo/config-plugins');

// Changes to the Android project for which Expo has no settings.

/**
 * Makes Android's navigation bar transparent, with dark buttons. Screens are light even if the phone is in
 * dark mode.
 */
const withLightNavigationBar = (config) =>
  withAndroidStyles(config, (project) => {
    const items = {
      'android:enforceNavigationBarContrast': 'false',
      'android:windowLightNavigationBar': 'true',
    };
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    for (const [name, value] of Object.entries(items)) {
      const item = { add: true, parent, name, value };
      project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, item);
    }
    return project;
  });

const ACTIVITY = 'PrivacyPolicyActivity';

const activity = (name, address) => `package ${name};

import android.app.Activity;
import android.content.ActivityNotFoundException;
import android.content.Intent;
import android.net.Uri;
import android.os.Bundle;

/** Opens the privacy policy. The phone's dialog for access to health data has a link to this page. */
public class ${ACTIVITY} extends Activity {
  @Override
  protected void onCreate(Bundle savedInstanceState) {
    super.onCreate(savedInstanceState);
    try {
      startActivity(new Intent(Intent.ACTION_VIEW, Uri.parse(${JSON.stringify(address)})));
    } catch (ActivityNotFoundException noBrowser) {
      // Nothing on this phone can show the page.
    }
    finish();
  }
}
`;

const opensFor = (action, category) => [
  {
    action: [{ $: { 'android:name': action } }],
    ...(category && { category: [{ $: { 'android:name': category } }] }),
  },
];

/**
 * Adds the page with the privacy policy. Without it, Android doesn't let the app ask for health data. Android
 * 13 and earlier versions open this page in one way, later versions in another.
 */
const withPrivacyPolicy = (config, address) => {
  const withActivity = withDangerousMod(config, [
    'android',
    (project) => {
      const { platformProjectRoot } = project.modRequest;
      const name = project.android.package;
      const folder = join(platformProjectRoot, 'app/src/main/java', ...name.split('.'));
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, `${ACTIVITY}.java`), activity(name, address));
      return project;
    },
  ]);
  return withAndroidManifest(withActivity, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.activity.push({
      $: {
        'android:name': `.${ACTIVITY}`,
        'android:exported': 'true',
        'android:theme': '@android:style/Theme.NoDisplay',
      },
      'intent-filter': opensFor('androidx.health.ACTION_SHOW_PERMISSIONS_RATIONALE'),
    });
    application['activity-alias'] = [
      {
        $: {
          'android:name': 'ViewPermissionUsageActivity',
          'android:targetActivity': `.${ACTIVITY}`,
          'android:exported': 'true',
          'android:permission': 'android.permission.START_VIEW_PERMISSION_USAGE',
        },
        'intent-filter': opensFor(
          'android.intent.action.VIEW_PERMISSION_USAGE',
          'android.intent.category.HEALTH_PERMISSIONS',
        ),
      },
    ];
    return project;
  });
};

/**
 * Lets the app open Android's alarm settings. Without this entry in the manifest, `Linking.sendIntent`
 * doesn't find them.
 */
const withAlarmSettings = (config) =>
  withAndroidManifest(config, (project) => {
    project.modResults.manifest.queries.push({
      intent: opensFor('android.settings.REQUEST_SCHEDULE_EXACT_ALARM'),
    });
    return project;
  });

/**
 * Raises the limit of the key-value storage from 6 MB to 100 MB: a diary of several years needs more than 6
 * MB.
 */
const withRoomForSavedState = (config) =>
  withGradleProperties(config, (project) => {
    project.modResults.push({ type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '100' });
    return project;
  });

const START = 'super.onCreate(null)';

const withoutOldLink = `// The phone keeps the link that once opened the app, and would open it again at each later start.
    val isLaunchedAgain = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isLaunchedAgain) intent = Intent(this, javaClass)
    ${START}`;

const keepingNewLink = `  /** If a link arrives before JavaScript listens for links, it is read as the link that opened the app. */
  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }

`;

/**
 * If Android has closed the app in the background, a tapped link opens it again. This makes sure that the app
 * opens that link, and no earlier one.
 */
const withNewestLink = (config) =>
  withMainActivity(config, (project) => {
    const places = {
      'import android.os.Bundle\n': (place) => `import android.content.Intent\n${place}`,
      [START]: () => withoutOldLink,
      'class MainActivity : ReactActivity() {\n': (place) => place + keepingNewLink,
    };
    for (const [place, write] of Object.entries(places)) {
      if (!project.modResults.contents.includes(place)) throw new Error(`MainActivity has no ${place}`);
      project.modResults.contents = project.modResults.contents.replace(place, write);
    }
    return project;
  });

module.exports = {
  withAlarmSettings,
  withLightNavigationBar,
  withNewestLink,
  withPrivacyPolicy,
  withRoomForSavedState,
};
