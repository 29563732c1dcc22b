using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Common;

/// <summary>An effect that is attached to a character's head, such as the stars after a bump.</summary>
public sealed class HeadEffect(Scope scope) : Physical(scope.NewSceneObject(nameof(HeadEffect)), scope, preserveSceneObject: false)
{
    public override object? PrefabKey => null;

    public Effect Effect { get; private set; } = null!;

    public static HeadEffect Spawn(Scope scope, Transform headJoint, object effect, Vector3? localScale = null)
    {
        var holder = new HeadEffect(scope);
        holder.SetParentAndReset(headJoint);
        holder.Effect = holder.SetDependant(Effect.Spawn(scope, effect, holder));
        holder.Effect.SetParentAndReset(holder.SceneObject);
        holder.Effect.LocalScale = localScale ?? Vector3.One;
        holder.Deleted += _ => holder.SceneObject.Destroy();
        return holder;
    }
}
