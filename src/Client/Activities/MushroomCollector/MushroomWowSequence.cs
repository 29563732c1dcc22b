/*
 * Plays the closing scene as one coroutine: the collectors are lined up and filmed, each throws a
 * fountain of mushrooms as large as its score, and the classmates then run away. LoadAllContent
 * has to finish first, because the fountains are cloned from the template it stores. LineUp fills
 * two arrays that StartFountains reads later, and one index stands for the same collector in both
 * of them and in the places of BotWowPos. Each step is yielded in turn, so the explosion sounds
 * only after ThrowHarvest has waited for the fountains and destroyed them.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentMushroomAnimController.StudentMushroomAnimControllerAnimations;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector;

/// <summary>The three collectors throw all that they have picked into the air, and the classmates run off.</summary>
public sealed class MushroomWowSequence(MushroomActivity activity) : ActivityWowMoment(activity)
{
    private const float CameraSeconds = 0.5f;
    private const int LinedUpMs = 500;
    private const int RunOffMs = 2000;
    private const float RunOffMetres = 10;

    private readonly List<SceneObject> _fountainObjects = [];
    private ObjectTemplate _wowTemplate = null!;
    private Student[] _students = [];
    private int[] _collectedMushrooms = [];

    private static Player Child => GameWorldRuntime.Player;

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var template = Asset.LoadAsync<ObjectTemplate>(activity.ActivityVariant.WowItemAnimations, activity);
        yield return template;
        _wowTemplate = template.Value;
    }

    protected override IEnumerator RunWowSequenceInternal()
    {
        // Only the child gets the controller here; the classmates are given theirs in
        // MushroomCollectors.StartStudents.
        yield return PushAnimatorController(Child, activity.StudentMushroomAnimController);
        LineUp();
        yield return activity.ActivityCamera!.MoveTo(activity.AreaDetail.WowCamera!, CameraSeconds);
        yield return LinedUpMs;

        foreach (var student in _students)
            student.PlayAnimation(Rand.NextBool(0.5f) ? Moves.MushroomWow : Moves.MushroomWow2, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        yield return ThrowHarvest();
        activity.Play(Sounds.BombMushroom_Explode);
        RunOff();
        yield return RunOffMs;
    }

    /// <summary>Puts the child between the classmates, and notes the points of each in the same order.</summary>
    private void LineUp()
    {
        // Relies on two classmates, which MushroomCollectors ensures by filling up with guests to
        // BotCount.
        var bots = activity.Collectors.Collectors;
        var scores = activity.Hud.Scores;
        _students = [bots[0], Child, bots[1]];
        // The HUD lists the child first, but here the child stands in the middle. Scores of 7 for
        // the child and 4 and 5 for the classmates become 4, 7, 5.
        _collectedMushrooms = [scores[1].MushroomCount, scores[0].MushroomCount, scores[2].MushroomCount];
        for (var i = 0; i < _students.Length; i++)
        {
            _students[i].SetActive(true);
            _students[i].ActorController.Warp(activity.AreaDetail.BotWowPos.Objects![i]);
        }
    }

    /// <summary>Shows a fountain over each collector, with one mushroom for each point. All mushrooms stay until the longest fountain ends.</summary>
    private IEnumerator ThrowHarvest()
    {
        // StartFountains takes the first particle system of each clone by index, so a template
        // without one is logged and skipped here; the explosion and the run still follow.
        if (_wowTemplate.Root.GetBelow<ParticleSystemController>(inactiveToo: true).Count == 0)
        {
            Log.Error("Missing Particle System Controller from Wow Moment.");
            yield break;
        }

        var fountains = StartFountains();
        var longest = fountains.Max(static fountain => fountain.TotalDuration);
        // Giving all fountains the longest duration lets them be destroyed together, once the last
        // particles have had their time too.
        fountains.ForEach(fountain => fountain.SetGenocideDuration(longest));
        yield return longest + fountains[0].RemainingParticleDurationAfterGenocide;
        _fountainObjects.ForEach(static fountainObject => fountainObject.Destroy());
    }

    private List<ParticleSystemController> StartFountains()
    {
        // Supplies the mesh and the material of the particles.
        var mushroom = GenericMushroom.Spawn(activity, Vector3.Zero, canInteract: false);
        var renderer = mushroom.SceneObject.GetBelow<MeshRenderer>()[0];
        var fountains = new List<ParticleSystemController>();
        for (var i = 0; i < _students.Length; i++)
        {
            // The handler below needs a local of this pass: the loop variable is shared by all
            // passes and would be 3, past the end of the array, once the loop is over.
            var student = _students[i];
            var place = activity.AreaDetail.BotWowPos.Objects![i].Position;
            // Changes a local copy of the vector, so the marker itself stays where it is.
            place.Y += MushroomActivitySettings.WoWParticleSystemYOffset;
            var fountainObject = _wowTemplate.Instantiate(place, null);
            AddSceneObject(fountainObject);
            _fountainObjects.Add(fountainObject);
            var fountain = fountainObject.GetBelow<ParticleSystemController>()[0];
            fountain.SetMesh(renderer.SharedMesh!, renderer.SharedMaterial!);
            fountain.SetParticleCount(_collectedMushrooms[i]);
            fountain.ConfigureParticlesystem();
            fountain.EmissionComplete += () => student.PlayAnimation(ActorAnimations.Default);
            fountains.Add(fountain);
        }

        mushroom.Delete();
        return fountains;
    }

    private void RunOff()
    {
        var middle = activity.AreaDetail.BotWowPos.Objects![1].Position;
        foreach (var bot in activity.Collectors.Collectors)
        {
            bot.ActorController.DefaultJourneySpeed = JourneySpeed.Run;
            // Measured from the child's place in the middle, not from the bot's own. If no
            // walkable point is found within the same distance of the goal, the bot is sent to the
            // goal itself.
            var goal = middle + bot.Direction * RunOffMetres;
            bot.WalkTo(Navigation.NearestPoint(goal, RunOffMetres, NavMeshMasks.AllAreas, out var ground) ? ground : goal);
        }
    }
}
