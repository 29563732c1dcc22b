/*
 * Runs one toy house in which random classmates pop up at the windows, one at a time. Prepare has
 * to run first, because it makes the shared master from which ChangeKidTo clones each house's
 * classmate. After instantiation a coroutine loops: it waits, swaps the classmate if that is still
 * wanted, and plays a window state on the house's animator. The static list of occupied names is
 * shared by all blocks, so that no two draw the same classmate.
 */
using System.Collections;
using System.Collections.Generic;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Layouts.Activities.Songs.Hello.Physicals.Building.Building;
using Client.Physicals;
using Client.Stories;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using States = Client.Animations.Activities.Songs.Hello.Physicals.Building.BuildingController.BuildingControllerAnimations;

namespace Client.Activities.Songs.Shows.Hello;

/// <summary>A single toy house with one classmate, who shows up at its windows and its door. Not used at present.</summary>
public sealed class BuildingBlock(Scope scope) : Physical(scope)
{
    private const float MinPopUpPauseSeconds = 0.5f;
    private const float MaxPopUpPauseSeconds = 2;
    private const float PopUpSeconds = 1.5f;
    private const float PerformanceSeconds = 3;

    /// <summary>The share of the current state's length that the fade to hiding takes.</summary>
    private const float HidingFade = 0.5f;

    private static StudentNamed? _kidMaster;
    private static List<ActorNames> _kidOccupiedNames = [];

    private BuildingLayout _layout = null!;
    /// <summary>
    /// Held so that a restart or a stop can delete the running loop, which never ends by itself.
    /// </summary>
    private Coroutine? _randomlyShowupInWindowCoro;
    private bool _keepRandomisingKid = true;

    public override object PrefabKey => Assets.Activities.Songs_.Hello.Physicals.Building.Building;

    internal StudentNamed? Kid { get; private set; }

    private static ActorNames UnoccupiedName => Rand.RandomItem(Actors.NpcStudentNames, _kidOccupiedNames);

    /// <summary>Creates the master of all blocks' classmates, which loads with the scope.</summary>
    public static void Prepare(Scope scope)
    {
        _kidOccupiedNames = [];
        _kidMaster = new StudentNamed(scope, UnoccupiedName);
        // The master is compared because a later Prepare may already have stored a new one, which
        // the deletion of the old one must not clear.
        _kidMaster.Deleted += static master =>
        {
            if (_kidMaster == master)
                _kidMaster = null;
        };
    }

    /// <summary>
    /// Replaces the classmate by a clone of the master under the given name. A caller that passes
    /// UnoccupiedName has it drawn before the old classmate is deleted, while that one's name is
    /// still occupied, so the same classmate does not come twice in a row.
    /// </summary>
    public void ChangeKidTo(ActorNames name)
    {
        Kid?.Delete();
        // The list is captured for the handler below, so that the name leaves the list it was
        // added to even if Prepare has replaced the field since.
        var occupiedNames = _kidOccupiedNames;
        occupiedNames.Add(name);
        _kidMaster!.ChangeTo(name, data: null);
        Kid = _kidMaster.Clone();
        Kid.ActorController.SetAsStatic();
        Kid.SetParentAndReset(_layout.KidContainer);
        Kid.Deleted += _ => occupiedNames.Remove(name);
    }

    /// <summary>Lets one classmate after another pop up at the windows.</summary>
    public void StartShowingRandomKidsInWidow()
    {
        // Deleting the old loop first keeps two loops from swapping the classmate at once.
        _randomlyShowupInWindowCoro?.Delete();
        _keepRandomisingKid = true;
        _randomlyShowupInWindowCoro = NewCoroutine(ShowRandomKids);
    }

    /// <summary>From now on the same classmate keeps popping up.</summary>
    public void StopRandomisingKid() => _keepRandomisingKid = false;

    public void StopShowingRandomKidsInWindow()
    {
        _randomlyShowupInWindowCoro?.Delete();
        AnimationUtility.Play(_layout.Animator, States.KeepHiding, 0, HidingFade);
    }

    public void ShowKidAtWindow() => AnimationUtility.Play(_layout.Animator, Rand.NextBool(0.5f) ? States.HiWindowL : States.HiWindowR);

    public void ShowKidAtWindowAsking() => AnimationUtility.Play(_layout.Animator, States.AskInWindow);

    public void ShowKidAtDoor() => AnimationUtility.Play(_layout.Animator, States.ExitDoor);

    public void HideKidBackInBuilding() => AnimationUtility.Play(_layout.Animator, States.BackInBuilding);

    /// <summary>Lets the classmate talk excitedly for a moment.</summary>
    public void MakeKitPerform()
    {
        // The local keeps the fade back on the classmate that began to talk, even if Kid is
        // another one three seconds later.
        var kid = Kid!;
        kid.FadeTo(StudentAnimControllerAnimations.SpeechExcited1);
        kid.NewScheduleOncef(PerformanceSeconds, () => kid.FadeTo(ActorAnimations.Default));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new BuildingLayout(SceneObject);
        // Kid is read when the block is deleted, so this removes the current classmate and thereby
        // frees its name.
        Deleted += _ => Kid?.Delete();
        ChangeKidTo(UnoccupiedName);
        StartShowingRandomKidsInWidow();
    }

    private IEnumerator ShowRandomKids()
    {
        while (true)
        {
            // A cycle lasts 2 to 3.5 seconds: a pause of 0.5 to 2, then 1.5 for the pop-up.
            yield return Rand.NextFloat(MinPopUpPauseSeconds, MaxPopUpPauseSeconds);
            if (_keepRandomisingKid)
                ChangeKidTo(UnoccupiedName);
            ShowKidAtWindow();
            yield return PopUpSeconds;
        }
    }
}
