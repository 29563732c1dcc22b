using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The clouds as a place for the monster game.</summary>
public sealed class Monster_Clouds : Area
{
    public override AreaNames AreaName => AreaNames.Monster_Clouds;

    public override RuntimeObjectCamera DefaultCamera => Monster_CloudsAreaData.MonsterActivity.MainCamera;
}
