using System.Collections;
using System.Collections.Generic;
using Client.Areas;
using Tech.General;

namespace Client.Entities.ActivityLauncher;

/// <summary>Chooses the place where an activity is played and dresses its character for it. The choice stays until it is reset.</summary>
public abstract class ActivityVariationExecutor
{
    public AreaNames AreaName { get; private set; } = AreaNames.Undefined;

    /// <summary>Null while nothing is chosen.</summary>
    public CustomAreaDetail? CustomAreaDetail { get; private set; }

    public abstract Dictionary<AreaNames, CustomAreaDetail> GetAreaCollection();

    /// <summary>Whether a launcher shall choose a place now.</summary>
    public virtual bool IsVariantValid() => true;

    public IEnumerator Initialise()
    {
        if (GetVariant().Value.Variant is { } variant)
            yield return UpdateNPCOutfit(variant.NPCOutfitTexture);
    }

    public IEnumerator SetCustomArea(AreaNames areaName)
    {
        Choose(areaName);
        yield return Initialise();
    }

    public IEnumerator Reset()
    {
        if (CustomAreaDetail?.Variant != null)
            yield return RevertNPCOutfit();
        CustomAreaDetail = null;
        AreaName = AreaNames.Undefined;
    }

    /// <param name="areaToExclude">Not drawn by lot, unless it is the only one.</param>
    public KeyValuePair<AreaNames, CustomAreaDetail> GetVariant(AreaNames? areaToExclude = null)
    {
        if (CustomAreaDetail == null)
            Choose(SelectAreaNameByCustomLogic() is var preset and not AreaNames.Undefined ? preset : DrawArea(areaToExclude));
        return new(AreaName, CustomAreaDetail!);
    }

    /// <summary>The place that it has to be, if any.</summary>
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

    private AreaNames DrawArea(AreaNames? areaToExclude)
    {
        var areas = GetAreaCollection();
        var excluded = new List<AreaNames>();
        if (areas.Count > 1 && areaToExclude is { } area)
            excluded.Add(areas.ContainsKey(area) ? area : throw new KeyNotFoundException($"{GetType().Name} has no area {area} to exclude"));
        return Rand.RandomItem(areas.Keys, excluded);
    }
}
