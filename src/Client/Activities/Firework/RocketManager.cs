using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Activities.Firework.Physicals;
using Client.EditorWorldData;
using Client.Learning;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tech.General;
using RocketMoves =
    Client.Animations.Activities.Firework.Physicals.FireworkRocketInternals.Animations.FireworkRocketController.FireworkRocketControllerAnimations;
using Sounds = Client.FMOD.Banks.Firework.sfx.Activities.Firework;
using Spots = Client.Areas.Generated.ObservatoryAreaData.FireworkActivity;

namespace Client.Activities.Firework;

/// <summary>Keeps the word rockets that stand on the ground: turns taps into a choice, and launches it.</summary>
public sealed class RocketManager : ActivityBeat<FireworkActivity>
{
    public const int TotalRockets = 3;

    internal const int OneAfterAnotherMs = 250;

    /// <summary>The word rockets by slot; null for an empty slot.</summary>
    internal readonly Rocket?[] _rockets = new Rocket?[TotalRockets];

    private const int ShakeEveryMs = 10_000;
    private const float HiddenSpread = 2;

    private readonly FMODEvent _shakeSound;
    private readonly bool _auralHelp;
    private bool _isLaunching;

    public RocketManager(FireworkActivity activity, bool auralHelpActivated) : base(activity)
    {
        _auralHelp = auralHelpActivated;
        _ = new Rocket(activity, auralHelpActivated);
        Rocket.PrepareSoundsAndEffects(activity);
        _shakeSound = new FMODEvent(Sounds.Shake, activity, fadeOutOnStop: true);
        NewSchedule(ShakeEveryMs, ShakeRockets);
    }

    /// <summary>Raised after each tap that selects or deselects a rocket.</summary>
    public event Action<Rocket>? OnRocketTapped;

    /// <summary>In the order of choosing, which is the order of the gaps that they fly to.</summary>
    public List<Rocket> SelectedRockets { get; } = [];

    public Rocket? TutorialTapThisRocketOnly { get; set; }

    public bool TutorialTapNoRockets { get; set; }

    public IEnumerable<Rocket> StandingRockets => _rockets.OfType<Rocket>();

    public int LitCount
    {
        get
        {
            var lit = 0;
            foreach (var rocket in SelectedRockets)
                lit += rocket.LightedUp ? 1 : 0;
            return lit;
        }
    }

    /// <summary>Creates a rocket out of sight, as far below the sentence as it can fly.</summary>
    public static Rocket PlaceBelowSentence(Scope activity)
    {
        var rocket = activity.CloneMaster<Rocket>();
        var offset = new Vector3(Rand.NextFloat(-HiddenSpread, HiddenSpread), -rocket.Range, 0);
        rocket.SetPosition(new RuntimeObject { Position = Spots.Sentence.Position + offset, Rotation = Quaternion.Identity, LocalScale = Vector3.One });
        return rocket;
    }

    /// <param name="replace">Whether rockets that still stand get new words too.</param>
    public void SpawnRockets(List<string> texts, bool replace)
    {
        var left = new List<string>(texts);
        foreach (var rocket in replace ? [] : StandingRockets)
            left.Remove(rocket.Text);
        for (var slot = 0; slot < TotalRockets && left.Count > 0; slot++)
        {
            if (_rockets[slot] != null && !replace)
                continue;
            (_rockets[slot] ??= SetUp(slot)).SetText(left[0]);
            left.RemoveAt(0);
        }
    }

    /// <param name="limit">The number of rockets that may be selected.</param>
    public bool DetectTappingOnRockets(int limit) =>
        !TutorialTapNoRockets && SelectedRockets.Count < limit && VelmontInput.GetMouseButtonDown(0) && TapOnPosition(VelmontInput.mousePosition);

    public bool TapOnPosition(Vector2 screenPoint)
    {
        // Look at all hits, because an interactive prop may stand in front of a rocket.
        var hits = Scope.RaycastAll(GameCamera.VirtualCameraRender.RayThrough(screenPoint), float.PositiveInfinity, 1 << Physical.InteractLayer);
        return hits.Select(static hit => hit.Physical).OfType<Rocket>().FirstOrDefault() is { } rocket && TapRocket(rocket);
    }

    public bool TapRocket(Rocket rocket)
    {
        if ((TutorialTapThisRocketOnly ?? rocket) != rocket || rocket is { Selected: true, LightedUp: false })
            return false;
        rocket.Selected = !SelectedRockets.Remove(rocket);
        if (rocket.Selected)
            SelectedRockets.Add(rocket);
        OnRocketTapped?.Invoke(rocket);
        return true;
    }

    public IEnumerator LaunchRockets(FireworksSentenceInstance data, WordBlock3DManager wordBlockManager, Rocket.Exploded onExploded)
    {
        _isLaunching = true;
        var flights = NewBarrier();
        var answers = data.MakeCorrectAnswers();
        Rocket.ClearUsedRocketAnims();
        for (var gap = 0; SelectedRockets is [var rocket, ..]; gap++)
        {
            flights.Add(rocket);
            SelectedRockets.RemoveAt(0);
            rocket.Launch(gap, answers[gap], wordBlockManager.WordBlockAt(data.ClozeIndexes[gap]).RocketTargetPosition, onExploded);
            InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.ScoreActivity, $"{EngineActivityType.Firework}/LaunchedFireworks");
            yield return OneAfterAnotherMs;
        }

        Activity.MoveCamera(Spots.CameraTilted);
        yield return flights;
        if (_auralHelp && data.GetResult() == FireworksSentenceInstance.Result.AllCorrect)
        {
            foreach (var clip in data.AudioClips.OfType<AudioClip>())
                yield return FMODEvent.PlayOneShotWithAudioClip(Activity, clip);
        }

        Activity.MoveCamera(Spots.Camera);
        _isLaunching = false;
    }

    /// <summary>Sends up a rocket that writes a word of the sentence into the sky.</summary>
    public Rocket FireRockets((int Index, string Word) word, WordBlock3DManager wordBlockManager, Rocket.Exploded onExploded)
    {
        var rocket = PlaceBelowSentence(Activity);
        rocket.SetText(word.Word);
        var target = wordBlockManager.WordBlockAt(word.Index).RocketTargetPosition;
        rocket.Launch(word.Index, word.Word, target, onExploded, specificAnim: RocketMoves.FireworkRocketLaunchInitial);
        return rocket;
    }

    public IEnumerator DismissRockets()
    {
        foreach (var rocket in StandingRockets.Where(static rocket => !rocket.Selected))
            rocket.Delete();
        yield break;
    }

    public void HideAllRockets()
    {
        foreach (var rocket in StandingRockets.Where(static rocket => !rocket.IsLaunched))
            rocket.Sink();
    }

    public void ShakeRockets()
    {
        if (!FireworkActivitySettings.RocketShaking || SelectedRockets.Count > 0 || _isLaunching)
            return;
        var anyShakes = false;
        foreach (var rocket in StandingRockets)
            anyShakes |= rocket.Shake();
        if (anyShakes)
            _shakeSound.Play();
    }

    public List<Rocket> MakeCorrectRocketList(List<string> correctAnswers) =>
        [.. correctAnswers.Select(answer => StandingRockets.FirstOrDefault(rocket => rocket.Text == answer)).OfType<Rocket>()];

    private Rocket SetUp(int slot)
    {
        var rocket = Activity.CloneMaster<Rocket>();
        rocket.SetPosition(Spots.FireworkRockets.Objects![slot]);
        rocket.Deleted += _ => _rockets[slot] = null;
        return rocket;
    }
}
