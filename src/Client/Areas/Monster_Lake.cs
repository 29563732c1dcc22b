using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The lake as a place for the monster game.</summary>
public sealed class Monster_Lake : Area
{
    public override AreaNames AreaName => AreaNames.Monster_Lake;

    public override RuntimeObjectCamera DefaultCamera => Monster_LakeAreaData.MonsterActivity.MainCamera;
}
