using Client.Layouts.Screens.TeacherPlatform.Library.ActivityInfoSlidingPanel;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Keys = Client.Assets.Screens.TeacherPlatform.Library;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>A panel that describes an activity of the library, with a button that starts it.</summary>
public sealed class ActivityInfoSlidingPanel(Scope scope) : SlidingPanel(scope)
{
    private ActivityInfoSlidingPanelLayout _layout = null!;
    private ClassroomActivity _activity = null!;

    public override object PrefabKey => Keys.ActivityInfoSlidingPanel;

    /// <summary>
    /// Loads a master of the panel into a scope. The library's panel does not need it, because <see cref="SlidingPanelManager"/> clones its own master.
    /// </summary>
    /// <returns>A transient that ends when the master has loaded.</returns>
    public static Transient Initialise(Scope scope) => scope.NewCoroutine(new ActivityInfoSlidingPanel(scope).Load);

    public void SetData(ClassroomActivity activity)
    {
        _activity = activity;
        _layout.ActivityIcon.ShowIcon(activity.GetIcon(), Scope);
        _layout.Title.Text = activity.GetFormattedTitle() ?? "";
        var description = activity.GetFormattedDescription();
        _layout.Description.Text = description != "" ? description : activity.GetDescription() ?? "";
        _layout.PlayNow.SceneObject.Active = activity.IsValid();
        SceneObject.GetBelow<UiScrollView>(inactiveToo: true)[0].ScrollToTop();
    }

    public void PlayActivity()
    {
        Hide();
        if (_activity.IsValid())
            LessonStarter.StartLibraryActivity(Scope, _activity);
        else
            Notification.ShowNotification(Strings.Dashboard.Library.Notication.PleaseSelectAUnit);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ActivityInfoSlidingPanelLayout(SceneObject);
        _layout.PlayNow.OnClick += PlayActivity;
        _layout.CloseButton.OnClick += () => Hide();
    }
}
