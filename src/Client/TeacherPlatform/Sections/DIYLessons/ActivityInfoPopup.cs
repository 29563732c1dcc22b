/*
 * Shows one activity's icon, title, aim and description in a popup. The master registered by
 * Initialise must be in the lesson preview, because Create searches for it there. Create then
 * clones it, fills the clone and shows it last. PostInstantiate has to run before SetData, which
 * writes to the layout made there.
 */
using Client.Layouts.Screens.TeacherPlatform.DIYLessons.Popups.ActivityInfoPopup;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.DIYLessons_.Popups;

namespace Client.TeacherPlatform.Sections.DIYLessons;

/// <summary>A popup with the full description of an activity in a lesson plan.</summary>
public sealed class ActivityInfoPopup(SceneObject container, Scope scope) : BasePopup(scope)
{
    private const int MillisecondsToSettle = 150;

    private readonly SceneObject _container = container;
    private ActivityInfoPopupLayout _layout = null!;
    private ClassroomActivity _activity = null!;

    public override object PrefabKey => Keys.ActivityInfoPopup;

    /// <summary>Creates the master, which the scope then loads.</summary>
    public static void Initialise(SceneObject container, Scope scope) => _ = new ActivityInfoPopup(container, scope);

    public static ActivityInfoPopup Create(ClassroomActivity activity)
    {
        var master = TeacherPlatform.Instance!.Navigation.LessonPreview.FindMaster<ActivityInfoPopup>()!;
        // Callers pass only an activity, so the parent for the clone comes from the master.
        var popup = Clone(master, master._container);
        popup._activity = activity;
        popup.SetData();
        popup.Show();
        return popup;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ActivityInfoPopupLayout(SceneObject);
    }

    private void SetData()
    {
        _layout.ActivityIcon.ShowIcon(_activity.GetIcon(), Scope);
        _layout.CloseButton.OnClick += Delete;
        _layout.Image.SceneObject.Active = false;
        _layout.TitleText.Text = _activity.GetFormattedTitle() ?? "";
        _layout.AimText.Text = _activity.GetDescription() ?? "";
        _layout.DescriptionText.Text = _activity.GetFormattedDescription();
        PlaceBelowTitle();
        // The scroll to the top waits until 150 ms after the texts have been set.
        NewScheduleOnce(MillisecondsToSettle, _layout.ScrollViewScrollRectImproved.ScrollToTop);
    }

    /// <summary>Moves the separator line and the text below it down by the height of the title.</summary>
    private void PlaceBelowTitle()
    {
        var line = _layout.LineRectTransform;
        // RenderedHeight depends on the title, so its text must be set first. A line at Y -20
        // under a title 60 high gets -80. A second call would subtract the height again.
        PlaceLine(line, _layout.ScrollViewScrollRectImproved.UiRect, line.AnchoredPosition.Y - _layout.TitleText.RenderedHeight);
    }
}
