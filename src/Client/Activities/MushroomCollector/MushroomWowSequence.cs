using System.Collections;
using System.Linq;
using Client.Enums;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Easing;
using Tech.Flow;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentMushroomAnimController.StudentMushroomAnimControllerAnimations;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector;

/// <summary>The three collectors throw all that they have picked into the air, and the classmates run home.</summary>
public sealed class MushroomWowSequence(MushroomActivity activity) : ActivityWowMoment(activity)
{
    private const float CameraSeconds = 0.5f;
    private const int LinedUpMs = 500;
    private const int RunOffMs = 2000;
    private const float RunOffDistance = 10;

    private ObjectTemplate _fountain = null!;
    private bool _playerHasGameMoves;

    private static Player Child => GameWorldRuntime.Player;

    public override IEnumerator Cleanup()
    {
        if (_playerHasGameMoves)
            yield return TakeOffGameMoves();
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var fountain = Asset.LoadAsync<ObjectTemplate>(activity.ActivityVariant.WowItemAnimations, this);
        yield return fountain;
        _fountain = fountain.Value;
    }

    protected override IEnumerator RunWowSequenceInternal()
    {
        var bots = activity.Collectors.Collectors;
        var places = activity.AreaDetail.BotWowPos.Objects!;
        Student[] students = [bots[0], Child, bots[1]];
        for (var i = 0; i < students.Length; i++)
            students[i].ActorController.Warp(places[i]);
        yield return NewBarrier(
            PutOnGameMoves(),
            activity.ActivityCamera!.SetCamera(
                activity.AreaDetail.WowCamera!, LerpMode.Smooth, CameraSeconds, null, Easings.Functions.Linear, Easings.Functions.Linear));
        yield return LinedUpMs;

        yield return ThrowHarvest(students);
        activity.Play(Sounds.BombMushroom_Explode);
        foreach (var bot in bots)
        {
            bot.ActorController.DefaultJourneySpeed = JourneySpeed.Run;
            bot.WalkTo(MushroomCollectorBot.GetRandomPosition(Child.Position + bot.Direction * RunOffDistance, 0));
        }

        yield return RunOffMs;
    }

    private Transient PutOnGameMoves()
    {
        _playerHasGameMoves = true;
        // Quitting ends the celebration without tidying up.
        Deleted += _ =>
        {
            if (_playerHasGameMoves && !Child.IsDeleted)
                TakeOffGameMoves();
        };
        return Child.Controller.PushAnimatorController(activity.StudentMushroomAnimController);
    }

    private Transient TakeOffGameMoves()
    {
        _playerHasGameMoves = false;
        return Child.Controller.PopAnimationController();
    }

    /// <summary>One thing flies for each point, and all hang in the air until the last is up.</summary>
    private IEnumerator ThrowHarvest(Student[] students)
    {
        var fountains = students.Select(StartFountain).ToList();
        var longest = fountains.Max(static fountain => fountain.TotalDuration);
        fountains.ForEach(fountain => fountain.SetGenocideDuration(longest));
        yield return longest + fountains[0].RemainingParticleDurationAfterGenocide;
        fountains.ForEach(static fountain => fountain.SceneObject.Destroy());
    }

    private ParticleSystemController StartFountain(Student student)
    {
        student.PlayAnimation(Rand.NextBool(0.5f) ? Moves.MushroomWow : Moves.MushroomWow2, crossfadeDuration: 0.2f);
        var thing = _fountain.Instantiate(student.Position, null);
        AddSceneObject(thing);
        var fountain = thing.Get<ParticleSystemController>()!;
        fountain.SetParticleCount(activity.Hud.ScoreOf(student).MushroomCount);
        fountain.ConfigureParticlesystem();
        fountain.EmissionComplete += () => student.PlayAnimation(ActorAnimations.Default);
        return fountain;
    }
}
