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

/// <summary>Manages the word rockets that stand on the ground: the child selects them by tapping, and then they are launched.</summary>
public sealed class RocketManager : ActivityBeat<FireworkActivity>
{
    public const int TotalRockets = 3;

    /// <summary>The time between two rockets that are lit or launched one after the other.</summary>
    internal const int OneAfterAnotherMs = 250;

    private const int ShakeEveryMs = 10_000;

    /// <summary>The greatest horizontal distance in metres from the middle of the sentence to a rocket that is placed below it.</summary>
    private const float HiddenSpread = 2;

    /// <summary>The word rockets by slot; null for an empty slot.</summary>
    private readonly Rocket?[] _rockets = new Rocket?[TotalRockets];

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

    /// <summary>The selected rockets in the order of selection, which is also that of the gaps to which they fly.</summary>
    public List<Rocket> SelectedRockets { get; } = [];

    /// <summary>The only rocket that can be tapped; null outside tutorials.</summary>
    public Rocket? TutorialTapThisRocketOnly { get; set; }

    public bool TutorialTapNoRockets { get; set; }

    public IEnumerable<Rocket> StandingRockets => _rockets.OfType<Rocket>();

    public int LitCount
    {
        get
        {
            var count = 0;
            foreach (var rocket in SelectedRockets)
            {
                if (rocket.LightedUp)
                    count++;
            }

            return count;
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

    /// <summary>Puts each word on a rocket: on one that stands already, or on a new one in an empty slot.</summary>
    /// <param name="replace">Whether rockets that still stand get new words too; otherwise they keep theirs.</param>
    public void SpawnRockets(List<string> texts, bool replace)
    {
        var newWords = new Queue<string>(replace ? texts : WithoutStandingWords(texts));
        for (var slot = 0; slot < TotalRockets && newWords.Count > 0; slot++)
        {
            if (_rockets[slot] != null && !replace)
                continue;
            var rocket = _rockets[slot] ??= SetUp(slot);
            rocket.SetText(newWords.Dequeue());
        }
    }

    /// <summary>Taps the rocket under the pointer if the pointer went down in this frame.</summary>
    /// <param name="limit">The number of rockets that may be selected.</param>
    /// <returns>Whether a rocket was selected or deselected.</returns>
    public bool DetectTappingOnRockets(int limit)
    {
        if (TutorialTapNoRockets || SelectedRockets.Count >= limit || !VelmontInput.GetMouseButtonDown(0))
            return false;
        return TapOnPosition(VelmontInput.mousePosition);
    }

    /// <inheritdoc cref="TapRocket"/>
    public bool TapOnPosition(Vector2 screenPoint)
    {
        var hit = Scope.Raycast(GameCamera.VirtualCameraRender.RayThrough(screenPoint), float.PositiveInfinity, 1 << Physical.InteractLayer);
        return hit.Physical is Rocket rocket && TapRocket(rocket);
    }

    /// <summary>Selects a rocket, or deselects it if it is lit.</summary>
    /// <returns>Whether the rocket was selected or deselected.</returns>
    public bool TapRocket(Rocket rocket)
    {
        var isForbidden = TutorialTapThisRocketOnly != null && TutorialTapThisRocketOnly != rocket;
        var isAboutToBeLit = rocket is { Selected: true, LightedUp: false };
        if (isForbidden || isAboutToBeLit)
            return false;

        var wasSelected = SelectedRockets.Remove(rocket);
        if (!wasSelected)
            SelectedRockets.Add(rocket);
        rocket.Selected = !wasSelected;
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

        Activity.ActivityCamera!.MoveTo(Spots.CameraTilted);
        yield return flights;
        if (_auralHelp && data.GetResult() == FireworksSentenceInstance.Result.AllCorrect)
            yield return ClientExtensions.PlayClips(data.AudioClips.OfType<AudioClip>(), Activity);

        Activity.ActivityCamera!.MoveTo(Spots.Camera);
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

    /// <summary>Removes the rockets that were not selected. The others delete themselves after their flight.</summary>
    public IEnumerator DismissRockets()
    {
        foreach (var rocket in StandingRockets.Where(static rocket => !rocket.Selected))
            rocket.Delete();
        yield break;
    }

    /// <summary>Lets all rockets that have not been launched sink into the ground.</summary>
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

    private List<string> WithoutStandingWords(List<string> texts)
    {
        var remaining = new List<string>(texts);
        foreach (var rocket in StandingRockets)
            remaining.Remove(rocket.Text);
        return remaining;
    }

    private Rocket SetUp(int slot)
    {
        var rocket = Activity.CloneMaster<Rocket>();
        rocket.SetPosition(Spots.FireworkRockets.Objects![slot]);
        rocket.Deleted += _ => _rockets[slot] = null;
        return rocket;
    }
}
