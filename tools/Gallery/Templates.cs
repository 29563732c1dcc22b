/*
 * Shows interface templates as miniatures in a grid, or a single one at full size. The text given
 * to the constructor decides: a whole number is a page counted from 1, and anything else is looked
 * up among the template paths. Both ways end in Show, which creates the template.
 */
using System.Globalization;
using System.Numerics;
using GameEngine;
using Tech.General;
using Canvas = Tech.Engine.GameCanvas;

namespace Gallery;

/// <summary>All UI templates: "templates" is the first page, and "templates-2" the second one. "templates-HUD" shows a single template.</summary>
public sealed class Templates(string page) : GalleryScene
{
    private const int Columns = 4;
    private const int Rows = 3;

    private InterfaceStage _stage = null!;

    public Templates() : this("1")
    {
    }

    public override void Build()
    {
        _stage = new InterfaceStage("#BFE3F5");
        var paths = TemplatePaths(isInterface: true);
        if (!int.TryParse(page, CultureInfo.InvariantCulture, out var number))
        {
            Show(ChosenFrom(paths, page, static path => path), Vector2.Zero, 1);
            return;
        }

        var shown = PageOf(paths, number - 1, Columns * Rows);
        for (var i = 0; i < shown.Length; i++)
        {
            // Centres the grid on the canvas; the first cell is at (-426, 268). The 12 units
            // upwards make room for the file name below the frame.
            var place = new Vector2((i % Columns - (Columns - 1) / 2f) * 284, ((Rows - 1) / 2f - i / Columns) * 256 + 12);
            var frame = _stage.AddImage("Frame", place.X, place.Y, 274, 188, null);
            frame.Color = Color.FromHex("#A9D6EE");
            Show(shown[i], place, 0.235f);
            _stage.AddText(PathHelper.GetFileName(shown[i]), place.X, place.Y - 110, 276, 26, 18);
        }

        // Rounds up: 25 templates make (25 + 11) / 12 = 3 pages.
        _stage.AddText($"{number} of {(paths.Length + Columns * Rows - 1) / (Columns * Rows)}", 500, -380, 140, 24, 16);
    }

    private void Show(string path, Vector2 place, float scale)
    {
        // The template is laid out at the full reference size and only then scaled, so its
        // proportions match those on a real screen.
        var size = Canvas.ReferenceResolution;
        var screen = _stage.Add<UiRect>("Screen", place.X, place.Y, size.X, size.Y);
        screen.Transform.LocalScale = new Vector3(scale);
        ContentPack.Load<ObjectTemplate>(path)!.Instantiate(parent: screen.Transform);
    }
}
