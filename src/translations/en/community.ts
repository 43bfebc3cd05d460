import { britishCommunity } from '../en-GB/community';
import { addTexts } from '../tables';

export const community = {
  community: {
    empty: { title: 'Be the first to post', body: 'There are no posts yet, but you can change that' },
    'too-long': 'You’ve written {{length}} characters. The limit is {{most}}.',
    group: {
      'sort-options': {
        all_posts: 'All posts',
        new_activity: 'New activity',
        all_comments: 'All comments',
      },
      'not-found': {
        error:
          "Sorry, we couldn't find the KIV Club you were looking for. Tap here to check out other KIV Clubs.",
        'accessibility-label': 'Go to Communities home screen',
      },
      'generic-error-message': 'Sorry, something went wrong. Please try again.',
      kiv: 'KIV',
      you: 'You',
      members: '{{count}} member',
      members_plural: '{{count}} members',
      'join-button-cta': 'Join the club',
      'add-post-button': {
        'accessibility-label': 'Add post',
        'accessibility-hint': 'Opens the post editor screen',
        placeholder: 'Write something....',
      },
      'menu-option': { title: 'Club', guidelines: 'View guidelines', leave: 'Leave' },
      categories: {
        internal: 'Just for KIVntists',
        private: 'Your private clubs',
        goals: 'Achieve health goals',
        interests: 'Explore your interests',
        support: 'Learn to KIV',
      },
    },
    post: {
      'show-more-replies': 'Show more replies',
      'add-a-reply': 'Add a reply',
      'recency-time': '{{timeAgo}}',
      'recency-time-ago': '{{timeAgo}} ago',
      'reply-count': '{{repliesCount}}',
      'reply-count-label': '{{count}} reply',
      'reply-count-label_plural': '{{count}} replies',
      'reaction-count-label': '{{count}} reaction',
      'reaction-count-label_plural': '{{count}} reactions',
      removed: 'Removed according to <highlight>guidelines</highlight>.',
      edited: 'Edited',
      'content-not-found': 'Recipe not found',
      'content-not-available': 'Shared content not available',
      'post-by': 'Post by {{authorDisplayName}}',
      header: { 'username-copy-success': 'Username copied to clipboard' },
      'not-found': {
        error:
          "Sorry, we couldn't find the post you were looking for. Tap here return to the Communities home screen.",
        'accessibility-label': 'Go to Communities home screen',
      },
      'add-reply-button': {
        label: 'Write your {{replyType}}...',
        'accessibility-label': 'Add {{replyType}}',
        'accessibility-hint': 'Opens the {{replyType}} editor screen',
      },
      'menu-option': {
        'get-link': 'Get link',
        'get-link-success': 'Link copied to clipboard',
        copy: 'Copy content',
        'copy-success': 'Content copied to clipboard',
        edit: 'Edit post',
        report: 'Report post',
        delete: 'Delete post',
        'move-post': 'Move post',
        cancel: 'Cancel',
        'title-your-post': 'Your post',
        'title-flag-post': 'Post by {{authorDisplayName}}',
        'subtitle-flag-post':
          'This message will be flagged for review and moderation, and may be removed if we find it breaks our guidelines.',
        'report-alert-title': 'Report post?',
        'report-alert-message': 'Are you sure you want to report this post?',
        'report-alert-report-action': 'Report',
        'report-success': 'The post has been flagged for review',
        'delete-alert-title': 'Delete post?',
        'delete-alert-message': 'Are you sure you want to delete this post?',
        'delete-alert-delete-action': 'Delete',
        'delete-success': 'The post has been deleted',
        'move-post-alert-title': 'Move post',
        'move-post-alert-message':
          'The post will be moved immediately, but currently the poster will not be notified.',
        'move-post-alert-action': 'Save',
      },
    },
    reaction: {
      options: {
        CELEBRATE: 'Celebrate',
        FUNNY: 'Funny',
        HELPFUL: 'Helpful',
        INSIGHTFUL: 'Insightful',
        LOVE: 'Love',
        SUPPORT: 'Support',
      },
      close: 'Close',
      'accessibility-label': 'Add {{ reaction }} reaction',
      'accessibility-hint': 'Adds a {{ reaction }} reaction to the post, comment, or reply',
    },
    'top-navigation': {
      'more-options-button': {
        'accessibility-label': 'More options',
        'accessibility-hint': 'Opens more options menu',
      },
      'back-button': {
        'accessibility-label': 'Back',
        'accessibility-hint': 'Goes back to previous page',
      },
      'favourite-button': {
        'accessibility-label': 'Favorite',
        'accessibility-hint': 'Monitor this group',
      },
    },
    'post-editor-screen': {
      'edit-post': { title: 'Edit post', cta: 'Save' },
      'new-comment': { title: 'Add comment' },
      'new-reply': { title: 'Reply to {{replyTo}}' },
      'new-post': { title: 'New post', cta: 'Post' },
      sent: 'Posted',
      'empty-post': 'Please write something',
      'post-editor': { placeholder: 'Write something...' },
      assets: {
        image: 'Photo',
        recipe: 'Recipe',
        actions: {
          'add-image': 'Add photo',
          'add-recipe': 'Add recipe',
          error: 'Sorry, there was a problem with uploading this image.',
        },
      },
    },
    'notifications-screen': {
      title: 'Notifications',
      switch: { on: 'On', off: 'Off' },
      notification: {
        'accessibility-label': 'Post response notification',
        'accessibility-hint': 'Opens a new screen to view the response',
      },
      empty: { title: 'Notifications', body: "You don't have any new notifications" },
    },
    guidelines: {
      title: 'A safe space for every body',
      body: 'Before you continue, please read through and accept our guidelines below',
      button: 'I understand',
      'medical-advice': {
        title: 'No medical advice',
        body: "Members and coaches aren't medical professionals",
      },
      'practice-kindness': {
        title: 'Practice kindness',
        body: 'Treat people how you would like to be treated — we’re all at different stages of our journeys',
      },
      'no-hate-bullying': {
        title: 'No hate speech or bullying',
        body: "We'll remove posts that don’t follow this rule",
      },
      'celebrate-all-bodies': {
        title: 'Celebrate all bodies',
        body: 'No body shaming — we believe in body positivity',
      },
      'respect-privacy': { title: 'Respect privacy', body: 'Keep sensitive discussions confidential' },
      'stay-on-topic': {
        title: 'Stay on topic',
        body: 'Keep posts related to the topic of the Club, so that they’re relevant for other members',
      },
    },
    'home-screen': {
      title: 'Community',
      profile: 'Profile',
      'joined-groups-title': 'My communities',
      'groups-subtitle': 'KIV Clubs',
      'groups-title': 'Join Clubs to find community and support on your journey',
      beta: 'Beta',
      feedback: {
        title: 'Community is in beta. That means things may change, and we need your feedback',
        cta: 'Share feedback',
        'accessibility-label': 'Share your feedback',
        'accessibility-hint': 'Opens a feedback form in a new screen',
      },
      'support-chat': {
        title: 'KIV support',
        preview: 'Get technical support or help with your account',
        'accessibility-label': 'Support chat',
        'accessibility-hint': 'Opens your support chat',
      },
      'community-chat-item': {
        title: 'Community Group',
        tagline: '6-week peer & coach support to get started',
        'accessibility-label': 'Community Group',
        'accessibility-hint': 'Opens your Community Group chat',
      },
      groups: {
        notification: {
          'no-post': 'No new posts',
          unread: '{{count}} new message',
          unread_plural: '{{count}} new messages',
          'accessibility-label': '{{groupDisplayName}} club',
          'accessibility-hint': 'Opens {{groupDisplayName}} club screen',
        },
      },
    },
    onboarding: {
      beta: 'Beta',
      next: 'Next',
      'consent-no': 'No thanks',
      'consent-yes': 'Yes, fine by me',
      'title-1': 'KIV is better together',
      'body-1':
        'KIV is easier with a support network, that’s why we’re testing two new features; KIV Clubs, and Community Groups',
      'title-2': '6-week testing Community Group for new joiners',
      'body-2':
        'New joiners are matched in a chat group for 6 weeks, with a KIV nutrition coach and other new members testing at the same time',
      'title-3': 'KIV Clubs for long term support and community',
      'body-3':
        'Gather together around shared health goals, food interests and more to share stories, ask for support, and share recipes',
      'title-4': 'Thank you for making KIV better for all of us',
      'body-4':
        'You might share health information in our communities. We’d love your consent to use it to improve our product and train our team. Consent is optional and you can withdraw. See our <highlight>Privacy Policy</highlight>.',
    },
  },
} as const;

addTexts(community, britishCommunity);

type Texts = typeof community;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
