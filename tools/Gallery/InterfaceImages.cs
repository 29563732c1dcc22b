/*
 * Shows a grid of four columns and three rows, in which each cell has one image setting and a
 * caption that names it. Cell adds the caption and a bare image, and Build then sets the sprite,
 * the kind and the effects. The texture cell is put together by hand, because it needs another
 * component than an image. Sprites are shared between cells, so whatever differs is set on the
 * image and not on the sprite.
 */
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>All ways in which an image can fill its rectangle, and images that are outlined, mirrored or tinted.</summary>
public sealed class InterfaceImages : GalleryScene
{
    private InterfaceStage _stage = null!;

    public override void Build()
    {
        _stage = new InterfaceStage();
        var face = InterfaceStage.Face();
        var blue = InterfaceStage.Plate("#5CC8F5");
        var pink = InterfaceStage.Plate("#E8637A");

        Cell(0, 0, "simple", 130, 130).Sprite = face;
        var wide = Cell(1, 0, "keeps its proportions", 220, 120);
        wide.Sprite = face;
        // The face is square, so in this cell of 220 × 120 it should appear as 120 × 120.
        wide.PreserveAspect = true;
        var sliced = Cell(2, 0, "sliced", 220, 110);
        sliced.Sprite = blue;
        sliced.Kind = UiImageKind.Sliced;
        var frame = Cell(3, 0, "sliced without a middle", 220, 110);
        frame.Sprite = pink;
        frame.Kind = UiImageKind.Sliced;
        // Leaves out the middle of the nine slices, so the background shows through the frame.
        frame.FillCentre = false;

        var tiled = Cell(0, 1, "tiled", 200, 110);
        tiled.Sprite = new Sprite(InterfaceStage.Dots());
        tiled.Kind = UiImageKind.Tiled;
        var line = Cell(1, 1, "filled from the left, 65%", 220, 110);
        line.Sprite = blue;
        line.Kind = UiImageKind.Filled;
        line.FillAmount = 0.65f;
        var pie = Cell(2, 1, "filled around, 70%", 130, 130);
        pie.Sprite = face;
        pie.Kind = UiImageKind.Filled;
        pie.FillMethod = UiFillMethod.Radial;
        pie.FillOrigin = UiSide.Top;
        // A share of 0.7 is 252 of the 360 degrees, starting from the top.
        pie.FillAmount = 0.7f;
        Cell(3, 1, "no sprite: a plain block", 200, 90).Color = Color.FromHex("#8FD15F");

        var picture = _stage.Add<UiPicture>("texture", PlaceX(0), PlaceY(2), 200, 110);
        picture.Texture = InterfaceStage.Dots();
        // The rectangle below reaches beyond 1, so the texture must repeat. 200 / 4 and 110 / 2.2
        // are both 50 units, which keeps the dots round.
        picture.Texture.Wrap = TextureWrap.Repeat;
        picture.TextureRect = new Rect(0, 0, 4, 2.2f);
        Label(0, 2, "a texture that repeats");
        var outlined = Cell(1, 2, "outline", 130, 130);
        outlined.Sprite = face;
        var outline = outlined.SceneObject.Add<UiOutline>();
        outline.EffectColor = Color.FromHex("#3A4A6B");
        outline.EffectDistance = new Vector2(4, -4);
        var mirrored = Cell(2, 2, "mirrored", 130, 130);
        mirrored.Sprite = face;
        // Turns only the image around. Its caption is a sibling on the canvas, not a child, and
        // stays readable.
        mirrored.Transform.LocalScale = new Vector3(-1, 1, 1);
        var faded = Cell(3, 2, "colour and tint", 130, 130);
        faded.Sprite = face;
        faded.Color = Color.FromHex("#A0E0FF");
        faded.FadeAlpha(0.6f, 0);
    }

    /// <summary>
    /// The columns lie at -420, -140, 140 and 420, symmetrical about the middle of the canvas.
    /// </summary>
    private static float PlaceX(int column) => (column - 1.5f) * 280;

    /// <summary>
    /// The rows lie at 275, 25 and -225. Captions are 95 lower, so an image must stay well under
    /// 190 high to keep clear of its own.
    /// </summary>
    private static float PlaceY(int row) => (1 - row) * 250 + 25;

    private UiImage Cell(int column, int row, string name, float width, float height)
    {
        Label(column, row, name);
        return _stage.Add<UiImage>(name, PlaceX(column), PlaceY(row), width, height);
    }

    private void Label(int column, int row, string text) =>
        _stage.AddText(text, PlaceX(column), PlaceY(row) - 95, 270, 40, 22);
}
