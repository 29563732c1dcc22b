/*
 * Builds a flat orthographic view of twelve sprite cells laid out by a UiGrid on a plain scene
 * object. Build creates the camera and the grid, then AddCell hangs each cell with its picture
 * below the grid. The layout runs once, and only afterwards are two cells changed by hand.
 */
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A layout grid of sprites in the world, without a canvas. A sprite that was moved away keeps its position.</summary>
public sealed class InterfaceWorldGrid : GalleryScene
{
    public override void Build()
    {
        var camera = new SceneObject("Main Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        camera.Clear = CameraClear.Color;
        camera.Background = Color.FromHex("#E3F4DA");
        camera.Orthographic = true;
        camera.Size = 2.2f;

        var grid = new SceneObject("GridCenter").Add<UiGrid>();
        // The size fits 4 columns and 3 rows exactly: 4 * 0.7 + 3 * 0.2 = 3.4 wide, and 3 * 0.7 +
        // 2 * 0.2 = 2.5 high.
        grid.UiRect.Size = new Vector2(3.4f, 2.5f);
        grid.CellSize = new Vector2(0.7f);
        grid.Spacing = new Vector2(0.2f);
        grid.Limit = UiGridLimit.FixedColumns;
        grid.Count = 4;
        grid.Alignment = UiAlignment.MiddleCentre;
        Sprite[] pictures = [InterfaceStage.Face(), InterfaceStage.Plate("#5CC8F5"), InterfaceStage.Plate("#E8637A", 40)];
        var cells = new List<Transform>();
        for (var i = 0; i < 12; i++)
            cells.Add(AddCell(grid.Transform, pictures[i % pictures.Length]));
        // The grid must place the cells first, so that the changes below start from finished
        // positions.
        UiLayout.RebuildNow(grid.UiRect);
        cells[3].Position = new Vector3(2.3f, 1.5f, 0);
        cells[7].LocalScale = new Vector3(1.3f, 1.3f, 1);
        cells[7].LocalEuler = new Vector3(0, 0, 20);
    }

    private static Transform AddCell(Transform grid, Sprite picture)
    {
        var cell = new SceneObject("cell").Add<FitSprite>();
        cell.Transform.SetParent(grid, keepWorld: false);
        var renderer = new SceneObject("picture").Add<SpriteRenderer>();
        renderer.Transform.SetParent(cell.Transform, keepWorld: false);
        renderer.Sprite = picture;
        return cell.Transform;
    }
}
