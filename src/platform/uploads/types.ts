export interface Upload {
  url: string;
  method: 'PUT';
  headers: Record<string, string>;
}
