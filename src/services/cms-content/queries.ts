/** The tasks and lessons of the timeline. */
export const TIMELINE_CONTENT_QUERY = `
  query allTimelineContents($itemPerPage: IntType, $skip: IntType) {
    allTimelineContents(first: $itemPerPage, skip: $skip) {
      id
      name
      contentType
      typeDescriptor
      eventType { key }
      icon { url }
      completedTitle
      url
      typeformId
      priority
    }
  }
`;

/** The films of the test programme and of the results. */
export const STORY_VIDEO_CONTENT_QUERY = `
  query allStoryVideoContents($itemPerPage: IntType, $skip: IntType) {
    allStoryVideoContents(first: $itemPerPage, skip: $skip) {
      id
      name
      subtitles { url }
      video { video { duration streamingUrl } }
    }
  }
`;

/** Advice on one measure of the member's diet. */
export const INSIGHTS_AND_ADVICE_QUERY = `
  query insightsAndAdviceResponse($id: ItemId) {
    insightsAndAdvice(filter: { id: { eq: $id } }) {
      title
      actions
    }
  }
`;
