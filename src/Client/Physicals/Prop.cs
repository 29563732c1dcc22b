using Client.Assets.Activities.Common.Content;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>Something that a child holds in its hand.</summary>
public sealed class Prop(Scope scope, Props prop) : Physical(scope)
{
    public override object PrefabKey => prop;

    /// <summary>Makes one at once. Each student has loaded the templates of all props into its scope.</summary>
    internal static Prop Create(Scope scope, Props prop)
    {
        var made = new Prop(scope, prop) { Template = scope.Assets.Get<ObjectTemplate>(prop), State = PhysicalState.Loaded };
        made.Instantiate();
        return made;
    }
}
