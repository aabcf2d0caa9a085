import { InputRow, type InputRowProps } from './InputRow'

type Props = InputRowProps & { placeholderPL?: number }

export const KVBorderedInput = ({ placeholderPL = 10, ...row }: Props) => <InputRow {...row} indent={placeholderPL} />
