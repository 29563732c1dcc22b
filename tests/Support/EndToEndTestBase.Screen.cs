using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Tests.Support;

// Finding objects on the screen, and shorthands for the pointer driver.
public abstract partial class EndToEndTestBase
{
    /// <summary>The active components of a type, in all scenes.</summary>
    protected static List<T> All<T>() where T : Component
    {
        var roots = Scenes.Loaded.SelectMany(static scene => scene.Roots);
        return [.. roots.SelectMany(static root => root.GetBelow<T>()).Where(static part => part.SceneObject.ActiveInScene)];
    }

    /// <summary>The active objects whose path ends with these names, such as "Footer/Okay". A "(Clone)" suffix is ignored.</summary>
    protected static List<SceneObject> All(string path)
    {
        var names = path.Split('/');
        return [.. All<Transform>().Where(place => EndsWith(place, names)).Select(static place => place.SceneObject)];
    }

    /// <summary>The physicals of a type that an activity or another owner has created, without masters. Each owner's own parts are oldest first.</summary>
    protected internal static List<T> PartsOf<T>(Transient owner) where T : Physical =>
        [.. owner.GetDependantsRecursive().OfType<T>().Where(static part => part.IsInstatiated).Distinct()];

    /// <summary>Whether a text on the screen contains these words.</summary>
    protected static bool Shows(string words) => All<RichText>().Exists(text => text.Text.Contains(words, StringComparison.Ordinal));

    /// <summary>Whether an active object's path ends with these names.</summary>
    protected internal static bool Sees(string path) => All(path).Count > 0;

    /// <summary>Fails if a <see cref="TeacherDashboardText"/> on the screen is cut off or too small to read.</summary>
    /// <param name="page">Names the page in the message.</param>
    protected static void AssertTextsAreLegible(string page)
    {
        const float TolerancePixels = 4;
        const float SmallestFontSize = 13;
        var texts = All<TeacherDashboardText>().FindAll(static text => text.Text != "");
        Assert.NotEmpty(texts);
        var illegible = texts.Where(static text => text.RenderedHeight > text.UiRect.Size.Y + TolerancePixels || text.FontSize < SmallestFontSize);
        Assert.Empty(illegible.Select(text =>
            $"{page}: \"{text.Text}\" is {text.RenderedHeight} high in a box of {text.UiRect.Size.Y}, and its font size is {text.FontSize}"));
    }

    protected static Vector2 PlaceOf(Vector3 point, Camera? camera = null) => PointerDriver.PlaceOf(point, camera);

    protected static Vector2 PlaceOf(SceneObject thing, Camera? camera = null) => PointerDriver.PlaceOf(thing, camera);

    /// <summary>Waits for an object to appear. Of several matches it returns the last, which is usually in front.</summary>
    protected SceneObject Find(string path)
    {
        Until(() => All(path).Count > 0, what: $"an object \"{path}\"");
        return All(path)[^1];
    }

    /// <summary>Waits for an object to appear and stop moving, and taps it.</summary>
    protected internal void Tap(string path) => Tap(Find(path));

    /// <summary>Waits for a text to appear, and taps it.</summary>
    protected void TapText(string words)
    {
        Until(() => All<RichText>().Exists(text => text.Text == words), what: $"a text \"{words}\"");
        Tap(All<RichText>().FindLast(text => text.Text == words)!.SceneObject);
    }

    /// <summary>Replaces the text of a field by typing.</summary>
    protected void Type(string field, string text)
    {
        Tap(field);
        InputFeed.Key(Key.End);
        foreach (var _ in Find(field).Get<UiInputField>()!.Text)
            InputFeed.Key(Key.Backspace);
        InputFeed.Type(text);
        // A key can only go up or down once in a frame, so the backspaces take many frames.
        Wait(2);
    }

    protected void Tap(SceneObject thing, Camera? camera = null) => Pointer.Tap(thing, camera);

    protected void Tap(Vector2 place) => Pointer.Tap(place);

    protected void Drag(Vector2 from, Vector2 to, int steps = 12) => Pointer.Drag(from, to, steps);

    private static bool EndsWith(Transform? place, string[] names)
    {
        for (var i = names.Length - 1; i >= 0; i--, place = place.Parent)
        {
            if (place == null || place.SceneObject.Name != names[i] && place.SceneObject.Name != names[i] + "(Clone)")
                return false;
        }

        return true;
    }
}
