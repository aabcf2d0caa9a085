import { CollapsibleGroup, type CollapsibleGroupProps } from './CollapsibleGroup'

type Props = CollapsibleGroupProps & {
  /** Lays the content out in centred rows in place of a plain grey block. */
  isRectangle?: boolean
}

export const KVCollapsibleRow = ({ isRectangle, ...group }: Props) => (
  <CollapsibleGroup {...group} inRows={isRectangle} />
)
