/*
 * Runs three rounds in which five tiles of a train show a pattern and the child drags a picture
 * onto the empty sixth. PlayRound fills the tiles, offers the answers and then waits on a
 * transient, the answer blocker, which Drop deletes when the right picture lands. The train's
 * tiles are made once and stay for all rounds, while the pictures are collected in _pieces and
 * deleted after each round. The content must be loaded before the run, because the tiles need the
 * sprites and the pictures need the assets of their words.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.DigitalActivities.Patterns.Patterns;
using Client.Learning;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using SortingSounds = Client.FMOD.Banks.SortIt.sfx.Activities.SortIt;
using Templates = Client.Assets.Activities.DigitalActivities.Patterns.Physicals;
using Wagons = Client.Assets.Activities.DigitalActivities.Patterns.UI;

namespace Client.Activities.DigitalActivities.Patterns;

/// <summary>A game in which five pictures on a train form a pattern. The class adds the sixth.</summary>
public sealed class PatternsActivity(WordListActivityData activityData, ActivitySequence activity) : WordGame<PatternsScene>(activityData, activity)
{
    private const int PatternLength = 6;
    private const int AnswersLength = 4;
    private const int LeastWords = 2;
    private const int Rounds = 3;
    private const float TileSide = 1.8f;

    /// <summary>The scale of the pictures on the wagons, which leaves a margin around them.</summary>
    private const float PictureScale = 0.75f;

    /// <summary>The scale to which a wrong answer shrinks before it disappears.</summary>
    private const float WithdrawnScale = 0.01f;

    private const float AfterRoundSeconds = 1;
    private const float MaxAnswerDelaySeconds = 0.2f;
    private const float WrongAnswerExitSeconds = 0.3f;

    /// <summary>
    /// Each number is an index into the words drawn for the round, so equal numbers show the same
    /// word. The last entry is the answer, and each row needs PatternLength entries.
    /// </summary>
    private static readonly int[][] PotentialPatterns = [[0, 1, 0, 1, 0, 1], [0, 1, 2, 0, 1, 2], [0, 0, 1, 1, 0, 0], [0, 0, 1, 0, 0, 1]];

    /// <summary>
    /// Holds the wagon pictures and the answers of the current round, including withdrawn ones, so
    /// that PlayRound can delete them together.
    /// </summary>
    private readonly List<VocabPhysicalBase> _pieces = [];
    private List<RectTransformSprite> _tiles = [];
    private VocabPhysical _vocabMaster = null!;
    private AnswerTile _answerTileMaster = null!;
    private RectTransformSprite _tileMaster = null!;
    private TopUI _topUI = null!;
    private ReadyScreen _readyScreen = null!;
    private AnswerSounds _sounds = null!;
    private FMODEvent _endOfRoundSound = null!;
    private Sprite _tileSprite = null!;
    private Sprite _emptyTileSprite = null!;
    private CurriculumWord _answer = null!;
    /// <summary>
    /// False from the moment a tile is picked up until its carry ends, so that two tiles can't be
    /// dragged at once.
    /// </summary>
    private bool _canDrag = true;

    /// <summary>Whether the avatar was visible before the game hid it, or null if the game has not hidden it.</summary>
    private bool? _wasPlayerActive;

    /// <summary>
    /// The last tile of the train, which exists only after RunActivityInternal has called
    /// CreateTiles.
    /// </summary>
    public RectTransformSprite TargetTile => _tiles[^1];

    private PatternsLayout Layout => ActivityScene.Layout;

    public override IEnumerator Cleanup()
    {
        // Restores the earlier state instead of just showing the avatar, which may have been
        // hidden before the game. Null means that there is nothing to restore.
        if (_wasPlayerActive is { } wasActive)
            GameWorldRuntime.PlayerOrNull?.SetActive(wasActive);
        return base.Cleanup();
    }

    protected override void CreatePhysicals()
    {
        _vocabMaster = new VocabPhysical(this);
        _tileMaster = new RectTransformSprite(this);
        _answerTileMaster = new AnswerTile(this);
        _topUI = new TopUI(this);
        _readyScreen = new ReadyScreen(this, Templates.ReadyScreenPatterns);
        _sounds = AnswerSounds.OfSortingGame(this);
        _endOfRoundSound = new FMODEvent(SortingSounds.EndActivity, this, fadeOutOnStop: true);
    }

    protected override IEnumerator LoadAllContent()
    {
        if (WrenfoldApp.IsWorld && GameWorldRuntime.PlayerOrNull is { } player)
        {
            _wasPlayerActive = player.IsActive;
            player.SetActive(false);
        }

        var tile = Asset.LoadAsync<Sprite>(Wagons.PatternsSquare, this);
        var emptyTile = Asset.LoadAsync<Sprite>(Wagons.PatternsEmptySquare, this);
        // Both sprites and the words load side by side. The values are read after the barrier,
        // when the loads are done.
        yield return NewBarrier(tile, emptyTile, NewCoroutine(LoadWords));
        _tileSprite = tile.Value;
        _emptyTileSprite = emptyTile.Value;
        yield return base.LoadAllContent();
    }

    protected override IEnumerator RunActivityInternal()
    {
        var title = DigitalActivitiesUtil.TitleOf(EngineActivityType.Patterns);
        yield return base.RunActivityInternal();
        // With fewer than two words the activity ends here, without being marked as completed.
        if (!DigitalActivitiesUtil.CanPlay(this, Words.Count >= LeastWords, "two different words"))
            yield break;

        yield return _readyScreen.Open(ActivitySequence, title);
        _topUI.Open("", Rounds);
        Layout.InstructionsText.Text = title;
        // Hides the parent of the text as well, so that an empty title leaves no empty box.
        Layout.InstructionsText.Transform.Parent!.SceneObject.Active = title.Length > 0;
        _tiles = CreateTiles(Layout.PatternLayoutSceneObject, PatternLength);
        Layout.PatternLayoutSceneObject.Arrange();
        while (!_topUI.CompleteAllRounds)
            yield return PlayRound();

        Completed = true;
        ActivityScene.Cheer.ThrowConfetti();
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence);
    }

    /// <summary>Chooses the words of a random pattern, and the answers to choose from.</summary>
    private static (List<CurriculumWord> Pattern, List<CurriculumWord> Answers) CreatePattern(List<CurriculumWord> words)
    {
        // Keeps the patterns whose highest index has a word. With two words, [0, 1, 2, 0, 1, 2] is
        // dropped because 2 is not below 2, and the other three remain.
        var places = Rand.RandomItem(PotentialPatterns.Where(places => places.Max() < words.Count));
        var drawn = Rand.RandomItem(words, AnswersLength);
        // The pattern is built from the drawn words, so the right answer is among those offered.
        // Places [0, 0, 1, 0, 0, 1] with cat, dog, sun and hat drawn give cat, cat, dog, cat, cat,
        // and the answer dog.
        return ([.. places.Select(place => drawn[place])], drawn);
    }

    private static void Withdraw(VocabPhysicalBase tile)
    {
        // Stops collisions at once, since the tile stays active until the shrinking ends. It
        // remains in _pieces and is deleted with the round.
        tile.ListenForCollisions = false;
        Glidex.ScaleTo(tile.SceneObject, new Vector3(WithdrawnScale), WrongAnswerExitSeconds, Glidex.EaseType.easeInBack).Deleted += _ => tile.SetActive(false);
    }

    private List<RectTransformSprite> CreateTiles(SceneObject parent, int count)
    {
        var tiles = new List<RectTransformSprite>();
        while (tiles.Count < count)
        {
            var tile = _tileMaster.Clone();
            tile.SetParent(parent);
            tile.Sprite = _tileSprite;
            tile.Layout.VocabElementRectTransform.SizeDelta = new Vector2(TileSide);
            tile.BringToFront();
            tiles.Add(tile);
        }

        return tiles;
    }

    private List<Transform> GetAnswerPositions() => [Layout.Answer1Transform, Layout.Answer2Transform, Layout.Answer3Transform, Layout.Answer4Transform];

    private IEnumerator PlayRound()
    {
        // CreateTiles gives all tiles the filled sprite, so the target has to be switched to the
        // empty one.
        TargetTile.Sprite = _emptyTileSprite;
        var (pattern, answers) = CreatePattern(Choices);
        // Fills tiles 0 to 4 and leaves tile 5, the target, without a picture.
        for (var i = 0; i < PatternLength - 1; i++)
        {
            var picture = CreateVocabPhysical(pattern[i], _tiles[i].Transform, draggable: false);
            picture.SetScale(PictureScale);
        }

        _answer = pattern[^1];
        var answerBlocker = NewTransient("Answer blocker");
        OfferAnswers(answers, answerBlocker);
        // Wrong answers don't end this wait. The round goes on with the tiles that are left until
        // Drop deletes the blocker.
        yield return answerBlocker;

        // Moves the loop in RunActivityInternal towards its end.
        _topUI.RoundCount++;
        _endOfRoundSound.Play();
        yield return AfterRoundSeconds;
        _pieces.ForEach(static piece => piece.Delete());
        _pieces.Clear();
    }

    private void OfferAnswers(List<CurriculumWord> answers, Transient answerBlocker)
    {
        var left = answers.ToList();
        var spots = GetAnswerPositions();
        while (left.Count > 0)
        {
            var word = Rand.PopRandom(left);
            // Popping takes the spot out of the list, so no two answers share one. There must be
            // at least as many spots as answers, which is four at most.
            var spot = Rand.PopRandom(spots);
            var tile = (AnswerTile)CreateVocabPhysical(word, spot, draggable: true);
            tile.OnDraggableSelected += () => Drag(tile, word, answerBlocker, spot);
            Flourish.Arrive(tile.SceneObject, Rand.NextFloat(MaxAnswerDelaySeconds));
        }
    }

    private VocabPhysicalBase CreateVocabPhysical(CurriculumWord word, Transform parent, bool draggable)
    {
        // The cast in OfferAnswers relies on this choice: a draggable piece is a clone of the
        // answer tile.
        VocabPhysicalBase piece = draggable ? _answerTileMaster.Clone() : _vocabMaster.Clone();
        piece.SetWord(AssetsOf(word));
        piece.SetParentAndReset(parent);
        piece.Draggable = draggable;
        piece.BringToFront();
        // Comes after the piece has been put under its parent, so that the position recorded is
        // that of its spot or wagon.
        piece.SetOriginalPosition(piece.Position);
        piece.Resize(TileSide);
        _pieces.Add(piece);
        return piece;
    }

    private void Drag(AnswerTile tile, CurriculumWord word, Transient answerBlocker, Transform spot)
    {
        if (!_canDrag)
            return;
        _canDrag = false;
        tile.BringToFront();
        tile.RemoveParent();
        tile.SetRotation(0);
        // The drag lock is released when the carry is deleted, whatever the outcome of the drop.
        tile.Carry(() => Drop(tile, word, answerBlocker, spot)).Deleted += _ => _canDrag = true;
    }

    private void Drop(AnswerTile tile, CurriculumWord word, Transient answerBlocker, Transform spot)
    {
        // Null means that the tile was not dropped on the target. It then returns to its spot and
        // can be tried again, unlike a wrong answer, which is withdrawn.
        if (tile.PlaceUnder([TargetTile]) == null)
        {
            _sounds.PlayWrong();
            tile.SetParent(spot.SceneObject);
            tile.Rotation = spot.Rotation;
            tile.GlideTo(spot.Position);
        }
        else if (word != _answer)
        {
            _sounds.PlayWrong();
            Withdraw(tile);
        }
        else
        {
            // The placed answer must not be picked up again while the round ends.
            tile.ClearDraggableAction();
            _sounds.PlayRight();
            tile.SetParent(TargetTile);
            tile.Land(TargetTile.Position, ActivityScene.Cheer);
            // Lets PlayRound continue past its wait.
            answerBlocker.Delete();
        }
    }
}
