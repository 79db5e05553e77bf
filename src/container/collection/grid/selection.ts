interface Choosable {
  collectionId: string;
}

export interface Selection {
  /** One card; a list lets the fan choose several, in an order that the cells show. */
  selectedVossel?: Choosable | readonly Choosable[];
  /** The same without an order. One id counts more than one card. */
  selectedCollectionId?: string | readonly string[];
}

const isList = <Entry>(value: Entry | readonly Entry[] | undefined): value is readonly Entry[] =>
  Array.isArray(value);

/** Tells of each collection whether it is chosen, and as which. */
export function readSelection({ selectedVossel, selectedCollectionId }: Selection) {
  const order = isList(selectedVossel)
    ? selectedVossel.map(({ collectionId }) => collectionId)
    : undefined;
  const chosen =
    order ??
    (isList(selectedCollectionId)
      ? selectedCollectionId
      : [selectedCollectionId || (selectedVossel as Choosable | undefined)?.collectionId]);
  return {
    isMultipleSelect: isList(selectedVossel) || isList(selectedCollectionId),
    isSelected: (collectionId: string) => chosen.includes(collectionId),
    /** From 0, or -1 for what is not in an ordered choice. */
    indexOf: (collectionId: string) => order?.indexOf(collectionId) ?? -1,
  };
}
