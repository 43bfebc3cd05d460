/** How the recipe in the editor was brought in. */
export interface ImportInfo {
  inputType: 'url' | 'text' | 'image' | 'description';
  /** What the member entered for it. */
  input?: string;
  tag?: string;
}
