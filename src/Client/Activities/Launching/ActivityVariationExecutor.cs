using System.Collections;
using System.Collections.Generic;
using Client.Areas;
using Tech.General;

namespace Client.Entities.ActivityLauncher;

/// <summary>Chooses the area in which an activity is played, and dresses the activity's NPC for it. The choice stays until it is reset.</summary>
public abstract class ActivityVariationExecutor
{
    public AreaNames AreaName { get; private set; } = AreaNames.Undefined;

    /// <summary>The details of the chosen area, or null while none is chosen.</summary>
    public CustomAreaDetail? CustomAreaDetail { get; private set; }

    public abstract Dictionary<AreaNames, CustomAreaDetail> GetAreaCollection();

    /// <summary>Whether a launcher should choose an area when it appears.</summary>
    public virtual bool IsVariantValid() => true;

    /// <summary>Dresses the NPC for the chosen area. If none is chosen yet, chooses one first.</summary>
    public IEnumerator Initialise()
    {
        if (GetVariant().Value.Variant is { } variant)
            yield return UpdateNPCOutfit(variant.NPCOutfitTexture);
    }

    /// <summary>Chooses a certain area, and dresses the NPC for it.</summary>
    public IEnumerator SetCustomArea(AreaNames areaName)
    {
        Choose(areaName);
        yield return Initialise();
    }

    /// <summary>Gives the NPC its usual outfit again, and forgets the choice.</summary>
    public IEnumerator Reset()
    {
        if (CustomAreaDetail?.Variant != null)
            yield return RevertNPCOutfit();
        CustomAreaDetail = null;
        AreaName = AreaNames.Undefined;
    }

    /// <summary>Returns the chosen area. If none is chosen yet, chooses one first.</summary>
    /// <param name="areaToExclude">An area that is not chosen at random, unless it is the only one. No caller passes one at present.</param>
    public KeyValuePair<AreaNames, CustomAreaDetail> GetVariant(AreaNames? areaToExclude = null)
    {
        if (CustomAreaDetail == null)
        {
            var preset = SelectAreaNameByCustomLogic();
            Choose(preset == AreaNames.Undefined ? ChooseRandomArea(areaToExclude) : preset);
        }

        return new(AreaName, CustomAreaDetail!);
    }

    /// <summary>Returns the area that must be chosen, or <see cref="AreaNames.Undefined"/> to choose one at random.</summary>
    protected virtual AreaNames SelectAreaNameByCustomLogic() => AreaNames.Undefined;

    protected virtual IEnumerator UpdateNPCOutfit(object? textureAssetKey)
    {
        yield break;
    }

    protected virtual IEnumerator RevertNPCOutfit()
    {
        yield break;
    }

    private void Choose(AreaNames areaName)
    {
        CustomAreaDetail = GetAreaCollection()[areaName];
        AreaName = areaName;
    }

    private AreaNames ChooseRandomArea(AreaNames? areaToExclude)
    {
        var areas = GetAreaCollection();
        var excluded = new List<AreaNames>();
        if (areas.Count > 1 && areaToExclude is { } area)
            excluded.Add(areas.ContainsKey(area) ? area : throw new KeyNotFoundException($"{GetType().Name} has no area {area} to exclude"));
        return Rand.RandomItem(areas.Keys, excluded);
    }
}
