using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The immediate-mode GUI over a game button: a column, a footer row, a slider and a text field.</summary>
public sealed class Gui : GalleryScene
{
    public override float ShotAfter => 1;

    public override void Build()
    {
        var stage = new InterfaceStage();
        var plate = stage.AddImage("button", 0, 100, 460, 300, InterfaceStage.Plate("#FFC94D"));
        plate.Kind = UiImageKind.Sliced;
        var label = stage.AddText("", 0, 60, 420, 60, 34, plate.Transform);
        var taps = 0;
        void Show() => label.Text = $"Taps on the game: {taps}";
        plate.SceneObject.Add<UiButton>().Clicked += () =>
        {
            taps++;
            Show();
        };
        Show();
        new SceneObject("menu").Add<Menu>();

        // Two taps on a button of the menu, of which the first comes before anything has been drawn, and one on the game's button beside it.
        InputFeed.Tap(FromTop(420, 235));
        InputFeed.Tap(FromTop(420, 235));
        InputFeed.Tap(FromTop(700, 330));
        // Selects the text field and types a name.
        InputFeed.Tap(FromTop(420, 385));
        InputFeed.Type("Robin");
        // Pulls the slider to the right.
        InputFeed.Drag(FromTop(434, 422), FromTop(500, 422));
    }

    /// <summary>Converts a point of the GUI, whose y axis points down, to a position of the pointer.</summary>
    private static Vector2 FromTop(float x, float y) => new(x, Window.Height - y);

    private sealed class Menu : ScriptComponent
    {
        private static readonly string[] Pages = ["Teleport", "Camera", "Sound", "Speech"];

        private readonly GuiStyle _style = new(GameEngine.Gui.Skin.Button) { FontSize = 18 };
        private string _name = "";
        private float _speed = 0.4f;
        private int _presses;

        protected override void PaintGui()
        {
            GameEngine.Gui.Box(new Rect(360, 170, 180, 290), "Menu");
            for (var i = 0; i < Pages.Length; i++)
            {
                if (GameEngine.Gui.Button(new Rect(370, 200 + i * 42, 160, 36), i == 0 ? $"{Pages[i]} ✔ {_presses}" : Pages[i], _style))
                    _presses++;
            }

            _name = GameEngine.Gui.TextField(new Rect(370, 370, 160, 30), _name);
            _speed = GameEngine.Gui.HorizontalSlider(new Rect(370, 412, 160, 20), _speed, 0, 1);
            GameEngine.Gui.Label(new Rect(370, 434, 160, 20), $"Speed {_speed:0.00}");
            for (var i = 0; i < 6; i++)
                GameEngine.Gui.Button(new Rect(10 + i * 190, Window.Height - 46, 180, 36), i == 0 ? "✘ Close" : $"Page {i}", _style);
        }
    }
}
