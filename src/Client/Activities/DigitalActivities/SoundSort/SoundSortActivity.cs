using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Backgrounds = Client.Assets.Activities.DigitalActivities.SoundSort.BGs;

namespace Client.Activities.DigitalActivities.SoundSort;

/// <summary>Pictures lie around one or two letters. Each is dragged into the row of its sound.</summary>
public sealed class SoundSortActivity(PhonicsWordListActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<SoundSortScene, PhonicsWordListAssetLoader, PhonicsWordListActivityData>(activityData, activity, null)
{
    private const string Title = "Sound Sort";
    private const int NumberOfRoundsMax = 3;
    private const int NumberOfItemsInRow = 3;
    private const int NumberOfRowsMax = 2;

    private readonly List<PhonemeSlot> _targetSlots = [];
    private readonly List<PhonemeElement> _cards = [];
    private Dictionary<CurriculumPhonic, List<CurriculumWord>> _learningData = [];
    private SplashScreen _splashScreen = null!;
    private TopUI _topUI = null!;
    private PhonemeElement _phonemeElementMaster = null!;
    private PhonemeSlot _phonemeSlotMaster = null!;
    private AnswerSounds _sounds = null!;

    /// <summary>Row by row, each beginning with its letter.</summary>
    public IReadOnlyList<PhonemeSlot> Slots => _targetSlots;

    public IReadOnlyList<PhonemeElement> Cards => _cards;

    private SceneObject Grid => ActivityScene.SceneLayout.GridCenterRectTransform.SceneObject;

    protected override void CreatePhysicals()
    {
        _splashScreen = new SplashScreen(this);
        _topUI = new TopUI(this);
        _phonemeElementMaster = new PhonemeElement(this);
        _phonemeSlotMaster = new PhonemeSlot(this);
        _sounds = AnswerSounds.OfSorting(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        _learningData = ActivityData.WordsGroupByEmphasisPhonic.ToDictionary(static group => group.Key, static group => FilledUp(group.Key, group.Value));
        yield return AssetLoader.LoadAssets(_learningData!);
        yield return base.LoadAllContent();
        yield return DigitalActivitiesUtil.LoadBackground(this, ActivityScene.SceneLayout.SceneBGImage, Backgrounds.BgWood);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        var phonics = _learningData.Keys.ToList();
        _splashScreen.Open(ActivitySequence, Title);
        if (Rand.ToRandomizedOrder(phonics) is [var shown, ..] mixed)
            _splashScreen.SetOverviewContent(shown.Grapheme!.Symbol!, mixed.Select(phonic => AssetsOf(Rand.RandomItem(_learningData[phonic])).Picture()));
        yield return _splashScreen;

        var rows = Math.Min(NumberOfRowsMax, phonics.Count);
        _topUI.Open(Title, phonics.Count > NumberOfRowsMax ? NumberOfRoundsMax : Math.Min(1, phonics.Count));
        while (!_topUI.CompleteAllRounds)
            yield return PlayRound([.. Enumerable.Range(_topUI.RoundCount * rows, rows).Select(place => phonics[place % phonics.Count])]);
        ActivityScene.Cheer.ThrowConfetti();
        yield return 1000;
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence);
    }

    /// <summary>The words of a sound, and others from the curriculum until they fill a row. No word begins with the sound of x.</summary>
    private static List<CurriculumWord> FilledUp(CurriculumPhonic phonic, List<CurriculumWord?> given)
    {
        var words = given.OfType<CurriculumWord>().Distinct().ToList();
        var usable = CollectionManager.CurriculumWordCollection
            .Where(word => word.Phonics is [_, ..] && !words.Contains(word) && CurriculumAssetMap.ContainsId(word.ID)).ToList();
        var candidates = usable.FindAll(word => word.Phonics![0] == phonic && word.Name?.EndsWith("(Age)", StringComparison.OrdinalIgnoreCase) != true);
        if (candidates.Count == 0 && phonic.Name?.StartsWith('x') == true)
            candidates = usable.FindAll(word => word.Phonics![^1] == phonic);
        while (words.Count < NumberOfItemsInRow && candidates.Count > 0)
            words.Add(Rand.PopRandom(candidates));
        return words;
    }

    private WordAssets AssetsOf(CurriculumWord word) => AssetLoader.Get<WordAssets>(word)!;

    private IEnumerator PlayRound(List<CurriculumPhonic> phonics)
    {
        foreach (var piece in _cards.Concat<Physical>(_targetSlots))
            piece.Delete();
        _cards.Clear();
        _targetSlots.Clear();
        phonics.ForEach(CreateRow);
        LearningDataUtility.FindDistractions(_learningData, phonics, NumberOfItemsInRow).ForEach(CreatePhonemeElement);
        Grid.Arrange();
        SpreadAround();
        while (_targetSlots.Exists(static slot => slot.Incomplete))
            yield return null;

        _topUI.RoundCount++;
        _cards.ForEach(static card => card.Draggable = false);
        DigitalActivitiesUtil.PlayCelebrateSound(this);
        yield return 1000;
    }

    private void CreateRow(CurriculumPhonic phonic)
    {
        // More cards than a row holds would be right, and yet find no place.
        // Words that begin with the sound come first: with "cat" in the row of a, "bag" could not be called wrong there.
        var words = Rand.ToRandomizedOrder(_learningData[phonic]).OrderBy(word => word.Phonics?.FirstOrDefault() != phonic).Take(NumberOfItemsInRow).ToList();
        words.ForEach(CreatePhonemeElement);
        CreateSlot().SetPhonemeLetter(phonic.Grapheme!.Symbol!, AssetLoader.Get<PhonemeAssets>(phonic.Phoneme!)?.AudioClip, DigitalActivitiesUtil.RandomInk());
        for (var i = 0; i < NumberOfItemsInRow; i++)
        {
            var slot = CreateSlot();
            if (i < words.Count)
                slot.SetAcceptableWords(words);
        }
    }

    private PhonemeSlot CreateSlot()
    {
        var slot = _phonemeSlotMaster.Copy();
        slot.SetParentAndReset(Grid);
        Flourish.Arrive(slot.SceneObject, 0.04f * _targetSlots.Count);
        _targetSlots.Add(slot);
        return slot;
    }

    private void CreatePhonemeElement(CurriculumWord word)
    {
        var card = _phonemeElementMaster.Copy();
        card.Word = word;
        card.Draggable = true;
        card.SetWord(AssetsOf(word));
        card.OnDraggableSelected += () =>
        {
            card.BringToFront();
            card.SetRotation(0);
            card.Carry(() => Drop(card));
        };
        _cards.Add(card);
    }

    /// <summary>One card at each end of each row, and the others in a line below.</summary>
    private void SpreadAround()
    {
        var places = _targetSlots.Chunk(NumberOfItemsInRow + 1)
            .SelectMany(static row => new[] { row[0].Position - Vector3.UnitX, row[^1].Position + Vector3.UnitX }).ToList();
        var left = places[^2] - Vector3.UnitY;
        var right = places[^1] - Vector3.UnitY;
        var below = _cards.Count - places.Count;
        for (var i = 0; i < below; i++)
            places.Add(Vector3.Lerp(left, right, below == 1 ? 0.5f : i / (below - 1f)));
        foreach (var card in _cards)
        {
            card.SetOriginalPosition(card.Position = Rand.PopRandom(places));
            card.Tilt();
            card.BringToFront();
            Flourish.Arrive(card.SceneObject, Rand.NextFloat(0.3f, 0.6f));
        }
    }

    private void Drop(PhonemeElement card)
    {
        var slot = card.PlaceUnder(_targetSlots);
        if (slot?.Determine(card) == true)
        {
            _sounds.PlayRight();
            card.Land(slot.Position, ActivityScene.Cheer);
            return;
        }

        if (slot != null)
            _sounds.PlayWrong();
        card.Tilt();
        card.GoBack();
    }
}
