using System;
using System.IO;
using System.Numerics;
using GameEngine;
using Tests.Support;

namespace Tests.Text;

/// <summary>A host with the real fonts, and a text in a box.</summary>
public abstract class TextFixture : IDisposable
{
    private readonly EngineHost _host = new(new EngineOptions());

    protected TextFixture() => FontFolder.Use(Path.Combine(ProjectFolder.Top, "content/fonts"));

    public void Dispose()
    {
        _host.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Step() => _host.Step();

    protected static Font FontCalled(string name) => ContentPack.Load<Font>($"FontData/{name}/{name} SDF")!;

    protected static UiText TextIn(float width, float height, string text, string font = "RobotoMedium")
    {
        var made = new SceneObject("text").Add<UiText>();
        made.UiRect.Size = new Vector2(width, height);
        made.Font = FontCalled(font);
        made.FontSize = 20;
        made.Text = text;
        return made;
    }
}
