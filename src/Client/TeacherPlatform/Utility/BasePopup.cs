using System.Collections;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.TeacherPlatform.Utility;

/// <summary>A window of the classroom, which springs up above the dark overlay.</summary>
public abstract class BasePopup(Scope scope) : Physical(scope)
{
    private bool _wasShown;

    /// <summary>The popup that was shown last, as long as it lives.</summary>
    public static BasePopup? CurrentlyDisplayed { get; private set; }

    public bool IsHidden { get; private set; }

    public void Show()
    {
        RequireInstance();
        var platform = TeacherPlatform.Instance!;
        platform.HighlightObject(null);
        platform.HighlightObject(SceneObject);
        SetActive(true);
        IsHidden = false;
        NewCoroutine(SpringUp);
        CurrentlyDisplayed = this;
        if (!_wasShown)
            Deleted += _ => Leave(platform);
        _wasShown = true;
    }

    public void Hide()
    {
        RequireInstance();
        TeacherPlatform.Instance!.RemoveHighlightFromObject(SceneObject);
        NewCoroutine(Shrink);
    }

    /// <summary>Makes a popup from the master that a scope has loaded, in the middle of a container.</summary>
    protected static T Clone<T>(T master, SceneObject container) where T : BasePopup
    {
        var popup = (T)master.CloneInstantiate();
        popup.SetParentAndReset(container);
        return popup;
    }

    private void RequireInstance() => Assert.True(IsInstatiated, "You can only call Show on a popup once it has been instantiated!");

    private void Leave(TeacherPlatform platform)
    {
        if (CurrentlyDisplayed == this)
            CurrentlyDisplayed = null;
        if (!platform.IsDeleted)
            platform.RemoveHighlightFromObject(SceneObject);
    }

    private IEnumerator SpringUp()
    {
        yield return Scale(0, 1.05f, 0.25f);
        yield return Scale(1.05f, 1, 0.1f);
    }

    private IEnumerator Shrink()
    {
        yield return Scale(LocalScale.X, 0, 0.25f);
        SetActive(false);
        IsHidden = true;
    }

    private Timer Scale(float from, float to, float seconds) => AnimateFor(seconds, share => LocalScale = new Vector3(float.Lerp(from, to, share)));
}
