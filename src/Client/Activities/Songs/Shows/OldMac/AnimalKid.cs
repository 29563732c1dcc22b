using System.Collections.Generic;
using Client.Assets.Activities.Songs_.OldMacdonald.Physicals_;
using Client.Layouts.Activities.Songs.OldMacdonald.Physicals.Animators.AnimalKid.AnimalKidContainer;
using Client.Physicals;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;
using Moves = Client.Animations.Activities.Songs.OldMacdonald.Physicals.Animators.AnimalKid.AnimalKidController.AnimalKidControllerAnimations;
using States = Client.Animations.World.Physicals.Actors.Player.StudentOldMacSongAnimController.StudentOldMacSongAnimControllerAnimations;

namespace Client.Activities.Songs.Shows.OldMac;

/// <summary>A classmate in the hat of an animal, who enters the farm show, acts the animal and leaves. Not used at present.</summary>
/// <remarks>The show has to give the classmate the animator controller of the farm song.</remarks>
public sealed class AnimalKid(Scope scope, Gender gender) : Physical(scope)
{
    public const string AnimalAnimationNamePrefix = "OldMac_Animal_";

    private static Dictionary<string, Physical> _hats = [];

    private readonly StudentBot _kid = KidHairsForHats.CreateKid(scope, gender);
    private Physical? _prop;
    private string _animal = "";
    private AnimalKidContainerLayout _layout = null!;

    public override object PrefabKey => Assets.Activities.Songs_.OldMacdonald.Physicals_.Animators.AnimalKid.AnimalKidContainer;

    /// <summary>Creates the masters of the hats for some animals, which load with the scope.</summary>
    public static void PrepareProps(Scope scope, IEnumerable<string> contentList)
    {
        var hats = _hats = FarmPhysicals.CreateMasters<AnimalHats>(scope, contentList);
        scope.Deleted += _ => hats.Clear();
    }

    /// <summary>Changes the hat; an animal without one leaves the head bare.</summary>
    public void Set(string animal)
    {
        _animal = animal;
        _prop?.Delete();
        _prop = _hats.GetValueOrDefault(animal)?.Clone();
        if (_prop != null)
            _kid.Wear(_prop);
    }

    public void EnterStage()
    {
        AnimationUtility.Play(_layout.Animator, Moves.AnimalKidEntrance);
        _kid.FadeTo(States.OldMacAnimalEnter);
    }

    public void ActAnimal() => _kid.FadeTo(new Animation(AnimalAnimationNamePrefix + StringUtility.Capitalize(_animal)));

    public void ExitStage()
    {
        AnimationUtility.Play(_layout.Animator, Moves.AnimalKidExit);
        _kid.FadeTo(States.OldMacSkip);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new AnimalKidContainerLayout(SceneObject);
        _kid.InstantiateIn(this);
        Deleted += _ =>
        {
            _prop?.Delete();
            _kid.Delete();
        };
    }
}
