/*
 * Supplies the mole's prefab, name, prop bone and dialogue animations to AnimalActor, which
 * handles the name tag.
 */
using Client.Layouts.World.Physicals.Actors.Mole;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Mole.MoleController.MoleControllerAnimations;

namespace Client.Physicals.Characters;

/// <summary>The mole Tunnick, who is a gardener and lives under the garden.</summary>
public sealed class Mole(Scope scope) : AnimalActor(scope, ActorNames.Mole)
{
    /// <summary>
    /// Null until PostInstantiate builds it from the instantiated object; PropBone depends on it.
    /// </summary>
    public MoleLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.Mole;

    public override string RealName => "Tunnick";

    public override Transform PropBone => Layout.SkinProp3JntTransform;

    /// <summary>
    /// Replaces the default of 5, so the volume falls more slowly: at 4 metres it is 1 - 4/8 = 0.5
    /// instead of 0.2.
    /// </summary>
    public override float SoundRange => 8;

    public override bool CanInteract() => true;

    public override Animation GetDialogueTalkAnimation() => Rand.NextBool(0.5f) ? Moves.SpeechNeutral : Moves.SpeechNeutral2;

    public override Animation GetDialogueEndAnimation() => Moves.Idle;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new MoleLayout(SceneObject);
    }
}
