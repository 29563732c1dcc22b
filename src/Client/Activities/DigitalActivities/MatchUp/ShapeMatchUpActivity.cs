using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Entities.ActivityLauncher;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.General;
using ShapeKeys = Client.Assets.Activities.DigitalActivities.ShapeMatchUp.Sprites.Shapes;
using Templates = Client.Assets.Activities.DigitalActivities.ShapeMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>A game in which nine shapes are dragged into the holes that they fit.</summary>
public class ShapeMatchUpActivity : ActivityMainLoop2D<ShadowMatchUpScene>
{
    private const int RowCount = 3;
    private const int ColumnCount = 3;
    private const float CellSize = 0.9f;
    private const float Spacing = 0.2f;
    private const float GridPositionY = -0.2f;

    /// <summary>The size of the holes, which are masks.</summary>
    private const float MaskScale = 0.45f;

    /// <summary>The size of the loose shapes. They are slightly larger than their holes, so that no gap remains.</summary>
    private const float LooseSize = 1.05f * MaskScale;

    private ShapeMask _shapeMaskMaster = null!;
    private List<Sprite> _shapeSprites = [];

    /// <param name="learningElementTracker">Not used: the game has no words.</param>
    public ShapeMatchUpActivity(ActivityData activityData, ActivitySequence activitySequence, ILearningElementTracker? learningElementTracker)
        : base(activityData, activitySequence)
    {
    }

    public MatchUpBoard Board { get; private set; } = null!;

    protected override void CreatePhysicals()
    {
        // The small shapes would be lost on a card larger than those with the holes.
        Board = new MatchUpBoard(this, Templates.ReadyScreenShapeMatchUp, startCardSide: CellSize + Spacing);
        _shapeMaskMaster = new ShapeMask(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return LoadShapes();
        yield return base.LoadAllContent();
        yield return Board.Load(ActivityScene);
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        var layout = ActivityScene.SceneLayout;
        layout.GridCenterLayoutGroup.Spacing = new Vector2(Spacing);
        layout.GridCenterRectTransform.AnchoredPosition = layout.GridCenterRectTransform.AnchoredPosition with { Y = GridPositionY };
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return Board.ReadyScreen.Open(ActivitySequence);
        Board.Open("Shape Match Up", RowCount, CellSize);
        CreateShapePairs(_shapeSprites);
        yield return Board.Play(placed: FoundCorrectItem);
    }

    /// <summary>Called after a correct drop. Prevents the shape from being dragged again.</summary>
    /// <param name="answerItem">The loose shape.</param>
    /// <param name="incorrectItem">The grid tile on which it lies.</param>
    protected virtual void FoundCorrectItem(VocabPhysical answerItem, VocabPhysical incorrectItem) => answerItem.Draggable = false;

    private static List<Color> GetColors() =>
        [.. new[] { "#C49BBB", "#19297C", "#60E1E0", "#AF1B3F", "#53DD6C", "#E5D352", "#56CBF9", "#2E294E", "#F3B3A6" }.Select(Color.FromHex)];

    private IEnumerator LoadShapes()
    {
        var shapes = Asset.LoadGroupAsync<Sprite, ShapeKeys>(this);
        yield return shapes;
        _shapeSprites = [.. shapes.Value.Values];
    }

    private void CreateShapePairs(List<Sprite> shapes)
    {
        var colours = GetColors();
        foreach (var shape in Rand.RandomItem(shapes, RowCount * ColumnCount))
        {
            var (tile, loose) = Board.AddPair();
            tile.Sprite = shape;
            loose.Sprite = shape;
            var colour = Rand.PopRandom(colours);
            tile.Layout.SpriteRenderer.Color = colour;
            loose.Layout.SpriteRenderer.Color = colour;

            loose.RectTransform.SizeDelta = new Vector2(LooseSize);
            Board.DropCandidates.Add(tile);
            CutHole(tile, shape);
        }
    }

    private void CutHole(VocabPhysical tile, Sprite shape)
    {
        tile.Layout.SpriteRenderer.SceneObject.BringToFront();
        var mask = _shapeMaskMaster.Clone();
        mask.Sprite = shape;
        mask.SetParentAndReset(tile.Transform);
        mask.SetScale(MaskScale);
        var order = tile.Layout.SpriteRenderer.SortingOrder;
        mask.SetMaskRange(order - 1, order + 1);
        tile.Layout.SpriteRenderer.MaskUse = MaskUse.VisibleOutside;
    }
}
