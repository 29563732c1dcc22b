using System.Collections;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.RobotTalk;

/// <summary>The backdrop of the stage. It exists only during the game, because it would block the view of the area's own camera.</summary>
public sealed class RobotTalkStage(Scope scope) : Physical(scope)
{
    public override object? PrefabKey => null;

    protected override IEnumerator LoadInternal()
    {
        var loading = Asset.LoadAsyncUnmanaged<ObjectTemplate>("Activities/RobotTalk/Stage");
        yield return loading;
        Template = loading.Value;
    }
}
