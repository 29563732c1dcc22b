/*
 * Spawn places a clone of the instance made by Prepare at a given point and returns it; nothing
 * here deletes it, so its end is left to the caller or the scope.
 */
using System.Numerics;
using Tech.Engine;
using Effects = Client.Assets.Activities.Drawing.Effects;

namespace Client.Activities.Drawing;

/// <summary>Paint that flies about among the cheering classmates.</summary>
public sealed class WowPaintFrenzyEffect(Scope scope) : Physical(scope)
{
    private static readonly Vector3 AboveGround = new(0, 0.01f, 0);

    public override object PrefabKey => Effects.WowPaintFrenzyEffect;

    public static void Prepare(Scope scope) => _ = new WowPaintFrenzyEffect(scope);

    public static WowPaintFrenzyEffect Spawn(Scope scope, Vector3 position)
    {
        var frenzy = scope.CloneMaster<WowPaintFrenzyEffect>();
        frenzy.Position = position + AboveGround;
        return frenzy;
    }
}
