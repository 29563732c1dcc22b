using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Common;

/// <summary>An effect that is attached to a character's head, such as the whirls around a dizzy student.</summary>
public sealed class HeadEffect(Scope scope) : Physical(new SceneObject(nameof(HeadEffect)), scope, preserveSceneObject: false)
{
    public override object? PrefabKey => null;

    public Effect Effect { get; private set; } = null!;

    /// <param name="parent">The head joint, or the actor itself for an effect whose template is at the height of the head.</param>
    /// <param name="localScale">The scale of the effect; 1 if null. No caller passes one at present.</param>
    public static HeadEffect Spawn(Scope scope, Transform parent, object effect, Vector3? localScale = null)
    {
        var holder = new HeadEffect(scope);
        holder.SetParentAndReset(parent);
        holder.Effect = holder.SetDependant(Effect.Spawn(scope, effect, holder));
        holder.Effect.SetParentAndReset(holder.SceneObject);
        holder.Effect.LocalScale = localScale ?? Vector3.One;
        holder.Deleted += _ => holder.SceneObject.Destroy();
        return holder;
    }
}
