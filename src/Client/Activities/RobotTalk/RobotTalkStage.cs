using System.Numerics;
using Tech.Engine;

namespace Client.Activities.RobotTalk;

/// <summary>The backdrop of the stage. It exists only during the game, because it would block the view of the area's own camera.</summary>
public sealed class RobotTalkStage(Scope scope) : Physical(scope)
{
    /// <summary>The time in which the walls rise out of the floor.</summary>
    private const float RiseSeconds = 1;

    private const float WallHeightMetres = 4.5f;

    public override object PrefabKey => "Activities/RobotTalk/Stage";

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var place = Position;
        // The camera still flies to the stage, so the walls stay low at first. They would hide the view.
        AnimateFor(RiseSeconds, share => Position = place - Vector3.UnitY * (WallHeightMetres * (1 - share * share * share)));
    }
}
