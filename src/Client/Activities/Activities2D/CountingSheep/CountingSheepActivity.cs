/*
 * Runs the counting game as a chain of coroutines: content is loaded, then runs of three rounds
 * follow until the settings or the teacher end them. A round clears the field, adds clouds and
 * animals, enables taps and waits on a future. Taps arrive as callbacks: the right cloud starts
 * the celebration and completes the future, while a wrong one makes the animals hop and leaves the
 * round open. The callbacks and the coroutines share the fields for the clouds, the animals, the
 * counted kind and the current round's number.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Client.Activities.Activities2D.CountingSheep.Sequences;
using Client.Activities.CountingSheep;
using Client.Entities.ActivityLauncher;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Sounds = Client.FMOD.Banks.CountingSheep.sfx.Activities.CountingSheep;

namespace Client.Activities.Activities2D.CountingSheep;

/// <summary>The counting game. Animals run into a field, and the child taps the cloud with the number of one kind. Later, other kinds distract.</summary>
public sealed partial class CountingSheepActivity : WordGame<CountingSheepScene>
{
    private const int Rounds = 3;
    private const int WrongClouds = 2;
    private const float CloudDistance = 1.5f;

    private const float BetweenExitsSeconds = 0.1f;
    private const float BetweenHopsSeconds = 0.1f;
    private const float WinSeconds = 10;

    private static readonly Vector3 FirstCloudPosition = new(-1.5f, 0.8f, 0);

    private readonly CountingSheepAssetLoader _assetLoader = new();
    private readonly CountingClassroomSettings _settings;
    /// <summary>
    /// The clouds by their number, so a number can stand on one cloud only; adding it twice would
    /// throw.
    /// </summary>
    private readonly Dictionary<int, Button> _clouds = [];
    private readonly List<Animal> _animals = [];
    private CountingTheme _theme;
    private CountingSheepUI _ui = null!;
    private Animal _animalMaster = null!;
    private Future<bool> _roundAnswered = null!;
    /// <summary>
    /// Made anew at the start of each run and deleted by the button, which ends the wait at the end
    /// of the win screen.
    /// </summary>
    private Transient? _playAgain;
    private Transient? _successRoutine;
    private AnimalType _mainAnimal;
    private int _mainAnimalCount;

    /// <summary>Whether a wrong cloud has been tapped in this run. If so, its remaining rounds give no coins.</summary>
    private bool _wrongTapMade;

    /// <summary>
    /// Grows by one for each round solved before any wrong tap of its run, and adds up over the
    /// runs.
    /// </summary>
    private int _extraCoins;

    /// <param name="activityData">The words of the game. In the world, the animals to count are chosen from them.</param>
    /// <param name="activitySeq">The sequence that runs the game.</param>
    /// <param name="learningResultRegister">Not used: the game reports no results for single words.</param>
    public CountingSheepActivity(WordListActivityData activityData, ActivitySequence activitySeq, ILearningElementTracker? learningResultRegister)
        : base(activityData, activitySeq) =>
        _settings = WrenfoldApp.IsWorld ? new CountingGameworldSettings(activityData) : new CountingClassroomSettings(activityData);

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _ui = new CountingSheepUI(this);
        _animalMaster = new Animal(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return _assetLoader.GetAnimalIcons(this);
        yield return _assetLoader.LoadNumbersAudio(this);
        // The theme is a future, so its value is read only after the wait. The UI is instantiated
        // before it gets the theme.
        var theme = _assetLoader.GetRandomTheme(this);
        yield return theme;
        _theme = theme.Value;
        _ui.Instantiate();
        ActivityScene.SetTheme(_theme);
        _ui.SetTheme(_theme);
        _ui.EnableHeader(false);
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        // The field is read at the click and not now, because each run replaces the transient.
        _ui.PlayAgainClicked += () => _playAgain?.Delete();
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return _settings.RewardPlayer ? PlayForCoins() : PlayUntilClosed();
    }

    /// <summary>The course of the game in the classroom, which only the teacher ends.</summary>
    private IEnumerator PlayUntilClosed()
    {
        while (true)
        {
            yield return PlayRun();
            // Called once for a whole run of three rounds, not for each round.
            _settings.MarkRoundComplete();
            yield return ShowWin();
        }
    }

    /// <summary>The course of the game for a child that plays alone.</summary>
    private IEnumerator PlayForCoins()
    {
        while (!_settings.IsFinished())
        {
            yield return PlayRun();
            _settings.MarkRoundComplete();
        }

        yield return ShowWin();
        Completed = true;
        // One coin is given for finishing. A single run without a wrong tap gives 3 + 1 = 4 coins.
        SetResultWithoutMysteryBox(_extraCoins + 1);
    }

    private IEnumerator PlayRun()
    {
        _ui.ShowPlayAgain(false);
        _playAgain = NewTransient("Play again");
        var kinds = _settings.GetAnimals();
        // The settings must supply a main animal, as a null here throws.
        _mainAnimal = kinds.MainAnimal!.Value;
        _wrongTapMade = false;
        for (var round = 0; round < Rounds; round++)
        {
            _ui.SetUIStateAndTitle($"How many {_mainAnimal.GetAnimalNamePlural()} are there?", isFinished: false);
            _mainAnimalCount = Rand.NextInt(_settings.MinAnimals, _settings.MaxAnimals);
            // The future has to be new in each round and exist before taps are enabled, since the
            // tap on the right cloud completes it.
            _roundAnswered = NewFuture<bool>();
            ClearField();
            yield return AddClouds();
            AddAnimals(kinds, round);
            // This ends when the last animal has set off, not when it has arrived, so the clouds
            // can be tapped while animals are still running in.
            yield return ShowAnimals();
            EnableClouds(true);
            yield return _roundAnswered;
            EnableClouds(false);
            // Waits for the celebration, because the next round or the win screen deletes the
            // animals and clouds that it uses.
            yield return _successRoutine;
        }
    }

    private void ClearField()
    {
        foreach (var piece in _clouds.Values.Concat<Physical>(_animals))
            piece.Delete();
        _clouds.Clear();
        _animals.Clear();
    }

    private IEnumerator AddClouds()
    {
        // The right number goes first, so that it is among the keys that the wrong numbers must
        // avoid.
        AddCloud(_mainAnimalCount, Success);
        // With MaxAnimals at 10, the candidates are 1 to 9 without the numbers already used.
        // MaxAnimals must be at least 4 to leave a choice for the second wrong cloud when the
        // right number is in that range.
        for (var i = 0; i < WrongClouds; i++)
            AddCloud(Rand.RandomItem(Enumerable.Range(1, _settings.MaxAnimals - 1).Except(_clouds.Keys)), Fail);

        var place = FirstCloudPosition;
        // Shuffled because the right cloud was added first. The three clouds then stand at x =
        // -1.5, 0 and 1.5 and enter one after the other.
        foreach (var cloud in Rand.ToRandomizedOrder(_clouds.Values.ToList()))
        {
            cloud.SetActive(true);
            cloud.Position = place;
            cloud.BringToFront();
            place.X += CloudDistance;
            yield return cloud.PlayEnterAnimation();
        }
    }

    private void AddCloud(int number, Action<Button> clicked)
    {
        var cloud = new Button(_theme.Button.Instantiate(), this);
        cloud.SetParentAndReset(GetParentSceneObject());
        cloud.SetAnimalCount(number);
        // Hidden until its turn to enter, when it also gets its position.
        cloud.SetActive(false);
        cloud.ButtonClicked += clicked;
        _clouds.Add(number, cloud);
    }

    private void EnableClouds(bool enable)
    {
        foreach (var cloud in _clouds.Values)
            cloud.SetEnableButton(enable);
    }

    private void Success(Button cloud)
    {
        // Clouds that were tapped wrongly are already hidden and need no second exit.
        foreach (var other in _clouds.Values.Where(other => other != cloud && !other.IsHidden))
            NewCoroutine(other.PlayDisappearAnimation);
        var isOne = _mainAnimalCount == 1;
        var animals = isOne ? _mainAnimal.GetAnimalName() : _mainAnimal.GetAnimalNamePlural();
        _ui.SetUIStateAndTitle($"Right! There {(isOne ? "is" : "are")} {_mainAnimalCount} {animals}!", isFinished: false);
        FMODEvent.PlayOneShot(this, Sounds.SelectionSuccess);
        ActivityScene.Cheer.Sparkle(cloud.Position);
        // After a wrong tap in the second round, the run keeps the coin of the first round but
        // earns none in the second or third.
        if (!_wrongTapMade)
            _extraCoins++;
        // Must be set before the future completes, as the waiting run then reads this field to
        // wait for the celebration.
        _successRoutine = NewCoroutine(() => Celebrate(cloud));
        _roundAnswered.SetValue(true);
    }

    private IEnumerator Celebrate(Button cloud)
    {
        foreach (var animal in _animals)
        {
            // Only starts the exit, so the animals leave in an overlapping line, 0.1 seconds
            // apart.
            animal.MoveOffScreen();
            yield return BetweenExitsSeconds;
        }

        yield return this.Say(_assetLoader.GetNumberAudio(cloud.AnimalCount));
        yield return cloud.PlayCorrectAnimation();
    }

    private void Fail(Button cloud)
    {
        FMODEvent.PlayOneShot(this, Sounds.SelectionFailure);
        _wrongTapMade = true;
        NewCoroutine(() => CountAgain(cloud));
    }

    /// <summary>A routine in which the animals of the counted kind hop one after the other, so that the child can count them again.</summary>
    private IEnumerator CountAgain(Button cloud)
    {
        // Taps stay off during the recount, so that no second answer comes in before the hops are
        // over.
        EnableClouds(false);
        yield return cloud.PlayIncorrectAnimation();
        var hops = new List<Transient>();
        foreach (var animal in _animals.Where(animal => animal.AnimalType == _mainAnimal))
        {
            hops.Add(animal.NewCoroutine(animal.PlayBounceAnimation));
            yield return BetweenHopsSeconds;
        }

        // The hops overlap, so the barrier waits for all of them and not just the one started
        // last.
        yield return NewBarrier([.. hops]);
        EnableClouds(true);
    }

    private IEnumerator ShowWin()
    {
        ClearField();
        _ui.SetAnimalImageInWoWMoment(_assetLoader.GetSprite((int)_mainAnimal));
        _ui.SetUIStateAndTitle("", isFinished: true);
        FMODEvent.PlayOneShot(this, Sounds.Win);
        ActivityScene.Cheer.ThrowConfetti();
        yield return WinSeconds;
        // Without replay the routine ends here, and the caller decides what follows.
        if (!_settings.AllowReplay)
            yield break;
        _ui.ShowPlayAgain(true);
        yield return _playAgain;
        yield return _ui.FadePlayAgainButton();
    }
}
