using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The greenhouse as a place for the mushroom game.</summary>
public sealed class Mushroom_Greenhouse : Area
{
    public override AreaNames AreaName => AreaNames.Mushroom_Greenhouse;

    public override RuntimeObjectCamera DefaultCamera => Mushroom_GreenhouseAreaData.MushroomCollector.ActivityCamera;
}
