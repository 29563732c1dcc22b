using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The kitchen as a place for the monster game.</summary>
public sealed class Monster_Kitchen : Area
{
    public override AreaNames AreaName => AreaNames.Monster_Kitchen;

    public override RuntimeObjectCamera DefaultCamera => Monster_KitchenAreaData.MonsterActivity.MainCamera;
}
