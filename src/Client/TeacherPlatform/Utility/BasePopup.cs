using System.Collections;
using System.Numerics;
using System.Runtime.CompilerServices;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.TeacherPlatform.Utility;

/// <summary>The base class of the classroom's popups, which open above the dark overlay with a short animation.</summary>
public abstract class BasePopup(Scope scope) : Physical(scope)
{
    private const float OvershootScale = 1.05f;
    private const float ScaleSeconds = 0.25f;
    private const float SettleSeconds = 0.1f;

    private bool _wasShown;

    /// <summary>The popup that was shown last; null once it has been deleted.</summary>
    public static BasePopup? CurrentlyDisplayed { get; private set; }

    public bool IsHidden { get; private set; }

    /// <summary>Opens the popup above the dark overlay, in place of everything else that was highlighted there.</summary>
    public void Show()
    {
        RequireInstance();
        var platform = TeacherPlatform.Instance!;
        platform.HighlightObject(null);
        platform.HighlightObject(SceneObject);
        SetActive(true);
        IsHidden = false;
        NewCoroutine(Open);
        CurrentlyDisplayed = this;
        if (!_wasShown)
            Deleted += _ => RemoveFrom(platform);
        _wasShown = true;
    }

    public void Hide()
    {
        RequireInstance();
        TeacherPlatform.Instance!.RemoveHighlightFromObject(SceneObject);
        NewCoroutine(Close);
    }

    /// <summary>Creates a popup from a loaded master in the middle of a container.</summary>
    protected static T Clone<T>(T master, SceneObject container) where T : BasePopup
    {
        var popup = master.Clone();
        popup.SetParentAndReset(container);
        return popup;
    }

    /// <summary>Moves the line below a popup's title, and the upper edge of the text below it, to a height.</summary>
    protected static void PlaceLine(UiRect line, UiRect text, float y)
    {
        line.AnchoredPosition = line.AnchoredPosition with { Y = y };
        text.OffsetMax = text.OffsetMax with { Y = y };
    }

    private void RequireInstance([CallerMemberName] string operation = "") =>
        Assert.True(IsInstatiated, "You can only call {0} on a popup once it has been instantiated!", operation);

    private void RemoveFrom(TeacherPlatform platform)
    {
        if (CurrentlyDisplayed == this)
            CurrentlyDisplayed = null;
        if (!platform.IsDeleted)
            platform.RemoveHighlightFromObject(SceneObject);
    }

    private IEnumerator Open()
    {
        yield return Scale(0, OvershootScale, ScaleSeconds);
        yield return Scale(OvershootScale, 1, SettleSeconds);
    }

    private IEnumerator Close()
    {
        yield return Scale(LocalScale.X, 0, ScaleSeconds);
        SetActive(false);
        IsHidden = true;
    }

    private Timer Scale(float from, float to, float seconds) =>
        AnimateFor(seconds, progress => LocalScale = new Vector3(float.Lerp(from, to, progress)));
}
