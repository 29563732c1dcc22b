/*
 * Supplies the bat's prefab, name, prop bones and dialogue behaviour to AnimalActor, which loads
 * the name tag and attaches it.
 */
using Client.Layouts.World.Physicals.Actors.Bat;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Moves = Client.Animations.World.Physicals.Actors.Bat.BatController.BatControllerAnimations;

namespace Client.Physicals.Characters;

/// <summary>The bat Flitch, who lives at the observatory.</summary>
public sealed class Bat(Scope scope) : AnimalActor(scope, ActorNames.Bat)
{
    /// <summary>
    /// Null until PostInstantiate has run, because the layout is built from the instantiated
    /// object. Both prop bones read it, so they cannot be used earlier.
    /// </summary>
    public BatLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.Bat;

    public override string RealName => "Flitch";

    public override Transform PropBone => Layout.PropBone;

    public override Transform PropBone2 => Layout.PropBone2;

    public override bool CanInteract() => true;

    public override Animation GetDialogueAcceptAnimation() => Moves.Exit;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new BatLayout(SceneObject);
    }
}
