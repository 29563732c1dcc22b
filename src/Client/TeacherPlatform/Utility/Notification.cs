/*
 * Shows a short message by cloning a master. Initialize loads that master, and must have finished
 * before ShowNotification asks the platform for a clone, fills in its text and places it. Each
 * notification then removes itself through Fade, unless its first button deletes it sooner.
 */
using System.Collections;
using System.Numerics;
using Client.Layouts.Screens.TeacherPlatform.Common.Notification;
using Client.TeacherPlatform.Sections.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Keys = Client.Assets.Screens.TeacherPlatform.Common;

namespace Client.TeacherPlatform.Utility;

/// <summary>A short message in a corner of the screen, which disappears by itself.</summary>
public sealed class Notification(Scope scope) : BoundPhysical<NotificationLayout>(scope)
{
    private const float StaySeconds = 5;
    private const float FadeSeconds = 1;

    private static readonly Vector3 Corner = new(360, -305, 0);

    public override object PrefabKey => Keys.Notification;

    /// <summary>Creates and loads the master.</summary>
    /// <returns>A transient that ends when the master has loaded.</returns>
    public static Transient Initialize(Scope scope)
    {
        var master = new Notification(scope);
        return scope.NewCoroutine(master.Load);
    }

    /// <summary>
    /// Needs a running platform with a highlights container, since neither is checked for null.
    /// </summary>
    public static Notification ShowNotification(string text)
    {
        var platform = TeacherPlatform.Instance!;
        var notification = platform.CloneMaster<Notification>();
        notification.Layout.Message.Text = text;
        notification.AppendTo(platform.HighlightsContainer!.SceneObject);
        // Set after attaching, because a local position counts from the parent.
        notification.LocalPosition = Corner;
        return notification;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout.ButtonTwo.SceneObject.Active = false;
        Layout.ButtonOne.OnClick += Delete;
        NewCoroutine(Fade);
    }

    /// <summary>
    /// Takes six seconds in all: five at full strength, then one in which the alpha falls, for
    /// example to 0.75 at progress 0.25.
    /// </summary>
    private IEnumerator Fade()
    {
        yield return StaySeconds;
        var group = SceneObject.Get<UiGroup>()!;
        yield return AnimateFor(FadeSeconds, progress => group.Alpha = 1 - progress);
        Delete();
    }
}
