using System.Numerics;
using GameEngine;
using Tests.Support;

namespace Tests.Text;

/// <summary>Base of text tests: runs an engine host with the program's fonts, and creates texts in boxes.</summary>
public abstract class TextFixture : EngineTest
{
    protected TextFixture()
    {
        ProjectFonts.Load();
        TextColors.Define([new("red", Color.FromHex("#D2353C"))]);
    }

    protected static Font FindFont(string name) => FontLibrary.Find(name)!;

    protected static UiText CreateText(float width, float height, string text, string font = "RobotoMedium")
    {
        var label = new SceneObject("text").Add<UiText>();
        label.UiRect.Size = new Vector2(width, height);
        label.Font = FindFont(font);
        label.FontSize = 20;
        label.Text = text;
        return label;
    }
}
