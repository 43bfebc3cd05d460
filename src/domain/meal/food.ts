import type { Unit } from './unit';
import type { UPFClassification } from './upf-classification';

export interface Photo {
  id?: string;
  url: string;
}

/** A portion that a food is usually eaten in, such as a slice. */
export interface ServingSize {
  id?: string;
  name: string;
  unit: Unit;
  /** How much of `unit` one portion contains, as a decimal string. */
  amount: string;
  type?: string;
  photo?: { url: string } | null;
}

export interface Product {
  barcode?: string;
}

/** A food as its service sends it. Foods in search results and recognised photos have fewer fields. */
export interface Food {
  id: string;
  name: string;
  brand_name?: string;
  /** The member's own score; null or absent until the food is scored. */
  score?: number | null;
  food_confidence?: string;
  upf_classification?: UPFClassification | null;
  photos?: Photo[];
  serving_sizes?: ServingSize[];
  archetype?: { serving_sizes?: ServingSize[] };
  /** Whether the member can enter an amount in units such as grams, and not only in portions. */
  can_weigh_manually?: boolean;
  products?: Product[];
  reference_product_parent?: { id: string; name: string };
}
