using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Stories;
using Tech.FMOD;
using Tech.General;
using RobotMoves = Client.Animations.World.Physicals.Actors.Robot.RobotAnimController.RobotAnimControllerAnimations;
using Stage = Client.Areas.Generated.RobotStationAreaData.RobotTalk;

namespace Client.Activities.RobotTalk;

/// <summary>How the children come onto the stage, and leave it.</summary>
public sealed partial class RobotTalkActivity
{
    public const int NumClassMates = 2;

    private const int OneAfterAnotherMs = 250;
    private const int RunOffMs = 2000;
    private const float SlimRadius = 0.1f;

    private readonly List<StudentBot> _guests = [];
    private bool _childHasGameMoves;

    /// <summary>The classmates, in the order in which they speak.</summary>
    public List<StudentBot> Bots { get; } = [];

    private IEnumerable<Student> Kids => [.. Bots, Child];

    public IEnumerator MakeBotsRunOff()
    {
        var runs = NewBarrier();
        foreach (var bot in Bots)
        {
            bot.ActorController.SetAsMobile();
            bot.PlayAnimation(ActorAnimations.Default);
            yield return OneAfterAnotherMs;
            var patience = NewTimer(RunOffMs);
            var exit = Stage.NpcSpawnPoint.Position;
            if (bot.ActorController.WalkToWorldPoint(exit, allowPartialPath: true, JourneySpeed.Run, closeEnough: () => patience.IsDeleted) is { } run)
                runs.Add(run);
            FMODEvent.PlayOneShot(this, FMOD.Banks.RobotTalk.sfx.Activities.RobotTalk.Kid_RunOut);
        }

        runs.DeleteIfEmpty();
        yield return runs;
        _guests.ForEach(static guest => guest.Delete());
        if (ActivitySequence.IsRestarting)
            Bots.ForEach(static bot => bot.SetActive(false));
        Bots.Clear();
    }

    /// <summary>Walks to a place and turns as the place says; whoever can't get there is put there.</summary>
    private static IEnumerator TakePlace(Student kid, Vector3 place, Quaternion facing, JourneySpeed speed = JourneySpeed.Default)
    {
        var walk = kid.ActorController.WalkToWorldPoint(place, allowPartialPath: false, speed);
        var arrived = false;
        walk?.JourneySucceeded += _ => arrived = true;
        yield return walk;
        if (!arrived)
            kid.ActorController.Warp(place, facing);
        yield return kid.LookAt(facing, tween: true);
    }

    private static IEnumerator TakePlace(Student kid, RuntimeObject place, JourneySpeed speed) => TakePlace(kid, place.Position, place.Rotation, speed);

    private IEnumerator EveryoneGatherUp()
    {
        Play(Robot, RobotMoves.IdleStill);
        ChooseClassmates();
        yield return NewBarrier(
            NewTimerf(Cinecamera.LerpDuration), TakePlace(Child, Stage.Player, JourneySpeed.Default), BringIn(0, Stage.Npc2), BringIn(1, Stage.Npc1));
        Robot.LookAt(ActivityCamera!.Position, tween: true);
        _childHasGameMoves = true;
        yield return NewBarrier([.. Kids.Select(static kid => kid.ActorController.PushAnimatorController(PlayerAnimatorController))]);
    }

    private void TakeOffGameMoves()
    {
        if (_childHasGameMoves)
            Child.ActorController.PopAnimationController();
        _childHasGameMoves = false;
    }

    /// <summary>The child's own classmates come first; where there are too few, others are invited for this game.</summary>
    private void ChooseClassmates()
    {
        var crowd = AreaManager.Instance!.Current!.StudentManager;
        Bots.AddRange(Rand.ToRandomizedOrder(crowd.Classmates).Take(NumClassMates));
        foreach (var name in Rand.ToRandomizedOrder(Actors.NamedStudentNames.ToList()))
        {
            if (Bots.Count == NumClassMates || !crowd.CreateStudentNamed(name, out var guest))
                continue;
            // They are no dependants: a pause would freeze them, and they have to run off after it.
            Deleted += _ => guest.Delete();
            _guests.Add(guest);
            Bots.Add(guest);
        }
    }

    private IEnumerator BringIn(int number, RuntimeObject place)
    {
        var bot = Bots[number];
        bot.SetActive(false);
        yield return OneAfterAnotherMs * (number + 1);
        bot.SetActive(true);
        Borrow(bot);
        bot.ActorController.SetAsMobile(waitForNavmeshRebake: false);
        bot.ActorController.Warp(Stage.NpcSpawnPoint.Position, Stage.NpcSpawnPoint.Rotation);
        yield return TakePlace(bot, place, JourneySpeed.Run);
    }

    /// <summary>Fits a classmate for the narrow stage until the activity is gone.</summary>
    private void Borrow(StudentBot bot)
    {
        var legs = bot.ActorController.Agent;
        var radius = legs.Radius;
        var hides = bot.HideOnActivityStart;
        legs.Radius = SlimRadius;
        bot.HideOnActivityStart = false;
        Deleted += _ =>
        {
            if (bot.IsDeleted)
                return;
            legs.Radius = radius;
            bot.HideOnActivityStart = hides;
            bot.ActorController.ClearAnimatorControlller();
        };
    }
}
