using Tech.Engine;

namespace Client.Activities.RobotTalk;

/// <summary>The microphone that goes from hand to hand.</summary>
public sealed class Microphone(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.Activities.Common.Content.Props.Microphone;
}
