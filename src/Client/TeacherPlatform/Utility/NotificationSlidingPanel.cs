/*
 * Shows a title and a body until it is dismissed. The button and a click on the input blocker both
 * delete the panel instead of hiding it, so each message needs a new one.
 */
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.NotificationSlidingPanel;
using Tech.Engine;
using Prefabs = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs;

namespace Client.TeacherPlatform.Utility;

/// <summary>A panel with a message, which stays until the teacher closes it.</summary>
public sealed class NotificationSlidingPanel(Scope scope) : SlidingPanel(scope)
{
    private NotificationSlidingPanelLayout _layout = null!;

    public override object PrefabKey => Prefabs.NotificationSlidingPanel;

    /// <summary>
    /// Call only after PostInstantiate has run, because that sets the layout used here.
    /// </summary>
    public void SetText(string title, string body)
    {
        _layout.Title.Text = title;
        _layout.Body.Text = body;
    }

    public override void HandleInputBlockerClicked() => DeletePanel();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new NotificationSlidingPanelLayout(SceneObject);
        _layout.CloseButton.OnClick += () => DeletePanel();
    }
}
