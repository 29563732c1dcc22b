using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Songs.Shows.Documents;
using Client.Layouts.Activities.Songs.Hello.Physicals.Building.Buildings;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using static Client.Activities.Songs.Shows.Hello.HelloShowConst;

namespace Client.Activities.Songs.Shows.Hello;

/// <summary>The row of houses in the Hello show, with four doors, twelve windows and the classmates who live there.</summary>
public sealed class Buildings : Physical
{
    /// <summary>The number of classmates who stay after the choice: one to answer and three to ask.</summary>
    public const int KidMin = 4;

    public const int KidMax = 6;

    private const float LeavingSeconds = 1;
    private const float RemovalSeconds = 1.2f;

    private static readonly Vector3 OutOfSight = new(0, -10, 0);

    private readonly Animation _doorOpenForEnter = new("EnterStage");
    private readonly Animation _doorOpenForExit = new("ExitStage");
    private readonly List<StudentNamed> _kids = [];
    private BuildingsLayout _layout = null!;
    private AnimatorAsset _studentHelloSongAnimController = null!;

    /// <param name="names">The classmates; those after the sixth are left out.</param>
    public Buildings(Scope scope, IEnumerable<string> names) : base(scope)
    {
        foreach (var name in names.Take(KidMax))
            _kids.Add(new StudentNamed(scope, DocumentJson.ParseName<ActorNames>(name) ?? throw new InvalidOperationException(name + " does not exist!")));
    }

    public override object PrefabKey => Assets.Activities.Songs_.Hello.Physicals.Building.Buildings;

    /// <summary>The animators of the four doors, from left to right.</summary>
    public List<Animator> DoorAnimators => [_layout.Door1Animator, _layout.Door2Animator, _layout.Door3Animator, _layout.Door4Animator];

    /// <summary>The classmates who belong to the four chosen pictures, in the order of the pictures.</summary>
    public List<ActorNames> SelectedKids { get; set; } = [];

    /// <summary>Lets classmates who were not chosen leave, until four remain.</summary>
    public IEnumerator RemoveUnselectedKids()
    {
        var leaving = _kids.Where(kid => !SelectedKids.Contains(kid.ActorName)).Take(_kids.Count - KidMin);
        foreach (var kid in leaving)
        {
            WindowKid.StopShowingUp(kid);
            kid.NewScheduleOncef(LeavingSeconds, () => RemoveKid(kid));
        }

        yield return RemovalSeconds;
    }

    /// <summary>Ends the pop-ups of the classmate who belongs to a chosen picture. Except in songs about feelings, this is the round's main kid.</summary>
    public void KeepNextMainKidHidden(int nextIndex) => WindowKid.StopShowingUp(GetKid(SelectedKids[nextIndex]));

    /// <param name="currentIndex">The round, which is also the door that the classmate comes out of.</param>
    public void StopShowingWindowKidsAndEnterMainKid(ActorNames actorName, int currentIndex)
    {
        WindowKid.StopShowingUpAll(delayed: false);
        var kid = GetKid(actorName);
        WindowKid.Remove(kid);
        AnimationUtility.Play(DoorAnimators[currentIndex], _doorOpenForEnter);
        MainKid.Enter(kid, currentIndex);
    }

    /// <summary>Sends the main kid back through the outer door of its side, after which it waves once from a window.</summary>
    /// <param name="nextIndex">Ignored.</param>
    public void StartShowingWindowKidsAndExitMainKid(int nextIndex)
    {
        AnimationUtility.Play(MainKid.ExitSide == BuildingSide.A ? _layout.Door1Animator : _layout.Door4Animator, _doorOpenForExit);
        MainKid.Exit(static kid => WindowKid.Add(kid, ParameterType.Name, remain: false));
    }

    protected override IEnumerator LoadInternal()
    {
        yield return base.LoadInternal();
        var controller = LoadAsync<AnimatorAsset>(Assets.World.Physicals.Actors_.Player.StudentHelloSongAnimController);
        yield return controller;
        _studentHelloSongAnimController = controller.Value;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new BuildingsLayout(SceneObject);
        var windows = new Dictionary<BuildingSide, List<SceneObject>>
        {
            [BuildingSide.A] = [_layout.WindowKidL1, _layout.WindowKidL2, _layout.WindowKidL3, _layout.WindowKidL4, _layout.WindowKidL5, _layout.WindowKidL6],
            [BuildingSide.B] = [_layout.WindowKidR1, _layout.WindowKidR2, _layout.WindowKidR3, _layout.WindowKidR4, _layout.WindowKidR5, _layout.WindowKidR6],
        };
        WindowKid.Prepare(windows);
        MainKid.Prepare(_layout.MainKidContainer, _layout.MainKidContainerAnimator);
        Deleted += static _ => ReleaseKids();
        foreach (var kid in _kids)
        {
            kid.InstantiateOnStage();
            kid.Position = OutOfSight;
            kid.ActorController.PushAnimatorControllerImmediately(_studentHelloSongAnimController);
            WindowKid.StartShowingUp(kid);
        }
    }

    private static void ReleaseKids()
    {
        MainKid.Cleanup();
        WindowKid.Reset();
    }

    private StudentNamed GetKid(ActorNames actorName) => _kids.First(kid => kid.ActorName == actorName);

    private void RemoveKid(StudentNamed kid)
    {
        WindowKid.Remove(kid);
        _kids.Remove(kid);
        kid.Delete();
    }
}
