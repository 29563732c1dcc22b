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
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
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
    private const int BetweenWordsMs = 300;

    /// <summary>The time to choose a word alone after having heard all of them for the first time.</summary>
    private const float ThinkingSeconds = 1.5f;

    /// <summary>The time in seconds after a tap on a rocket in which another tap at the same place has no effect. Children often tap twice.</summary>
    private const float DoubleTapSeconds = 0.6f;

    /// <summary>The greatest horizontal distance in metres from the middle of the sentence to a rocket that is placed below it.</summary>
    private const float HiddenSpread = 2;

    /// <summary>The word rockets by slot; null for an empty slot.</summary>
    private readonly Rocket?[] _rockets = new Rocket?[TotalRockets];

    /// <summary>The paint of the rockets launched in this round, by word.</summary>
    /// <remarks>A wrong one returns in the same colours. Otherwise a child who can't read would take it for a new one, and try it again.</remarks>
    private readonly Dictionary<string, Material> _launchedPaints = [];

    private readonly FMODEvent _shakeSound;
    private readonly bool _auralHelp;
    private bool _isLaunching;
    private Coroutine? _sayingWords;
    private Transient? _timeToThink;

    /// <summary>The screen point of the last tap that selected or deselected a rocket.</summary>
    private Vector2 _lastTap;

    /// <summary>The game time of that tap in seconds. A timer would not do, because it stops while the tutor speaks and the activity is suspended.</summary>
    private double _lastTapTime = double.NegativeInfinity;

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

    public bool IsSayingWords => IsNotNullAndNotDeleted(_sayingWords);

    /// <summary>Whether the child has just heard the words for the first time, and needs a moment to choose one.</summary>
    public bool IsTimeToThink => IsNotNullAndNotDeleted(_timeToThink);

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
        if (replace)
            _launchedPaints.Clear();
        var newWords = new Queue<string>(replace ? texts : WithoutStandingWords(texts));
        var returningPaints = newWords.Where(_launchedPaints.ContainsKey).Select(word => _launchedPaints[word]).ToList();
        for (var slot = 0; slot < TotalRockets && newWords.Count > 0; slot++)
        {
            if (_rockets[slot] != null && !replace)
                continue;
            var rocket = _rockets[slot] ??= SetUp(slot, returningPaints);
            var word = newWords.Dequeue();
            rocket.SetText(word);
            if (_launchedPaints.TryGetValue(word, out var paint))
                rocket.Paint = paint;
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
        if (IsSecondOfTwoTaps(screenPoint) || FindRocketAt(screenPoint) is not { } rocket || !TapRocket(rocket))
            return false;
        _lastTap = screenPoint;
        _lastTapTime = Clock.Game;
        return true;
    }

    /// <summary>Selects a rocket, or deselects it if it is lit.</summary>
    /// <returns>Whether the rocket was selected or deselected.</returns>
    public bool TapRocket(Rocket rocket)
    {
        var isForbidden = TutorialTapThisRocketOnly != null && TutorialTapThisRocketOnly != rocket;
        var isAboutToBeLit = rocket is { Selected: true, LightedUp: false };
        if (isForbidden || isAboutToBeLit)
            return false;

        // The tapped rocket may say its own word.
        _sayingWords?.Delete();
        foreach (var standing in StandingRockets)
            standing.FallSilent();
        var wasSelected = SelectedRockets.Remove(rocket);
        if (!wasSelected)
            SelectedRockets.Add(rocket);
        rocket.Selected = !wasSelected;
        OnRocketTapped?.Invoke(rocket);
        return true;
    }

    /// <summary>Shakes the standing rockets one after another, and says their words. A tap on a rocket ends this.</summary>
    /// <param name="isFirstTime">Whether the child then needs time to think, and no hand.</param>
    public Coroutine SayWords(bool isFirstTime) => _sayingWords = NewCoroutine(() => SayEachWord(isFirstTime));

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
            _launchedPaints[rocket.Text] = rocket.Paint;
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

    /// <summary>Finds the rocket that a tap means: the one that the tutor's hand shows there, or the one under the screen point.</summary>
    private static Rocket? FindRocketAt(Vector2 screenPoint)
    {
        if (GameWorldRuntime.Player.Controller.TutorialTarget?.Invoke(screenPoint) is { Physical: Rocket shown })
            return shown;
        // Look at all hits, because an interactive prop may stand in front of a rocket.
        var hits = Scope.RaycastAll(GameCamera.VirtualCameraRender.RayThrough(screenPoint), float.PositiveInfinity, 1 << Physical.InteractLayer);
        return hits.Select(static hit => hit.Physical).OfType<Rocket>().FirstOrDefault();
    }

    /// <summary>Whether a tap only repeats the last one. It could undo that, or hit a rocket that the tutor's hand has hidden.</summary>
    private bool IsSecondOfTwoTaps(Vector2 screenPoint) =>
        Clock.Game - _lastTapTime < DoubleTapSeconds && Vector2.Distance(screenPoint, _lastTap) < PlayerController.HoldPixels;

    private IEnumerator SayEachWord(bool isFirstTime)
    {
        foreach (var rocket in StandingRockets.ToList())
        {
            rocket.Shake();
            yield return rocket.SayWord();
            yield return BetweenWordsMs;
        }

        if (isFirstTime)
            _timeToThink = NewTimerf(ThinkingSeconds);
    }

    private List<string> WithoutStandingWords(List<string> texts)
    {
        var remaining = new List<string>(texts);
        foreach (var rocket in StandingRockets)
            remaining.Remove(rocket.Text);
        return remaining;
    }

    /// <param name="reservedPaints">The paints of rockets that return, which no other rocket may have.</param>
    private Rocket SetUp(int slot, List<Material> reservedPaints)
    {
        var rocket = Activity.CloneMaster<Rocket>();
        rocket.SetPosition(Spots.FireworkRockets.Objects![slot]);
        // A child who can't read tells the rockets apart by their colours.
        rocket.PaintUnlike(StandingRockets.Select(static standing => standing.Paint).Concat(reservedPaints));
        rocket.Deleted += _ => _rockets[slot] = null;
        return rocket;
    }
}
