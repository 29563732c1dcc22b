/*
 * Plays one round, from loading to reward. LoadAllContent draws five colours, gives each a child
 * and a bucket, and loads four things per colour; RunActivityInternal then clones a Sortable for
 * each loaded thing and waits until all their Sorted transients have ended. The dictionaries keyed
 * by colour link the steps, so heads and buckets must be registered before a colour is loaded or a
 * thing is created. Each thing reports back through its events, and the end of its Sorted
 * transient moves it onto its child's stack. Clearing, praise and result follow in that order.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.SortIt.Scene.SortItScene;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.FMOD;
using Tech.General;
using Effects = Client.Assets.Activities.SortIt.Physicals.Effects;
using Sounds = Client.FMOD.Banks.SortIt.sfx.Activities.SortIt;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>The game in which twenty things are sorted by colour into five buckets. It has its own things, and does not use the words of the lesson.</summary>
public sealed class SortItActivity(
    WordListActivityData activityData, ActivitySequence activity, ILearningElementTracker? learningElementTracker)
    : WordGame<SortItScene>(activityData, activity, learningElementTracker)
{
    private const int ColourCount = 5;
    private const int ThingsPerColour = 4;
    private const int SortableOrder = 5;
    private const float SortableScale = 2;

    /// <summary>The coins for a whole game. One is paid for each right answer that the result reports.</summary>
    private const int Coins = 1;

    /// <summary>The distance between neighbouring things in a stack, sideways and upwards, for things at scale 1.</summary>
    private const float StackSpacing = 2;

    private const float StackSeconds = 0.15f;
    private const float BeforeClearingSeconds = 2;
    private const float BetweenThingsSeconds = 0.05f;
    private const float SecondsPerLetter = 0.1f;
    private const float AfterPraiseSeconds = 0.5f;
    private const float BeforeExitSeconds = 3;

    /// <summary>The row of things that stands slightly further to the right than the others.</summary>
    private const int ShiftedRow = 2;

    private const float RowShift = 1;

    /// <summary>The largest random distance of a thing from its place in the row.</summary>
    private static readonly Vector2 Jitter = new(3, 1);

    /// <summary>The part of the scene above the children's heads, where the things begin. The unit is the screen's height, also for the width.</summary>
    private static readonly Rect StartArea = new(-0.48f, -0.05f, 0.9f, 1 / 2.3f);

    private readonly ColourDataLoader _dataLoader = new();
    private readonly Dictionary<SortingColour, Vector3> _kidHeads = [];
    private readonly Dictionary<SortingColour, SpriteRenderer> _buckets = [];
    /// <summary>
    /// Each list keeps the order in which things were sorted, and a thing's index in it decides its
    /// place in the stack.
    /// </summary>
    private readonly Dictionary<SortingColour, List<Sortable>> _sortedPhysicals = [];
    /// <summary>
    /// Filled in the order in which the loads finish, so the colours can be mixed.
    /// </summary>
    private readonly List<ColourData> _colourDataList = [];
    private readonly List<Sortable> _sortables = [];
    private Sortable _sortableMaster = null!;
    private EndEffect _endEffect = null!;
    private AnswerSounds _sounds = null!;
    private FMODEvent _endActivitySound = null!;

    private SortItSceneLayout Layout => ActivityScene.SceneLayout;

    /// <summary>Adds a sorted thing to the stack on the child's head, which has two columns.</summary>
    public void OnSorted(Sortable sortable)
    {
        if (!_sortedPhysicals.TryGetValue(sortable.Colour, out var stack))
            _sortedPhysicals[sortable.Colour] = stack = [];
        stack.Add(sortable);
        var head = _kidHeads[sortable.Colour];
        // The index gives the column by its remainder and the level by integer division. At scale
        // 2 the spacing is 4: things 0 and 1 stand 2 left and 2 right of the head, things 2 and 3
        // stand 4 higher.
        var spacing = StackSpacing * stack[0].LocalScale.X;
        for (var i = 0; i < stack.Count; i++)
            stack[i].LerpPosition(new Vector3(head.X + spacing * (i % 2 - 0.5f), head.Y + spacing * (i / 2), 0), StackSeconds);
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        // Serves only as the source of the clones that CreateSortable makes.
        _sortableMaster = new Sortable(this);
        _endEffect = new EndEffect(this);
        Effect.Initialize(this, Effects.SortableDissapear);
        _sounds = AnswerSounds.OfSortingGame(this);
        _endActivitySound = new FMODEvent(Sounds.EndActivity, this, fadeOutOnStop: true);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        Layout.ReplayButton.SceneObject.Active = false;
        Layout.ReplayButton.Clicked += ActivitySequence.Restart;
        // The colours are all different, which the dictionaries rely on: a repeated colour would
        // overwrite the head and bucket of an earlier child.
        var colours = ColourDataLoader.GetRandomSortingColours(ColourCount);
        SceneObject[] kids = [Layout.Kid1SceneObject, Layout.Kid2SceneObject, Layout.Kid3SceneObject, Layout.Kid4SceneObject, Layout.Kid5SceneObject];
        Transform[] heads = [Layout.Kid1TopOfHead, Layout.Kid2TopOfHead, Layout.Kid3TopOfHead, Layout.Kid4TopOfHead, Layout.Kid5TopOfHead];
        SpriteRenderer[] buckets =
        [
            Layout.Bucket1SpriteRenderer, Layout.Bucket2SpriteRenderer, Layout.Bucket3SpriteRenderer, Layout.Bucket4SpriteRenderer,
            Layout.Bucket5SpriteRenderer,
        ];
        // Has to come before the loading below, because LoadColour looks up the bucket when its
        // material is ready.
        for (var i = 0; i < ColourCount; i++)
        {
            _kidHeads[colours[i]] = heads[i].Position;
            _buckets[colours[i]] = buckets[i];
        }

        // The colours load side by side, and the barrier holds the routine until the last one is
        // done.
        yield return NewBarrier([.. colours.Select(colour => NewCoroutine(() => LoadColour(colour)))]);
        for (var i = 0; i < ColourCount; i++)
        {
            // The bucket plays only the colour's recording, so the first thing of the colour will
            // do. It is loaded before the bucket is made, since a tap asserts loaded data.
            var data = _dataLoader.Of(colours[i])[0].LoadInstance(this);
            yield return data;
            _ = new Bucket(kids[i], this) { ColourData = data.Value };
        }
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        // There is exactly one position for each loaded thing, so the stack cannot run out.
        var positions = new Stack<Vector3>(FindStartPositions(_colourDataList.Count));
        foreach (var data in _colourDataList)
            CreateSortable(data, positions.Pop());
        yield return NewBarrier([.. _sortables.Select(static thing => thing.Sorted)]);

        yield return BeforeClearingSeconds;
        yield return RemoveSortables();
        yield return WriteRewardText();
        yield return AfterPraiseSeconds;
        if (!WrenfoldApp.IsWorld)
        {
            // The transient yielded below is not kept, so nothing in this class can end it and let
            // the routine go on to the result.
            Layout.ReplayButton.SceneObject.Active = true;
            CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
            // Only the replay button or the teacher ends the game.
            yield return NewTransient();
        }

        Completed = true;
        SetResultWithoutMysteryBox(Coins);
        yield return BeforeExitSeconds;
    }

    private IEnumerator LoadColour(SortingColour colour)
    {
        var paint = _dataLoader.KidMaterialLoaderMap[colour](this);
        // The value is read only if the material is available; otherwise the bucket keeps the one
        // it has.
        paint.Deleted += _ =>
        {
            if (paint.Available)
                _buckets[colour].SharedMaterial = paint.Value;
        };
        // The picks are different, so a colour needs at least four things; the shortest list,
        // Pink, has five. LoadInstance returns copies and leaves the listed things unloaded.
        var things = _dataLoader.Of(colour).GetColourData(ThingsPerColour).ConvertAll(thing => thing.LoadInstance(this));
        things.ForEach(thing => thing.Arrived += loaded => _colourDataList.Add(loaded.Value));
        yield return NewBarrier([paint, .. things]);
    }

    /// <summary>The first positions of the things, in random order.</summary>
    private List<Vector3> FindStartPositions(int count)
    {
        var positions = new List<Vector3>();
        foreach (var place in RowArrangement.PlacesFor(count))
        {
            // For 20 things there are 4 rows of 5. The middle of row 2 has X 0.5 and Y 2/3, which
            // gives x = -0.03 and y = about 0.24 screen heights, before the shift of 1 and the
            // jitter.
            var shift = place.Row == ShiftedRow ? RowShift : 0;
            var x = (StartArea.X + StartArea.Width * place.X) * ScreenSize + shift + Rand.NextFloat(-Jitter.X, Jitter.X);
            var y = (StartArea.Y + StartArea.Height * place.Y) * ScreenSize + Rand.NextFloat(-Jitter.Y, Jitter.Y);
            positions.Add(new Vector3(x, y, 0));
        }

        // The places come row by row, so without shuffling, things that loaded together would lie
        // together.
        Rand.RandomizeOrder(positions);
        return positions;
    }

    private void CreateSortable(ColourData data, Vector3 position)
    {
        var thing = _sortableMaster.Clone();
        var bucket = _buckets[data.Colour].Transform.Position;
        thing.SetData(data, bucket);
        // Also fixes the point to which the thing glides back after a wrong drop.
        thing.SetInitialPosition(position);
        thing.SetSortingLayerTo(SortableOrder);
        thing.SetScale(SortableScale);
        // Raised before Sorted ends, so the sound and the sparkle come before the move to the
        // stack.
        thing.CorrectActionTaken += () =>
        {
            _sounds.PlayRight();
            ActivityScene.Cheer.Sparkle(bucket);
        };
        thing.IncorrectActionTaken += _sounds.PlayWrong;
        // Sorted can also end because the activity itself is being deleted, and then nothing may
        // be stacked any more.
        thing.Sorted.Deleted += _ =>
        {
            if (!IsDeleted)
                OnSorted(thing);
        };
        _sortables.Add(thing);
    }

    private IEnumerator RemoveSortables()
    {
        _endActivitySound.Play(force: true);
        foreach (var thing in _sortables)
        {
            // The effect takes its position from the thing and is drawn one layer above the
            // highest. With 20 things the clearing takes about a second.
            this.SpawnEffect(Effects.SortableDissapear, thing.Position, Physical2DExtensions.HighestLayer + 1);
            thing.SetActive(false);
            yield return BetweenThingsSeconds;
        }
    }

    private IEnumerator WriteRewardText()
    {
        ActivityScene.Cheer.ThrowConfetti();
        // Must come before the title is touched, because the title's layout exists only from then
        // on.
        _endEffect.Instantiate(Vector3.Zero, Quaternion.Identity, Vector3.One);
        _endEffect.BringToFront();
        _endEffect.TitleText = "";
        // Each piece is one letter with its complete colour tag, so the title never holds half a
        // tag. "Well done!" gives ten pieces and an empty last one, about 1.1 seconds in all.
        foreach (var piece in ColourDataLoader.GetRainbowText().Split('|'))
        {
            _endEffect.TitleText += piece;
            yield return SecondsPerLetter;
        }
    }
}
