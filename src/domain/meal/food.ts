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
  /** Decimal text: how much of `unit` one portion holds. */
  amount: string;
  type?: string;
  photo?: { url: string } | null;
}

/** A pack that is sold. */
export interface Product {
  barcode?: string;
}

/** A food as its service sends it; what a search result or a recognised photo gives holds less of it. */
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
  /** Whether the member may give an amount in units, not only in portions. */
  can_weigh_manually?: boolean;
  products?: Product[];
  reference_product_parent?: { id: string; name: string };
}
