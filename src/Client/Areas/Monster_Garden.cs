using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The garden as a place for the monster game.</summary>
public sealed class Monster_Garden : Area
{
    public override AreaNames AreaName => AreaNames.Monster_Garden;

    public override RuntimeObjectCamera DefaultCamera => Monster_GardenAreaData.MonsterActivity.MainCamera;
}
