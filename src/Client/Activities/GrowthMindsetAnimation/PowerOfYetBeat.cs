using System.Collections;
using System.Numerics;
using Client.Physicals;
using GameEngine;

namespace Client.Activities.GrowthMindsetAnimation;

/// <summary>Prepares the squirrel who learns to say "not yet", and lets the mouths of all characters follow their voices.</summary>
public sealed class PowerOfYetBeat(GrowthMindsetActivity activity) : GrowthMindsetBeat(activity)
{
    private const string Squirrel = "Squirrel";

    public override IEnumerator PrepareScene()
    {
        yield return base.PrepareScene();
        foreach (var actor in allActors)
            actor.Get<Animator>()!.SpeakWith(actor.Get<SoundPlayer>()!, Activity);
        var squirrel = allActors.Find(static actor => actor.SceneObject.Name == Squirrel);
        if (squirrel == null)
            yield break;
        // Light probes would light him unlike the painted stage. No scene has any at present.
        foreach (var renderer in squirrel.SceneObject.GetBelow<Renderer>(inactiveToo: true))
            renderer.Material?.SetFloat("_LightProbeInfluence", 0);
        squirrel.Transform.LocalPosition = Vector3.Zero;
    }
}
