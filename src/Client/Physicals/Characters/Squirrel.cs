using Client.Layouts.World.Physicals.Actors.Squirrel;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Moves = Client.Animations.World.Physicals.Actors.Squirrel.SquirrelController.SquirrelControllerAnimations;

namespace Client.Physicals.Characters;

/// <summary>The squirrel Pipa, who waits in front of the tree house.</summary>
public sealed class Squirrel(Scope scope) : AnimalActor(scope, ActorNames.Squirrel)
{
    public SquirrelLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.Squirrel;

    public override string RealName => "Pipa";

    public override Transform PropBone => Layout.SkinPropJnt1Transform;

    public override Animation GetDialogueTalkAnimation() => Moves.TalkExcited;

    /// <summary>Starts a dialogue, unless another screen has opened above the world while the player walked to her.</summary>
    public override void Interact(Actor actor)
    {
        if (ScreenManager.Count < 2)
            base.Interact(actor);
        else
            EndInteraction();
    }

    public override void SetTexture(Texture texture) => Layout.SquirrelMeshSkinnedMeshRenderer.Material!.MainTexture = texture;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new SquirrelLayout(SceneObject);
    }
}
