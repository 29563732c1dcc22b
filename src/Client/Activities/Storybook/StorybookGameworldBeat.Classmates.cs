using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Storybook;

// The two classmates who sit down beside the child to listen, and run off at the end.
public sealed partial class StorybookGameworldBeat
{
    public const int NumClassMates = 2;
    public const string BotName = "storybook_bot";
    public const string StoryNamePrefix = "Storybook";

    private const float StartDistanceMetres = 5;
    private const float SeatTowardsBookMetres = 0.5f;
    private const float CloseEnoughMetres = 1;
    private const float CloseEnoughAfterSeconds = 4;
    private const float MaxWalkSeconds = 10;
    private const float TurnSeconds = 0.3f;
    private const float FrontMetres = 2;
    private const float RunOffMetres = 6;
    private const float RunOffSeconds = 3;

    private readonly List<StudentBot> _storybookStudents = [];
    private Barrier? _classmatesBarrier;

    private static Area CurrentArea => AreaManager.Instance!.Current!;

    public Transient WaitForClassmatesToStopMoving() => _classmatesBarrier ?? DeletedTransient();

    /// <summary>A routine that brings the classmates to their seats.</summary>
    public IEnumerator BringInClassMates()
    {
        _storybookStudents.Clear();
        if (Player is not { } player)
            yield break;
        ChooseClassmates();
        _classmatesBarrier = SetDependant(new Barrier("Classmates Barrier"));
        for (var i = 0; i < _storybookStudents.Count; i++)
        {
            var side = player.Transform.Right * (i == 0 ? -1 : 1);
            _classmatesBarrier.Add(TakeSeat(_storybookStudents[i], player, side));
        }

        yield return _classmatesBarrier;
    }

    /// <summary>A routine in which the classmates run away from the child and vanish.</summary>
    public IEnumerator MakeStudentsRunOff()
    {
        var barrier = _classmatesBarrier = SetDependant(new Barrier("Students Run Off Barrier"));
        foreach (var student in _storybookStudents.Where(static student => !student.IsDeleted))
        {
            student.ActorController.SetAsMobile(waitForNavmeshRebake: false);
            var run = RunOff(student);
            if (run != null && !barrier.IsDeleted)
                barrier.Add(run);
        }

        yield return barrier;
        _storybookStudents.ForEach(static student => student.Delete());
        _storybookStudents.Clear();
    }

    /// <summary>Starts the run to a seat. After a few seconds, it also ends close to the seat, and after <see cref="MaxWalkSeconds"/> anywhere.</summary>
    private static Journey? RunToSeat(StudentBot student, Vector3 seat)
    {
        var startTime = Clock.Game;
        return student.ActorController.WalkToWorldPoint(seat, allowPartialPath: false, JourneySpeed.Run, closeEnough: () =>
        {
            var elapsed = Clock.Game - startTime;
            var isCloseEnough = elapsed > CloseEnoughAfterSeconds && Vector3.Distance(student.Position, seat) < CloseEnoughMetres;
            return isCloseEnough || elapsed > MaxWalkSeconds;
        });
    }

    private static void SitDown(StudentBot student, Vector3 seat, Vector3 lookPoint)
    {
        var rotation = new Vector3(0, Yaw.Of(lookPoint - student.Position), 0);
        Glidex.RotateTo(student.SceneObject, rotation, TurnSeconds, Glidex.EaseType.linear).Deleted += _ =>
        {
            if (student.IsDeleted)
                return;
            student.ActorController.Warp(seat, Facing(seat, lookPoint));
            student.PlayAnimation(StudentAnimControllerAnimations.IdleSittingTransition11, crossfadeDuration: PlayerSitCrossfadeTime);
        };
    }

    /// <summary>Sends a classmate away from the child, or to the farthest door if there is no way.</summary>
    private static Journey? RunOff(StudentBot student)
    {
        if (Player is not { } player)
            return null;
        // The classmates sit beside the child. They run away from a point in front of it, and so backwards instead of to the sides.
        var frontOfPlayer = player.Position + FrontMetres * player.Transform.Forward;
        var towardsFront = Vector3.Normalize(frontOfPlayer - student.Position);
        student.PlayAnimation(ActorAnimations.Default);
        var run = Run(student, RunOffTarget(student, towardsFront));
        if (run == null || run.CanDoJourney())
            return run;

        var farthestDoor = CurrentArea.Doorways.Values.MaxBy(door => door.InteractionPoint.Distance2D(player.Position));
        run = farthestDoor == null ? run : Run(student, farthestDoor.InteractionPoint - towardsFront);
        if (run?.CanDoJourney() == false)
            run.Delete();
        return run;
    }

    /// <summary>Returns the point that a classmate runs to: away from the child, except in areas that have a point of their own.</summary>
    private static Vector3 RunOffTarget(StudentBot student, Vector3 towardsFront) => CurrentArea.AreaName switch
    {
        AreaNames.Kitchen => new Vector3(-6, -1, 1.3f),
        AreaNames.FishingHole => new Vector3(0.82f, 1.6f, 4.7f),
        AreaNames.Formal_Garden => new Vector3(0, 0, 4) - 0.5f * towardsFront,
        _ => student.Position - RunOffMetres * towardsFront,
    };

    private static Journey? Run(StudentBot student, Vector3 target)
    {
        var startTime = Clock.Game;
        return student.ActorController.WalkToWorldPoint(
            target, allowPartialPath: true, JourneySpeed.Run, closeEnough: () => Clock.Game - startTime > RunOffSeconds);
    }

    private static Quaternion Facing(Vector3 from, Vector3 to) => Rotations.FromEuler(0, Yaw.Of(to - from), 0);

    /// <summary>Prefers clones of the child's own classmates. If there are too few, named students take the places.</summary>
    /// <remarks>A named student who is already in the area leaves a place empty.</remarks>
    private void ChooseClassmates()
    {
        var manager = CurrentArea.StudentManager;
        var classmates = manager.Classmates.ToList();
        for (var i = 0; i < NumClassMates && classmates.Count > 0; i++)
        {
            if (!manager.CreateStudentClassmateClone(Rand.PopRandom(classmates), out var clone))
                continue;
            clone.SceneObjectName += "Clone";
            AddStudent(clone);
        }

        var names = Actors.NamedStudentNames.ToList();
        for (var missing = NumClassMates - _storybookStudents.Count; missing > 0 && names.Count > 0; missing--)
        {
            if (!manager.CreateStudentNamed(Rand.PopRandom(names), out var guest))
                continue;
            guest.SceneObjectName = BotName;
            AddStudent(guest);
        }
    }

    private void AddStudent(StudentBot student)
    {
        _storybookStudents.Add(student);

        // The student belongs to the area, and would stay there if the activity ended without its clean-up.
        Deleted += _ => student.Delete();
    }

    private Transient TakeSeat(StudentBot student, Player player, Vector3 side)
    {
        if (student.IsDeleted)
        {
            Log.Error(StoryNamePrefix + ": Deleted!!!");
            return DeletedTransient();
        }

        student.HideOnActivityStart = false;
        var start = player.Position - StartDistanceMetres * player.Transform.Forward + side;
        var seat = player.Position + side;
        seat += SeatTowardsBookMetres * Vector3.Normalize(_storybookSceneObject.Transform.Position - seat);
        var lookPoint = player.Position + player.Transform.Forward;
        var controller = student.ActorController;
        controller.Warp(start, Facing(start, player.Position));
        if (controller.IsStatic)
        {
            controller.SetAsMobile(waitForNavmeshRebake: false);
            student.PlayAnimation(ActorAnimations.Default);
        }

        if (RunToSeat(student, seat) is not { } walk)
            return DeletedTransient();
        walk.JourneySucceeded += _ => SitDown(student, seat, lookPoint);
        walk.JourneyFailed += (_, _) => controller.Warp(seat, Facing(seat, lookPoint));
        return walk;
    }
}
