using Tech.Engine;

namespace Client.Activities.RobotTalk;

/// <summary>The microphone that the children pass on to each other.</summary>
public sealed class Microphone(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.Activities.Common.Content.Props.Microphone;
}
