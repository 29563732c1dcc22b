using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The barn as a place for the mushroom game.</summary>
public sealed class Mushroom_Barn : Area
{
    public override AreaNames AreaName => AreaNames.Mushroom_Barn;

    public override RuntimeObjectCamera DefaultCamera => Mushroom_BarnAreaData.MushroomCollector.ActivityCamera;
}
