/*
 * Hangs the bat at its fixed spot and plays its entrance once the prefab exists. From then on a
 * repeating schedule decides on glances, while other code can start animations through Play.
 */
using Client.Layouts.World.Physicals.Actors.Bat;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Bat.BatController.BatControllerAnimations;
using Spots = Client.Areas.Generated.ObservatoryAreaData.FireworkActivity;

namespace Client.Activities.Firework.Physicals;

/// <summary>The host of the show, who hangs above the sign and looks about now and then.</summary>
public sealed class FireworkBat(Scope scope) : Physical(scope)
{
    /// <summary>The cross-fade of the animations, as a fraction of the current state's length.</summary>
    public const float CrossfadeDuration = 0.2f;

    private const int GlanceEveryMs = 10_000;

    /// <summary>
    /// Null until PostInstantiate has run, so Play must not be called earlier.
    /// </summary>
    public Animator Animator { get; private set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.Bat;

    public void Play(Animation animation) => AnimationUtility.Play(Animator, animation, crossfadeDuration: CrossfadeDuration);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var layout = new BatLayout(SceneObject);
        Animator = layout.Animator;
        layout.CapsuleCollider.Enabled = false;
        // Navigation is off so that it does not compete with the fixed position set below.
        layout.NavMeshAgent.Enabled = false;
        Position = Spots.Bat.Position;
        Rotation = Spots.Bat.Rotation;
        LocalScale = Spots.Bat.LocalScale;
        AnimationUtility.Play(Animator, Moves.Enter);
        NewSchedule(GlanceEveryMs, Glance);
    }

    private void Glance()
    {
        // Ticks during any other animation are skipped. An idle tick leads to each look with a
        // chance of 0.5 * 0.5, or one in four.
        if (AnimationUtility.CurrentStateIs(Animator, Moves.IdleHanging) && Rand.NextBool(0.5f))
            Play(Rand.NextBool(0.5f) ? Moves.FireworkLook : Moves.FireworkLookKid);
    }
}
