import type { BooleanEnum, CatalogDeviceType, ContentSponsorTagType, PlayerMarkerType } from './content';

/** A value in several languages, in the order in which the service sent them. */
export type LocalizedText<Value = string> = { lang: string; n: Value }[];
/** A list of texts in several languages. A single text stands for a list of one. */
export type LocalizedTexts = LocalizedText<string | string[]>;

/** A content item as the content platform sends it. Every key may be missing. */
export interface RawResource {
  id?: string;
  nu?: string;
  cty?: string;
  ty?: string;
  st?: string;
  ut?: string;
  /** languages that the item is offered in */
  acl?: string | string[];
  appliesif?: { reg?: string[]; dt?: CatalogDeviceType[] };

  lon?: LocalizedText;
  loen?: LocalizedText;
  losn?: LocalizedText;
  lod?: LocalizedText;
  lold?: LocalizedText;
  losd?: LocalizedText;
  log?: LocalizedTexts;
  lotg?: LocalizedTexts;
  lodtg?: LocalizedTexts;
  lom?: LocalizedTexts;
  lok?: LocalizedTexts;
  ph?: LocalizedTexts;
  cust_lodtg_bnr?: LocalizedTexts;
  cust_lodtg_misc?: LocalizedTexts;
  cust_lodtxt_bnr?: LocalizedTexts;
  cust_lodtxt_misc?: LocalizedTexts;
  cust_lodtg_c1?: LocalizedTexts;
  cust_lodtg_c2?: LocalizedTexts;
  cust_lodtg_c3?: LocalizedTexts;

  st_dt?: string;
  ed_dt?: string;
  ev_st_dt?: string;
  ev_ed_dt?: string;
  ev_rp_ed_dt?: string;
  sc_st_dt?: string;
  sc_ed_dt?: string;
  lws?: string;
  lwe?: string;
  cmp_st_dt?: string;
  cmp_ed_dt?: string;

  /** image keys such as "0-16x9" */
  ia?: string[];
  rt?: number;
  dur?: number;
  r?: string | number;
  locs?: RawPerson[];
  lodr?: RawPerson[];
  vq?: string;
  aq?: string;
  vidc?: string | string[];
  txt_lg?: string | string[];
  rat?: { v?: string | number }[];
  adv?: string;
  aud_desc?: BooleanEnum | boolean;
  cc?: BooleanEnum | boolean;
  ap_url?: StreamingUrls;
  mar?: { t: PlayerMarkerType; m_st: number; m_ed: number }[];

  /** who may watch it, per country ("con") */
  ent?: RawEntitlement[];
  cr?: { st_dt?: string; ed_dt?: string; reg?: string[] };
  avail?: { is_available?: string; from?: string; to?: string; reason?: string };
  price?: { type?: string; amount?: string | number; currency?: string; valid_from?: string; valid_to?: string };
  /** premium mark, or the parental rating when it is a text */
  pr?: boolean | string;
  fp?: boolean;

  /** whether the programme can be recorded, and its older textual form */
  de?: boolean;
  dvr_te?: string;
  dd?: number;

  stl_id?: string;
  setl_id?: string;
  ex_stl_id?: string;
  lostl?: LocalizedText;
  losetl?: LocalizedText;
  epnum?: number;
  snum?: number;
  scnt?: number;
  epcnt?: number;
  bocnt?: number;
  /** orders in which the service sorts seasons and episodes */
  sdo?: string;
  edo?: string;

  mid?: string;
  ex_id?: string | { t: string; v: string }[];
  cat?: string[];
  tags?: string[];
  pn?: string;
  tids?: string[];
  cust_pdp_attrs?: { k?: string; v?: string }[] | Record<string, string>;
  cust_spr_tg?: RawSponsorTag[];
  cust_aop_cnt?: number;
  c_lo?: string;

  ve?: boolean;
  vp?: string;
  v_st_dt?: string;
  v_ed_dt?: string;

  spt_lg?: string;
  spt_ty?: string;
  cmpc?: string;
  comp_stg?: string;
  pgm_sub_ty?: string;
  sptc?: string;
  catc?: string;
  colc?: string;

  cid?: string;
  pgm_id?: string;
  ch?: RawChannel;
  pgm?: RawProgram;

  /** what the viewer's own services add: where watching stopped, and what the play button should do */
  offset?: number;
  actionType?: string;
  cta?: LocalizedText;
}

export interface RawPerson {
  id: string;
  lon?: LocalizedText;
  ia?: string[];
}

export interface RawEntitlement {
  con?: string;
  prd?: string;
  sp?: string | string[];
}

export interface RawSponsorTag {
  id: string;
  lon?: LocalizedText;
  dt?: CatalogDeviceType[];
  spr_st_dt?: string;
  spr_ed_dt?: string;
  spr_ty?: ContentSponsorTagType;
  prd?: string;
  ia?: string[];
}

export interface StreamingUrls {
  dash?: string;
  hls?: string;
}

export interface RawChannel {
  ex_id?: string;
  cs?: string;
  acs?: string;
  ia?: string[];
  de?: boolean;
  dd?: number;
  lon?: LocalizedText;
  log?: LocalizedText;
  lod?: LocalizedText;
}

/** An image that lies outside the content platform: address, width and height. The sizes may come as texts. */
export interface ExternalImage {
  u: string;
  w: number | string;
  h: number | string;
}

export interface RawProgram {
  id?: string;
  urn?: string;
  cty?: string;
  st?: string;
  ct?: string;
  ut?: string;
  key?: string;
  ep?: string;
  ex_id?: string;
  ts_id?: string;
  lnk_id?: string;
  nu?: string;

  lon?: LocalizedText;
  lod?: LocalizedText;
  lold?: LocalizedText;
  lostl?: LocalizedText;
  losetl?: LocalizedText;
  loepn?: LocalizedText;
  losn?: LocalizedText;
  loen?: LocalizedText;
  vn_lon?: LocalizedText;
  log?: LocalizedTexts;
  losg?: LocalizedTexts;
  lom?: LocalizedTexts;
  lok?: LocalizedTexts;
  lotg?: LocalizedTexts;
  lodtg?: LocalizedTexts;
  locs?: RawPerson[];
  locr?: RawPerson[];
  lodr?: RawPerson[];

  epnum?: number;
  snum?: number;
  ex_stl_id?: string;
  pgm_ty?: string;
  pgm_sub_ty?: string;
  spt_ty?: string;
  spt_lg?: string;
  tm?: unknown;
  ex_gm_sts_id?: string;
  r?: string | number;
  rdt?: string;
  oadt?: string;
  ia?: string[];
  ex_ia?: ExternalImage[];
  adv?: string;
  rat?: { v?: string }[];
  aw?: unknown;
  cc?: BooleanEnum | null;
  aud_desc?: BooleanEnum | null;
  vq?: string;
  aq?: string;
}
