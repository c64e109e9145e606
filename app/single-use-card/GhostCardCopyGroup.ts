/** The three wordings of the flag "ghost-card-multivariate-copy". */
export enum GhostCardCopyGroup {
  GC_COPY_GROUP_1 = 1,
  GC_COPY_GROUP_2 = 2,
  GC_COPY_GROUP_3 = 3,
}
