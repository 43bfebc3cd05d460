export interface CompanionArticle {
  id: string;
  title: string;
  imageUrl?: string;
  articleUrl: string;
  tags?: string[];
  // No screen shows these fields.
  slug?: string;
  abstract?: string;
}

/** An experiment for members who wear a blood sugar sensor. */
export interface CompanionExperiment {
  id: string;
  title: string;
  icon_url: string;
  typeform_id?: string;
  participant_event: string;
}

export interface CompanionPodcast {
  id: string;
  title: string;
  /** Length of the whole episode, in seconds. */
  duration: number;
  /** Address of a video with an excerpt of the episode. */
  streamingUrl: string;
  /** Address of the web page with the whole episode. */
  youtubeUrl: string;
  // No screen shows the topics and tags, or the expert's id and title.
  /** Keys such as "blood_sugar". */
  topics?: string[];
  tags?: string[];
  expert: {
    id?: string;
    name: string;
    title?: string;
    /** The expert's name and title. */
    callout: string;
    thumbnailUrl?: string;
  };
}

export interface CompanionRecipe {
  id: string;
  full_name: string;
  photo_url: string;
  /** Missing if the recipe has no film. */
  streaming_url?: string;
}

/** The content of one component of the home tab. Its name decides which of these fields are set. */
export interface CompanionPayload {
  articles?: CompanionArticle[];
  structured_content?: CompanionExperiment[];
  podcasts?: CompanionPodcast[];
  /** Shown on the tab itself. */
  recipes?: CompanionRecipe[];
  /** Shown after `recipes` on the screen with all of them. */
  extra_recipes?: CompanionRecipe[];
  /** The programme that the member can start. */
  programId?: string;
  programInternalId?: string;
  programVersion?: string;
  /** The programme that the member has started. */
  userProgramId?: string;
}
