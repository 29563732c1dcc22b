using System.Collections;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Firework.Physicals;

/// <summary>The night around the show: moon and stars, far hills, the tower, and a string of lamps.</summary>
public sealed class FireworkStage(Scope scope) : Physical(scope)
{
    public override object? PrefabKey => null;

    protected override IEnumerator LoadInternal()
    {
        var loading = Asset.LoadAsyncUnmanaged<ObjectTemplate>("Activities/Firework/Physicals/Stage");
        yield return loading;
        Template = loading.Value;
    }
}
