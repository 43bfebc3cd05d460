export interface Podcast {
  id: string;
  title: string;
  /** Of the whole episode, in seconds. */
  duration: number;
  /** A taste of the episode. */
  streamingUrl: string;
  /** The page of the whole episode. */
  youtubeUrl: string;
  expert: {
    name: string;
    /** The name with the academic title. */
    callout: string;
    thumbnailUrl?: string;
  };
}

export interface PodcastPayload {
  podcasts: Podcast[];
}
