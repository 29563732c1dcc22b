/*
 * Runs a sorting game in rounds of up to two rows, each with a letter and three slots. Loading
 * cleans and tops up the word list of each phonic and keeps the result in _learningData, from
 * which the rounds take their rows. A round builds slots and cards, scatters the cards and then
 * waits on a barrier. Meanwhile the presses drive the game: a press starts a drag, the drop asks
 * the slot under the card to accept it, and an accepted card ends that slot's Incomplete
 * transient. When the last of these has ended, the barrier lets the round finish.
 */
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
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Backgrounds = Client.Assets.Activities.DigitalActivities.SoundSort.BGs;

namespace Client.Activities.DigitalActivities.SoundSort;

/// <summary>A game in which picture cards are dragged into the row of the letter whose sound they contain.</summary>
public sealed class SoundSortActivity(PhonicsWordListActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<SoundSortScene, PhonicsWordListAssetLoader, PhonicsWordListActivityData>(activityData, activity, null)
{
    private const string Title = "Sound Sort";
    private const int NumberOfRoundsMax = 3;
    private const int NumberOfItemsInRow = 3;
    private const int NumberOfRowsMax = 2;
    private const float MaxCardDelaySeconds = 0.3f;
    private const float AfterRoundSeconds = 1;
    private const float CelebrationSeconds = 1;

    private readonly List<PhonemeElement> _cards = [];
    /// <summary>
    /// The playable phonics with their words. The lists are those of the activity data, not copies,
    /// and none is empty.
    /// </summary>
    private readonly Dictionary<CurriculumPhonic, List<CurriculumWord>> _learningData = [];
    private SplashScreen _splashScreen = null!;
    private TopUI _topUI = null!;

    /// <summary>The slots of all rows. The first slot of each row is its letter.</summary>
    private List<PhonemeSlot> _targetSlots = [];

    private PhonemeElement _phonemeElementMaster = null!;
    private PhonemeSlot _phonemeSlotMaster = null!;
    private AnswerSounds _sounds = null!;

    private SceneObject Grid => ActivityScene.SceneLayout.GridCenterRectTransform.SceneObject;

    protected override void CreatePhysicals()
    {
        _splashScreen = new SplashScreen(this);
        _topUI = new TopUI(this);
        _phonemeElementMaster = new PhonemeElement(this);
        _phonemeSlotMaster = new PhonemeSlot(this);
        _sounds = AnswerSounds.OfSortingGame(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return LoadLearningContent();
        yield return base.LoadAllContent();
        yield return DigitalActivitiesUtil.LoadBackground(this, ActivityScene.SceneLayout.SceneBGImage, Rand.RandomEnumVal<Backgrounds>());
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        if (!DigitalActivitiesUtil.CanPlay(this, _learningData.Count > 0, "a phonic with a word"))
            yield break;

        _splashScreen.Open(ActivitySequence);
        _splashScreen.SetOverviewContent(_learningData, Title, AssetLoader);
        yield return _splashScreen;

        // One or two phonics fit into a single round. From three on there are three rounds of two
        // rows, which take 3 × 2 = 6 phonics from the list, so a shorter list has to be extended
        // with repeats.
        var rounds = _learningData.Count > NumberOfRowsMax ? NumberOfRoundsMax : 1;
        var rows = Math.Min(NumberOfRowsMax, _learningData.Count);
        _topUI.Open(Title, rounds);
        var phonics = _learningData.Keys.ToList();
        ListUtility.Duplicate(phonics, rounds * rows);
        // GetRange throws if fewer than a full round of phonics is left. With seven phonics the
        // cursor would reach 6 with one remaining, so the loop also has to stop once the rounds
        // are complete.
        for (var cursor = 0; !_topUI.CompleteAllRounds && cursor < phonics.Count; cursor += rows)
            yield return PlayRound(phonics.GetRange(cursor, rows));

        ActivityScene.Cheer.ThrowConfetti();
        yield return CelebrationSeconds;
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence);
    }

    /// <summary>Adds curriculum words until there are enough for a row. They are added to the activity data, so a restart uses the same words.</summary>
    private static void FillUp(CurriculumPhonic phonic, List<CurriculumWord?> words)
    {
        if (words.Count >= NumberOfItemsInRow)
            return;
        // The list pattern rejects null and empty phonics, so the indexes 0 and ^1 below exist.
        // Words already in the row are skipped to keep it free of duplicates.
        var usable = CollectionManager.CurriculumWordCollection
            .Where(word => word.Phonics is [_, ..] && !words.Contains(word) && CurriculumAssetMap.ContainsId(word.ID)).ToList();
        // A curriculum can mark numbers that are ages by "(Age)". The present one has none.
        var candidates = usable.FindAll(word => word.Phonics![0] == phonic && word.Name?.EndsWith("(Age)", StringComparison.OrdinalIgnoreCase) != true);

        // No word begins with the sound of x, so it may stand at the end.
        if (candidates.Count == 0 && phonic.Name?.StartsWith('x') == true)
            candidates = usable.FindAll(word => word.Phonics![^1] == phonic);
        // Draws just the shortfall: a row with one word asks for two more. With too few candidates
        // the row may stay short, which CreatePhonemeElementGroup allows for.
        words.AddRange(Rand.RandomItem(candidates, NumberOfItemsInRow - words.Count));
    }

    private IEnumerator LoadLearningContent()
    {
        foreach (var (phonic, words) in ActivityData.WordsGroupByEmphasisPhonic)
        {
            // Unplayable words go first, so that FillUp can replace them. A phonic that still has
            // no word is left out, since its row would have no card to place.
            LeaveOutUnplayable(words);
            FillUp(phonic, words);
            if (words.Count > 0)
                _learningData[phonic] = words!;
        }

        // Loading waits until all lists are final, so that the added words get their pictures and
        // sounds too.
        yield return AssetLoader.LoadAssets(_learningData!);
    }

    /// <summary>Removes duplicate words, and words without any of the game's phonics.</summary>
    private void LeaveOutUnplayable(List<CurriculumWord?> words)
    {
        var phonics = ActivityData.WordsGroupByEmphasisPhonic.Keys;
        // The set is made anew for each list, so a word is a duplicate just within its own row and
        // may still appear under another phonic.
        var seen = new HashSet<CurriculumWord>();
        words.RemoveAll(word =>
        {
            if (word == null || !seen.Add(word))
                return true;
            // One match with any phonic of the game is enough; it need not be the phonic under
            // which the word is listed.
            if (word.Phonics?.Any(phonic => phonic != null && phonics.Contains(phonic)) == true)
                return false;
            Log.Error($"Cannot select a phonic for the word {word.Text} from {string.Join(", ", phonics.Select(static phonic => phonic.Name))}");
            return true;
        });
    }

    private IEnumerator PlayRound(List<CurriculumPhonic> phonics)
    {
        var round = NewBarrier();
        // The pieces of the last round stay in view until here, through the pause after it. In the
        // first round both lists are empty.
        foreach (var piece in _cards.Concat<Physical>(_targetSlots))
            piece.Delete();
        _cards.Clear();
        var slots = new List<PhonemeSlot>();
        foreach (var phonic in phonics)
            CreatePhonemeElementGroup(phonic, slots, round);
        // These extra cards belong to no row's list and add nothing to the barrier, so the round
        // can end while they still lie around.
        foreach (var word in LearningDataUtility.FindDistractions(_learningData, phonics, NumberOfItemsInRow))
            CreatePhonemeElement(word);
        // SpreadAround computes the places of the cards from _targetSlots, so the new slots must
        // be stored before it runs.
        _targetSlots = slots;
        yield return SpreadAround();
        yield return round;

        _topUI.RoundCount++;
        // Cards left over could otherwise still be dragged, and the letters could still sound,
        // during the celebration.
        _cards.ForEach(static card => card.Draggable = false);
        _targetSlots.ForEach(static slot => slot.Audible = false);
        DigitalActivitiesUtil.PlayCelebrateSound(this);
        yield return AfterRoundSeconds;
    }

    /// <summary>Creates a row: its cards, its letter, and the slots for the cards.</summary>
    private void CreatePhonemeElementGroup(CurriculumPhonic phonic, List<PhonemeSlot> slots, Barrier round)
    {
        var words = _learningData[phonic];
        var cards = words.ConvertAll(CreatePhonemeElement);
        var letterColour = Rand.RandomItem(DigitalActivitiesUtil.MakeColourPallete());
        CreateSlot(slots).SetPhonemeLetter(phonic.Grapheme!.Symbol!, AssetLoader.Get<PhonemeAssets>(phonic.Phoneme!)?.AudioClip, letterColour);
        for (var i = 0; i < NumberOfItemsInRow; i++)
        {
            var slot = CreateSlot(slots);
            // The slots of a row share one list, so a card fits any of them. With two words, the
            // third slot gets null and stays out of the barrier, because its transient would never
            // end. With five words there are five cards, and whichever three are placed complete
            // the row.
            slot.SetAcceptablePhonemeElementList(i < words.Count ? cards : null);
            if (i < words.Count)
                round.Add(slot.Incomplete!);
        }
    }

    private PhonemeSlot CreateSlot(List<PhonemeSlot> slots)
    {
        var slot = _phonemeSlotMaster.Clone();
        slot.SetParent(Grid);
        slots.Add(slot);
        return slot;
    }

    private PhonemeElement CreatePhonemeElement(CurriculumWord word)
    {
        var assets = AssetLoader.Get<WordAssets>(word)!;
        var card = _phonemeElementMaster.Clone();
        card.Draggable = true;
        card.Sprite = assets.Picture();
        card.WordAudio = assets.AudioClip;
        card.SceneObjectName += "_" + word.Text;
        card.OnDraggableSelected += () => Drag(card);
        card.BringToFront();
        _cards.Add(card);
        return card;
    }

    private IEnumerator SpreadAround()
    {
        // The grid positions the new slots at the end of the frame.
        _cards.ForEach(static card => card.SetActive(false));
        yield return null;
        // Reads the slot positions, which are right only after the frame's wait above.
        var places = MakeSpreadPositions();
        foreach (var card in _cards)
        {
            // The chosen place is taken out of the list, so no two cards share one. The list must
            // therefore hold at least as many places as there are cards.
            var place = Rand.PopRandom(places);
            card.SetActive(true);
            card.Position = place;
            card.SetOriginalPosition(place);
            card.Tilt();
            Flourish.Arrive(card.SceneObject, Rand.NextFloat(MaxCardDelaySeconds));
        }
    }

    /// <summary>Returns a position at each end of each row, and the remaining ones in a line below the rows.</summary>
    private List<Vector3> MakeSpreadPositions()
    {
        var places = _targetSlots.Chunk(NumberOfItemsInRow + 1)
            .SelectMany(static row => new[] { row[0].Position - Vector3.UnitX, row[^1].Position + Vector3.UnitX }).ToList();
        // Taken before the loop adds places, while the last two entries are still the ends of the
        // lowest row.
        var left = places[^2] - Vector3.UnitY;
        var right = places[^1] - Vector3.UnitY;
        var below = _cards.Count - places.Count;
        // Two rows give four places at their ends, so nine cards leave five for the line, at 0,
        // 0.25, 0.5, 0.75 and 1 of its length. A single card goes to the middle, which avoids
        // dividing by zero. With fewer cards than ends, the count is negative and nothing is
        // added.
        for (var i = 0; i < below; i++)
            places.Add(Vector3.Lerp(left, right, below == 1 ? 0.5f : i / (below - 1f)));
        return places;
    }

    private void Drag(PhonemeElement card)
    {
        card.BringToFront();
        card.SetRotation(0);
        // The slot is looked up inside the callback, so it is the one under the card at the drop
        // and not at the press.
        card.Carry(() => SnapToFixedPosition(card, card.PlaceUnder(_targetSlots)));
    }

    private void SnapToFixedPosition(PhonemeElement card, PhonemeSlot? slot)
    {
        // Determine does more than test: on success it takes a card off the row's list and ends
        // the slot's transient, which may complete the round.
        if (slot?.Determine(card) == true)
        {
            _sounds.PlayRight();
            card.Draggable = false;
            card.GlideTo(slot.Position);
            card.Rotation = slot.Rotation;
            ActivityScene.Cheer.Sparkle(slot.Position);
            return;
        }

        // A drop outside the slots is no answer, so the card goes back without the sound.
        if (slot != null)
            _sounds.PlayWrong();
        card.GlideTo(card.OriginalPosition);
        card.Tilt();
    }
}
