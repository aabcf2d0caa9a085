import { CollapsibleGroup, type CollapsibleGroupProps } from './CollapsibleGroup'

export const KVCollapsibleWrapRow = (group: CollapsibleGroupProps) => <CollapsibleGroup {...group} inRows />
