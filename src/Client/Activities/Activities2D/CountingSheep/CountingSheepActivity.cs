using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Client.Activities.Activities2D.CountingSheep.Sequences;
using Client.Entities.ActivityLauncher;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Pictures = Client.Assets.Activities.Common.Content.Pictures;
using Sounds = Client.FMOD.Banks.CountingSheep.sfx.Activities.CountingSheep;

namespace Client.Activities.Activities2D.CountingSheep;

/// <summary>Animals run into a field, and one of three clouds knows how many there are. Each round brings more that don't count.</summary>
public sealed class CountingSheepActivity(WordListActivityData activityData, ActivitySequence activitySeq)
    : WordGame<CountingSheepScene>(activityData, activitySeq)
{
    private const int CloudCount = 3;
    private const float CloudDistance = 1.5f;

    private static readonly Vector3 FirstCloudPosition = new(-1.5f, 0.8f, 0);
    private static readonly (int Secondary, int Tertiary)[] OthersOfRounds = [(0, 0), (2, 0), (3, 2)];

    private readonly CountingTheme _theme = CountingTheme.GetRandomTheme();
    private readonly NumbersAssetLoader _numbers = new();
    private readonly List<Button> _clouds = [];
    private readonly List<Animal> _animals = [];
    private Dictionary<AnimalType, Future<Sprite>> _pictures = [];
    private CountingSheepUI _ui = null!;
    private Animal _animalMaster = null!;
    private Button _cloudMaster = null!;
    private Future<Button>? _answer;
    private bool _wrongTapMade;
    private int _extraCoins;

    public AnimalSelection Kinds { get; private set; }

    public IReadOnlyList<Button> Clouds => _clouds;

    public IReadOnlyList<Animal> Animals => _animals;

    public bool WaitsForAnswer => IsNotNullAndNotDeleted(_answer);

    protected override void CreatePhysicals()
    {
        _ui = new CountingSheepUI(this, _theme);
        _animalMaster = new Animal(this);
        _cloudMaster = new Button(this, _theme.Button);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var background = Asset.LoadAsync<ObjectTemplate>(_theme.Background, this);
        _pictures = Enum.GetValues<AnimalType>().ToDictionary(static kind => kind, kind => Asset.LoadAsync<Sprite>(EnumUtil.Convert<Pictures>(kind), this));
        yield return _numbers.LoadNumbersAudio(this, CountingClassroomSettings.MaxAnimals);
        yield return NewBarrier([background, .. _pictures.Values]);
        ActivityScene.SetBackground(background.Value);
        _ui.Instantiate();
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        var settings = WrenfoldApp.IsWorld ? new CountingGameworldSettings(Words) : new CountingClassroomSettings();
        while (settings.AllowReplay)
        {
            yield return PlayRun(settings);
            ShowWin();
            yield return 4000;
            yield return _ui.OfferPlayAgain();
        }

        for (var run = 0; run < CountingGameworldSettings.Runs; run++)
            yield return PlayRun(settings);
        ShowWin();
        yield return 4000;
        Completed = true;
        SetResult(_extraCoins + 1, _extraCoins + 2);
    }

    private IEnumerator PlayRun(CountingClassroomSettings settings)
    {
        Kinds = settings.GetAnimals();
        _wrongTapMade = false;
        foreach (var others in OthersOfRounds)
        {
            var numbers = Rand.RandomItem(Enumerable.Range(CountingClassroomSettings.MinAnimals, CountingClassroomSettings.MaxAnimals - 1), CloudCount);
            var count = Rand.RandomItem(numbers);
            ClearField();
            _ui.ShowHeader($"How many {Kinds.MainAnimal.GetAnimalNamePlural()} are there?");
            yield return AddClouds(numbers);
            yield return ShowAnimals([.. Enumerable.Repeat(Kinds.MainAnimal, count), .. Enumerable.Repeat(Kinds.SecondaryAnimal, others.Secondary),
                .. Enumerable.Repeat(Kinds.TiertaryAnimal, others.Tertiary)]);
            while (true)
            {
                yield return _answer = NewFuture<Button>();
                if (_answer.Value.AnimalCount == count)
                    break;
                yield return Fail(_answer.Value);
            }

            yield return Success(_answer.Value);
        }
    }

    private void ClearField()
    {
        foreach (var piece in _clouds.Concat<Physical>(_animals))
            piece.Delete();
        _clouds.Clear();
        _animals.Clear();
    }

    private IEnumerator AddClouds(List<int> numbers)
    {
        foreach (var number in numbers)
        {
            var cloud = _cloudMaster.Copy();
            cloud.SetAnimalCount(number);
            cloud.Position = FirstCloudPosition + Vector3.UnitX * CloudDistance * _clouds.Count;
            cloud.BringToFront();
            cloud.ButtonClicked += Answer;
            _clouds.Add(cloud);
            yield return cloud.PlayEnterAnimation();
        }
    }

    private void Answer(Button cloud)
    {
        if (WaitsForAnswer)
            _answer!.SetValue(cloud);
    }

    /// <summary>From the back to the front. Answers count once all have come, and can be counted.</summary>
    private IEnumerator ShowAnimals(List<AnimalType> kinds)
    {
        Transient? arriving = null;
        foreach (var (kind, spot) in kinds.Zip(Field.Spots(kinds.Count)).OrderByDescending(static pair => pair.Second.Y))
        {
            var animal = _animalMaster.Copy();
            animal.SetAnimal(kind, _pictures[kind].Value, spot);
            animal.SetScale(Field.ScaleAt(spot));
            animal.BringToFront();
            arriving = animal.NewCoroutine(animal.MoveOnScreen);
            _animals.Add(animal);
            yield return 150;
        }

        yield return arriving;
    }

    private IEnumerator Success(Button cloud)
    {
        var count = cloud.AnimalCount;
        var kind = Kinds.MainAnimal;
        foreach (var other in _clouds.Where(other => other != cloud && !other.IsHidden))
            other.NewCoroutine(other.PlayDisappearAnimation);
        _ui.ShowHeader(count == 1 ? $"Right! There is 1 {kind.GetAnimalName()}!" : $"Right! There are {count} {kind.GetAnimalNamePlural()}!");
        FMODEvent.PlayOneShot(this, Sounds.SelectionSuccess);
        ActivityScene.Cheer.Sparkle(cloud.Position);
        _extraCoins += _wrongTapMade ? 0 : 1;
        foreach (var animal in _animals)
        {
            animal.MoveOffScreen();
            yield return 100;
        }

        yield return this.Say(_numbers.GetNumberAudio(count));
        yield return cloud.PlayCorrectAnimation();
    }

    /// <summary>Those that count hop, one after the other, to be counted again.</summary>
    private IEnumerator Fail(Button cloud)
    {
        FMODEvent.PlayOneShot(this, Sounds.SelectionFailure);
        _wrongTapMade = true;
        yield return cloud.PlayIncorrectAnimation();
        Transient? hopping = null;
        foreach (var animal in _animals.Where(animal => animal.AnimalType == Kinds.MainAnimal).OrderBy(static animal => animal.Position.X))
        {
            hopping = animal.NewCoroutine(animal.PlayBounceAnimation);
            yield return 100;
        }

        yield return hopping;
    }

    private void ShowWin()
    {
        ClearField();
        _ui.ShowWin(_pictures[Kinds.MainAnimal].Value);
        ActivityScene.Cheer.ThrowConfetti();
        FMODEvent.PlayOneShot(this, Sounds.Win);
    }
}
