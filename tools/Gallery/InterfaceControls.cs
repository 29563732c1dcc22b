/*
 * Lays out one sample of each control on a single stage, with working taps, toggles and scrolling.
 * Build creates the stage and the two shared plate sprites first, because the methods that add the
 * controls read them from the fields. Each of these methods makes the images, adds the control's
 * component to the outer one, and then hands it the inner parts, such as a handle, a mark or a
 * label. The last dropdown is opened at once, so that its list is in the picture.
 */
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The engine's UI controls: a button, toggles, a slider, a list with a scroll bar, and an open dropdown.</summary>
public sealed class InterfaceControls : GalleryScene
{
    private static readonly string[] Courses =
        ["Animals", "Colours", "Family and friends", "Food", "Numbers", "At home", "My body", "Clothes", "Weather", "Toys"];

    private InterfaceStage _stage = null!;
    private Sprite _white = null!;
    private Sprite _blue = null!;

    public override void Build()
    {
        _stage = new InterfaceStage();
        _white = InterfaceStage.Plate("#FFFFFF", 20);
        _blue = InterfaceStage.Plate("#5CC8F5", 20);
        AddButton();
        AddToggles();
        AddSlider();
        AddList();
        // There is no room below the second dropdown, so its list must open above it.
        AddDropdown(20, 300, 1);
        // The lower edge of this plate is at -310 - 35 = -345, only 47 units above the canvas's
        // edge at -392.
        AddDropdown(380, -310, 7).Open();
    }

    private void AddButton()
    {
        // The handler below captures this local, so the count lives as long as the button and
        // needs no field.
        var taps = 0;
        var plate = Plate("button", -420, 300, 220, 84, _blue);
        var label = _stage.AddText("Tap me", 0, 3, 200, 60, 30, plate.Transform);
        label.Color = Color.White;
        var button = plate.SceneObject.Add<UiButton>();
        button.PressedSprite = InterfaceStage.Plate("#3AA5D8", 20);
        button.Clicked += () =>
        {
            taps++;
            label.Text = $"Taps: {taps}";
        };
    }

    private void AddToggles()
    {
        var group = new SceneObject("group").Add<UiToggleGroup>();
        string[] colours = ["#E8637A", "#FFC94D", "#8FD15F"];
        for (var i = 0; i < colours.Length; i++)
        {
            var plate = Plate("toggle", -480 + i * 90, 170, 74, 74, _white);
            var toggle = plate.SceneObject.Add<UiToggle>();
            toggle.Mark = _stage.AddImage("mark", 0, 4, 44, 44, InterfaceStage.Plate(colours[i], 20), plate.Transform);
            // The mark lies over the middle of its plate and would otherwise catch the taps meant
            // for the toggle, which is on the plate.
            toggle.Mark.TakesPointer = false;
            toggle.Group = group;
            // Only the second toggle starts switched on, since the three share a group.
            toggle.IsOn = i == 1;
        }
    }

    private void AddSlider()
    {
        var line = Plate("slider", -390, 50, 300, 48, _white);
        // The handle is higher than the line, 64 against 48, so it stands out above and below it.
        var handle = _stage.AddImage("handle", 0, 4, 64, 64, InterfaceStage.Plate("#FFC94D", 24), line.Transform);
        var slider = line.SceneObject.Add<UiSlider>();
        slider.Handle = handle.UiRect;
        slider.Value = 0.7f;
    }

    private void AddList()
    {
        var window = Plate("list", -390, -180, 320, 300, _white);
        window.SceneObject.Add<UiMask>();
        var content = _stage.Add<UiImage>("content", 0, 0, 320, 0, window.Transform);
        content.Color = Color.Clear;
        // With pivot and anchors at the top centre, the content hangs from the upper edge of the
        // window, and its surplus height extends downwards.
        var topCentre = new Vector2(0.5f, 1);
        content.UiRect.Pivot = topCentre;
        content.UiRect.AnchorMin = topCentre;
        content.UiRect.AnchorMax = topCentre;
        // Ten courses of 60 units make 600, twice the height of the window, so there is something
        // to scroll.
        content.UiRect.Size = new Vector2(320, 60 * Courses.Length);
        // Positions count from the middle of the content: the first row is at 300 - 30 = 270, the
        // last at -270. The size must therefore be set before this loop.
        for (var i = 0; i < Courses.Length; i++)
            _stage.AddText(Courses[i], 0, content.UiRect.Size.Y / 2 - 30 - i * 60, 300, 50, 26, content.Transform);
        var view = window.SceneObject.Add<UiScrollView>();
        view.Horizontal = false;
        view.Content = content.UiRect;
        view.NormalizedPosition = new Vector2(0, 0.6f);
        // A circle of 16 pixels with borders of 8 has no middle left. Sliced, it gives a bar of
        // any length with round ends.
        var round = new Sprite(
            Picture.Draw(16, 16, static canvas => canvas.DrawCircle(8, 8, 8, Picture.Paint("#FFFFFF"))),
            new Rect(0, 0, 16, 16), new Vector2(0.5f), 100, new Vector4(8));
        var bar = Plate("bar", 142, 4, 16, 260, round, window.Transform);
        bar.Color = Color.FromHex("#E4ECF4");
        // The handle is given no height here, only the width of the bar. It is a child of the bar,
        // and the scroll bar gets its rectangle below.
        var handle = Plate("handle", 0, 0, 16, 0, round, bar.Transform);
        handle.Color = Color.FromHex("#5CC8F5");
        var scrollbar = bar.SceneObject.Add<UiScrollbar>();
        scrollbar.Handle = handle.UiRect;
        scrollbar.View = view;
    }

    private UiDropdown AddDropdown(float x, float y, int value)
    {
        var dropdown = Plate("dropdown", x, y, 300, 70, _white).SceneObject.Add<UiDropdown>();
        dropdown.Label = _stage.AddText("", 0, 3, 260, 50, 26, dropdown.Transform);
        // The options come before the value, which picks one of them.
        dropdown.Options = Courses.Select(static course => new UiDropdownOption(course)).ToArray();
        dropdown.Value = value;
        return dropdown;
    }

    /// <summary>
    /// Adds a sliced image, so that the rounded corners keep their shape whatever the size. Without
    /// a parent it stands directly on the canvas.
    /// </summary>
    private UiImage Plate(string name, float x, float y, float width, float height, Sprite look, Transform? parent = null)
    {
        var plate = _stage.AddImage(name, x, y, width, height, look, parent);
        plate.Kind = UiImageKind.Sliced;
        return plate;
    }
}
