using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Entities.ActivityLauncher;
using GameEngine;
using Tech.Engine;
using Tech.General;
using ShapeKeys = Client.Assets.Activities.DigitalActivities.ShapeMatchUp.Sprites.Shapes;
using Templates = Client.Assets.Activities.DigitalActivities.ShapeMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>Each of nine shapes is dragged into the hole that it fits.</summary>
public sealed class ShapeMatchUpActivity(ActivityData activityData, ActivitySequence activity) : ActivityMainLoop2D<ShadowMatchUpScene>(activityData, activity)
{
    private const int RowCount = 3;
    private const float CellSize = 0.9f;
    private const float LooseSize = 0.4725f;

    private ShapeMask _shapeMaskMaster = null!;
    private List<Sprite> _shapeSprites = [];

    public MatchUpBoard Board { get; private set; } = null!;

    protected override void CreatePhysicals()
    {
        Board = new MatchUpBoard(this, Templates.ReadyScreenShapeMatchUp);
        _shapeMaskMaster = new ShapeMask(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        var shapes = Asset.LoadGroupAsync<Sprite, ShapeKeys>(this);
        yield return shapes;
        _shapeSprites = [.. shapes.Value.Values];
        yield return base.LoadAllContent();
        yield return Board.Load(ActivityScene);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return Board.Open("Shape Match Up", RowCount, CellSize, gap: 0.42f);
        var colours = GetColors();
        foreach (var shape in Rand.ToRandomizedOrder(_shapeSprites))
        {
            var (tile, loose) = Board.AddPair();
            tile.Sprite = loose.Sprite = shape;
            tile.Layout.SpriteRenderer.Color = loose.Layout.SpriteRenderer.Color = Rand.PopRandom(colours);

            // Only its picture is small: a finger still finds it anywhere on its card.
            loose.RectTransform.SizeDelta = new Vector2(LooseSize);
            _shapeMaskMaster.Copy().CutInto(tile, LooseSize);
        }

        yield return Board.Play(placed: static tile => tile.Layout.SpriteRenderer.MaskUse = MaskUse.None);
    }

    private static List<Color> GetColors() =>
        [.. new[] { "#C49BBB", "#19297C", "#60E1E0", "#AF1B3F", "#53DD6C", "#E5D352", "#56CBF9", "#2E294E", "#F3B3A6" }.Select(Color.FromHex)];
}
