/*
 * Builds four groups in which a mask cuts off its children: a turned block, a round mask with
 * another inside, a list, and a button that is half hidden. Mask turns an image into a mask and
 * returns it, so that children can be added below it. Three queued taps then try the button, and
 * the counter shows how many got through.
 */
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Rotated, round and nested masks, and a button that takes no taps where a mask hides it.</summary>
public sealed class InterfaceMasks : GalleryScene
{
    public override float ShotAfter => 1;

    public override void Build()
    {
        var stage = new InterfaceStage("#FFF3E0");
        var face = InterfaceStage.Face();
        var dots = InterfaceStage.Dots();
        // AddDots shows the texture nine times in each direction, which works only if it repeats.
        dots.Wrap = TextureWrap.Repeat;

        var turned = Mask(stage.AddImage("turned", -350, 130, 220, 220, null));
        turned.Transform.LocalEuler = new Vector3(0, 0, 45);
        // Sets the world rotation after the parent has been turned, so the face stays upright and
        // only the edge of the mask is slanted.
        stage.AddImage("face", 0, 0, 300, 300, face, turned.Transform).Transform.Euler = Vector3.Zero;
        stage.AddText("a block turned by 45°", -350, -70, 300, 40);

        var round = Mask(stage.AddImage("round", 0, 130, 260, 260, face));
        AddDots(stage, dots, round.Transform);
        // Reaches from x = -10 to 150 in the round mask, whose circle ends near 122. Blue may
        // therefore appear only where both masks overlap.
        var inner = Mask(stage.AddImage("inner", 70, 0, 160, 160, null, round.Transform));
        stage.AddImage("blue", 0, 0, 400, 400, null, inner.Transform).Color = Color.FromHex("#5CC8F5");
        stage.AddText("a mask inside a round mask", 0, -70, 340, 40);

        var list = Mask(stage.AddImage("list", 350, 130, 240, 260, null));
        for (var i = 0; i < 4; i++)
        {
            // The mask ends at y = -130. The third row, from -90 to -170, is cut in half, and the
            // fourth, from -190 down, is hidden.
            var row = stage.AddImage("row", 0, 70 - i * 100, 200, 80, InterfaceStage.Plate(i % 2 == 0 ? "#8FD15F" : "#FFC94D"), list.Transform);
            row.Kind = UiImageKind.Sliced;
        }

        stage.AddText("a list", 350, -70, 300, 40);

        var count = stage.AddText("taps: 0", 0, -280, 700, 60, 34);
        var half = Mask(stage.AddImage("half", -100, -180, 200, 100, null));
        half.Color = Color.FromHex("#F7E3BC");
        var button = stage.AddImage("button", 100, 0, 300, 80, InterfaceStage.Plate("#E8637A"), half.Transform);
        button.Kind = UiImageKind.Sliced;
        var taps = 0;
        button.SceneObject.Add<UiButton>().Clicked += () =>
        {
            taps++;
            count.Text = $"taps: {taps} (three tries, of which one was on the visible half)";
        };

        // The button extends from x = 426 to 726, and is visible up to 576. The taps wait until the first frame has laid out the canvas.
        InputFeed.Pause();
        // The canvas's middle is at (576, 392), so y = 212 is the button's height of -180. Only
        // this tap is left of 576, and the counter should end at 1.
        InputFeed.Tap(new Vector2(500, 212));
        InputFeed.Tap(new Vector2(620, 212));
        InputFeed.Tap(new Vector2(700, 212));
    }

    private static UiImage Mask(UiImage image)
    {
        image.SceneObject.Add<UiMask>();
        return image;
    }

    private static void AddDots(InterfaceStage stage, Texture dots, Transform parent)
    {
        var picture = stage.Add<UiPicture>("dots", 0, 0, 300, 300, parent);
        picture.Texture = dots;
        picture.TextureRect = new Rect(0, 0, 9, 9);
    }
}
