using Tech.Engine;

namespace Client.Activities.RobotTalk;

/// <summary>The backdrop of the stage. It exists only during the game, because it would block the view of the area's own camera.</summary>
public sealed class RobotTalkStage(Scope scope) : Physical(scope)
{
    public override object PrefabKey => "Activities/RobotTalk/Stage";
}
