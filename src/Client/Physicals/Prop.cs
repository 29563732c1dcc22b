using Client.Assets.Activities.Common.Content;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>An object that a student holds in its hand.</summary>
public sealed class Prop(Scope scope, Props prop) : Physical(scope)
{
    public override object PrefabKey => prop;

    /// <summary>Creates a prop without waiting, because each student has loaded the templates of all props into its scope.</summary>
    internal static Prop Create(Scope scope, Props prop)
    {
        var made = new Prop(scope, prop) { Template = scope.Assets.Get<ObjectTemplate>(prop), State = PhysicalState.Loaded };
        made.Instantiate();
        return made;
    }
}
