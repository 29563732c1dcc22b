using System.Collections;
using System.Numerics;
using GameEngine;

namespace Client.Activities.GrowthMindsetAnimation;

/// <summary>Prepares the squirrel who learns to say "not yet".</summary>
public sealed class PowerOfYetBeat(GrowthMindsetActivity activity) : GrowthMindsetBeat(activity)
{
    private const string Squirrel = "Squirrel";

    public override IEnumerator PrepareScene()
    {
        yield return base.PrepareScene();
        var squirrel = allActors.Find(static actor => actor.SceneObject.Name == Squirrel);
        if (squirrel == null)
            yield break;
        // Light probes would light him unlike the painted stage. No scene has any at present.
        foreach (var renderer in squirrel.SceneObject.GetBelow<Renderer>(inactiveToo: true))
            renderer.Material?.SetFloat("_LightProbeInfluence", 0);
        squirrel.Transform.LocalPosition = Vector3.Zero;
    }
}
