using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using RobotMoves = Client.Animations.World.Physicals.Actors.Robot.RobotAnimController.RobotAnimControllerAnimations;
using Stage = Client.Areas.Generated.RobotStationAreaData.RobotTalk;

namespace Client.Activities.RobotTalk;

// The entrances and exits of the children.
public sealed partial class RobotTalkActivity
{
    public const int NumClassMates = 2;

    private const int OneAfterAnotherMs = 250;
    private const int RunOffMs = 2000;

    /// <summary>The radius of the classmates as navmesh agents during the game, in metres.</summary>
    private const float StageAgentRadius = 0.1f;

    private const float ClassmateTurnSeconds = 0.3f;

    /// <summary>The scale of the children on the stage. Their places are 0.75 metres apart, so at full size wide hats and pigtails would overlap.</summary>
    private const float StageScale = 0.84f;

    private readonly List<StudentBot> _tempBotsToBeDeletedOnceOver = [];

    /// <summary>The classmates, in the order in which they speak.</summary>
    public List<StudentBot> Bots { get; } = [];

    private IEnumerable<Student> Kids => [.. Bots, Child];

    /// <summary>A routine that ends the talk: the speaking effect disappears, the child stands as usual, and the classmates run off the stage.</summary>
    /// <remarks>Those that were created for this game are then deleted.</remarks>
    public IEnumerator MakeBotsRunOff()
    {
        _effect?.SetActive(false);
        Child.PlayAnimation(ActorAnimations.Default);
        List<Transient> runs = [];
        foreach (var bot in Bots)
        {
            bot.ActorController.SetAsMobile();
            bot.PlayAnimation(ActorAnimations.Default);
            yield return OneAfterAnotherMs;

            var timeout = NewTimer(RunOffMs);
            var exit = Stage.NpcSpawnPoint.Position;
            var run = bot.ActorController.WalkToWorldPoint(exit, allowPartialPath: true, JourneySpeed.Run, closeEnough: () => timeout.IsDeleted);
            if (run != null)
                runs.Add(run);

            FMODEvent.PlayOneShot(this, FMOD.Banks.RobotTalk.sfx.Activities.RobotTalk.Kid_RunOut);
        }

        yield return NewBarrier([.. runs]);
        _tempBotsToBeDeletedOnceOver.ForEach(static bot => bot.Delete());
        // The next run takes other classmates, and these would stand around.
        if (ActivitySequence.IsRestarting)
            Bots.ForEach(static bot => bot.SetActive(false));

        Bots.Clear();
    }

    internal static Transient Turn(Actor actor, Quaternion rotation, float seconds) =>
        Glidex.RotateTo(actor.SceneObject, Rotations.ToEuler(rotation), seconds, Glidex.EaseType.linear);

    /// <summary>Walks to a placement and turns to its rotation. A child whose walk fails is warped there.</summary>
    private static IEnumerator TakePlace(Student kid, RuntimeObject place, JourneySpeed speed, float turnSeconds)
    {
        var walk = kid.ActorController.WalkToWorldPoint(place.Position, allowPartialPath: false, speed);
        var arrived = false;
        walk?.JourneySucceeded += _ => arrived = true;
        yield return walk;

        if (arrived)
            Turn(kid, place.Rotation, turnSeconds);
        else
            kid.ActorController.Warp(place.Position, place.Rotation);
    }

    private IEnumerator EveryoneGatherUp()
    {
        Play(Robot, RobotMoves.IdleStill);
        FitOntoStage(Child);
        var arrivals = SetDependant(new Barrier(onlyDeleteOnceYieldedOn: true));
        arrivals.Add(NewCoroutine(() => TakePlace(Child, Stage.Player, JourneySpeed.Default, Actor.TurnDuration)));
        arrivals.Add(NewTimerf(Cinecamera.LerpDuration));
        yield return BringInClassmates(arrivals);
        yield return arrivals;
        Robot.LookAt(ActivityCamera!.Position, tween: true);
    }

    private IEnumerator BringInClassmates(Barrier arrivals)
    {
        ChooseClassmates();
        RuntimeObject[] places = [Stage.Npc2, Stage.Npc1];
        var spawnPoint = Stage.NpcSpawnPoint.Position;
        foreach (var (bot, place) in Bots.Zip(places))
        {
            if (bot.IsDeleted)
            {
                Log.Error("RobotTalkActivity: Deleted!!!");
                continue;
            }

            Borrow(bot);
            yield return OneAfterAnotherMs;

            bot.ActorController.Warp(spawnPoint, Rotations.Looking((Child.Position - spawnPoint).SetY(0), Vector3.UnitY));
            if (bot.ActorController.IsStatic)
            {
                bot.ActorController.SetAsMobile(waitForNavmeshRebake: false);
                bot.PlayAnimation(ActorAnimations.Default);
            }

            arrivals.Add(NewCoroutine(() => TakePlace(bot, place, JourneySpeed.Run, ClassmateTurnSeconds)));
        }
    }

    /// <summary>Takes classmates out of the area's list. If there are too few, children of the stories join in for this game only.</summary>
    private void ChooseClassmates()
    {
        var students = AreaManager.Instance!.Current!.StudentManager;
        while (Bots.Count < NumClassMates && students.Classmates.Count > 0)
            Bots.Add(Rand.PopRandom(students.Classmates));

        var names = Actors.NamedStudentNames.ToList();
        while (Bots.Count < NumClassMates && names.Count > 0)
        {
            if (!students.CreateStudentNamed(Rand.PopRandom(names), out var guest))
                continue;

            guest.SceneObjectName = "bot";
            _tempBotsToBeDeletedOnceOver.Add(guest);
            Bots.Add(guest);

            // As a dependant it would be frozen by the pause menu, and could not run off after a quit.
            Deleted += _ => guest.Delete();
        }
    }

    /// <summary>Prepares a classmate for the stage, and undoes that when the activity is deleted.</summary>
    private void Borrow(StudentBot bot)
    {
        var agent = bot.ActorController.Agent;
        var radius = agent.Radius;
        var hides = bot.HideOnActivityStart;
        bot.SetActive(true);
        bot.ActorController.PushAnimatorController(PlayerAnimatorController);
        agent.Radius = StageAgentRadius;
        bot.HideOnActivityStart = false;
        FitOntoStage(bot);
        Deleted += _ =>
        {
            if (bot.IsDeleted)
                return;

            agent.Radius = radius;
            bot.HideOnActivityStart = hides;
            bot.ActorController.PopAnimationController();
        };
    }

    /// <summary>Shrinks a child to the scale of the stage, and restores its size when the activity is deleted.</summary>
    private void FitOntoStage(Student kid)
    {
        var usual = kid.LocalScale;
        AnimateFor(Cinecamera.LerpDuration, share => kid.LocalScale = usual * float.Lerp(1, StageScale, share));
        Deleted += _ =>
        {
            if (!kid.IsDeleted)
                kid.LocalScale = usual;
        };
    }
}
