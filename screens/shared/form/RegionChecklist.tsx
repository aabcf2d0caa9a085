import type { RegionDistrict } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { isWholeRegionChosen, toggleDistrict, type ChosenDistrict } from '@/app/rules/districts'
import { Chip, chipTextSize } from '@/ui/Chip'
import { KVCollapsibleWrapRow } from '@/ui/KVCollapsibleWrapRow'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  regions: readonly RegionDistrict[]
  chosen: readonly ChosenDistrict[]
  onChange: (chosen: ChosenDistrict[]) => void
  checkedColor?: string
  uncheckedColor?: string
}

/** Every region unfolds into its districts. The marks follow `chosen`; the regions themselves are only read. */
export const RegionChecklist = ({ regions, chosen, onChange, ...colors }: Props) =>
  regions.map(region => {
    const isWhole = isWholeRegionChosen(chosen, region)
    const textSize = chipTextSize(
      region.child.map(({ name }) => name),
      true,
    )
    return (
      <KVCollapsibleWrapRow
        key={region.id}
        title={region.name}
        numberOfSelect={chosen.filter(({ parent_id }) => parent_id === region.id).length}
        view={region.child.map((district, position) => (
          <Chip
            key={district.id}
            {...testIdProps(`lstDistrict_${district.name.replaceAll(' ', '_')}`)}
            wide
            text={district.name}
            textSize={textSize}
            checked={chosen.some(({ id }) => id === district.id)}
            disabled={isWhole && position > 0}
            checkedColor={colors.checkedColor ?? COLORS.ORANGE}
            uncheckedColor={colors.uncheckedColor ?? COLORS.GREY}
            onPress={() => onChange(toggleDistrict(chosen, region, district))}
          />
        ))}
      />
    )
  })
