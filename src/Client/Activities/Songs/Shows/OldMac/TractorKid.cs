using Client.Assets.Activities.Songs_.OldMacdonald.Physicals_;
using Client.Layouts.Activities.Songs.OldMacdonald.Physicals.Animators.TractorKid.TractorKidContainer;
using Client.Physicals;
using Tech.Engine;
using Moves = Client.Animations.Activities.Songs.OldMacdonald.Physicals.Animators.TractorKid.TractorKidController.TractorKidControllerAnimations;
using States = Client.Animations.World.Physicals.Actors.Player.StudentOldMacSongAnimController.StudentOldMacSongAnimControllerAnimations;

namespace Client.Activities.Songs.Shows.OldMac;

/// <summary>The farmer of the farm show, who drives a tractor, sings the refrain and points at the animals. Not used at present.</summary>
/// <remarks>The show has to give the classmate the animator controller of the farm song.</remarks>
public sealed class TractorKid(Scope scope) : Physical(scope)
{
    private readonly StudentBot _kid = KidHairsForHats.CreateKid(scope);
    private readonly PhysicalGeneric _tractor = new(scope, Assets.Activities.Songs_.OldMacdonald.Physicals.Tractor);
    private readonly PhysicalGeneric _hat = new(scope, AnimalHats.StrawHat);
    private TractorKidContainerLayout _layout = null!;

    public override object PrefabKey => Assets.Activities.Songs_.OldMacdonald.Physicals_.Animators.TractorKid.TractorKidContainer;

    /// <summary>Drives in. From then on the classmate goes back to driving each time the length of the entrance has passed.</summary>
    public void EnterStage()
    {
        AnimationUtility.Play(_layout.Animator, Moves.TractorKidEntrance);
        _kid.FadeTo(States.OldMacTractorSkip);
        NewSchedule(AnimationUtility.GetAnimationLength(_layout.Animator, Moves.TractorKidEntrance.Name), () => _kid.FadeTo(States.OldMacTractorIdle));
    }

    public void DoEIEIO() => _kid.FadeTo(States.OldMacTractorEieio);

    public void PointAnimal() => _kid.FadeTo(States.OldMacTractorPointAnimalSingle);

    public void PointAnimalMulti() => _kid.FadeTo(States.OldMacTractorPointAnimalMulti);

    public void ExitStage()
    {
        _kid.FadeTo(States.OldMacTractorSkip);
        AnimationUtility.Play(_layout.Animator, Moves.TractorKidExit);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new TractorKidContainerLayout(SceneObject);
        _kid.InstantiateIn(this);
        _tractor.Instantiate();
        _tractor.SetParentAndReset(_kid.PropBone);
        _hat.Instantiate();
        _kid.Wear(_hat);
        Deleted += _ =>
        {
            _hat.Delete();
            _tractor.Delete();
            _kid.Delete();
        };
    }
}
